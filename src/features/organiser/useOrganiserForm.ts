import { valibotResolver } from '@hookform/resolvers/valibot';
import type { FieldValues } from 'react-hook-form';
import type { GenericSchema } from 'valibot';
import type { RequestCreator } from '#/core/requests/actions';
import type { Ask } from '#/core/requests/askTogether';
import type { RequestError } from '#/core/requests/RequestError';
import { FAILURE_TEXTS, tellFailure, tellFailureAs } from '#/core/requests/tellFailure';
import { useRecordForm } from '#/core/useRecordForm';
import { useSend } from '#/core/useSend';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { FIELD_RULES } from './fieldRules';

interface Options<Values extends FieldValues, Params, Answer> {
  /** A rule without words of its own says that its field is mandatory. */
  schema: GenericSchema<Values, Values>;
  /** What the store learns while the form is open takes nothing that was typed. */
  getDefaults: () => Values;
  request: RequestCreator<Params, Answer>;
  format: (values: Values) => Params;
  /** May ask something before what is complete is sent. */
  confirm?: (values: Values, send: () => void) => void;
  /** Closes the form: it was sent, or what it is about is lost to the student, and all that was typed with it. */
  onDone: (answer: Answer | undefined) => void;
  /** What the alert says of a failure, if there is more to say than that. */
  failure?: string;
  /** And where a colleague's change stands in the way. */
  conflict?: string;
  /** Asks anew for what is changed, and for what the schema goes by: others may have changed either meanwhile. */
  refresh?: Ask;
}

/**
 * A form with which organisers make or change something. It lives in what is shown, so each opening begins anew: mount
 * it inside the modal, or in the screen, and around its fields a `FormFrame` that is given `frame`.
 */
export function useOrganiserForm<Values extends FieldValues, Params, Answer>({
  schema,
  getDefaults,
  request,
  format,
  confirm = (_, goOn) => goOn(),
  onDone,
  failure,
  conflict,
  refresh,
}: Options<Values, Params, Answer>) {
  const [send, loading] = useSend(request);
  const tell = (error: RequestError) => {
    if (conflict && error.responseStatus === 409) showAlert(conflict);
    else if (failure) tellFailureAs(failure)(error);
    else tellFailure(error);
  };
  const { control, defaults, setValue, submit, isAsking, isChanged } = useRecordForm<Values>({
    resolver: valibotResolver(schema, { message: () => t('general.inputError.required') }),
    mode: 'onChange',
    // Rules over several fields are asked even where single fields are wrong, so that all is told at once.
    criteriaMode: 'all',
    getDefaults,
    refresh,
    rules: FIELD_RULES,
    onSubmit: (values) => confirm(values, () => send(format(values), { onDone, onFailed: tell })),
    onFailed: (error) => {
      if (error.outcome === 'failed') return tell(error);
      const close = { text: t('general.actions.close'), onPress: () => onDone(undefined) };
      showAlert(t('general.text.error'), t(FAILURE_TEXTS[error.outcome]), [close]);
    },
  });

  return {
    control,
    defaults,
    setValue,
    frame: { onSubmit: submit, loading: loading || isAsking, isChanged },
  };
}
