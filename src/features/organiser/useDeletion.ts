import { useAppDispatch } from '#/core/hooks';
import type { RequestCreator } from '#/core/requests/actions';
import type { Ask } from '#/core/requests/askTogether';
import type { RequestError } from '#/core/requests/RequestError';
import { tellFailure } from '#/core/requests/tellFailure';
import { useSend } from '#/core/useSend';
import type { DeleteInformation } from '#/features/shop/types';
import { pickText, useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';

/** What the service says about a deletion: why it can't be, or what it does to others. */
export const deletionRemark = ({ textSe, textEn }: DeleteInformation, language: string) =>
  pickText(language, textSe, textEn);

interface Options {
  /** Asks for the record anew: it may have been sold since its form was opened. */
  refresh: Ask<{ deleteInformation?: DeleteInformation }>;
  onDone: () => void;
}

/** Takes away what a form is about: `[remove, removing]`. */
export function useDeletion<Params, Answer>(request: RequestCreator<Params, Answer>, { refresh, onDone }: Options) {
  const { t, language } = useTranslation();
  const dispatch = useAppDispatch();
  const [send, removing] = useSend(request);
  const explain = (error: RequestError) =>
    dispatch(
      refresh((_, record) => {
        const { deleteInformation } = record ?? {};
        if (deleteInformation && !deleteInformation.deleteAble)
          showAlert(t('general.text.cannotDelete'), deletionRemark(deleteInformation, language));
        else tellFailure(error);
      }),
    );
  const remove = (params: Params) =>
    send(params, { onDone, onFailed: (error) => (error.isRefusal ? explain(error) : tellFailure(error)) });
  return [remove, removing] as const;
}
