import { valibotResolver } from '@hookform/resolvers/valibot';
import { useEffect, useState } from 'react';
import { type DefaultValues, type FieldPath, type FieldValues, useForm } from 'react-hook-form';
import type { GenericSchema } from 'valibot';
import type { RequestCreator } from '#/core/actions';
import type { Ask } from '#/core/askInTurn';
import { useStayWhile } from '#/core/navigation/useBackKey';
import type { RequestError } from '#/core/RequestError';
import { tellFailure } from '#/core/tellFailure';
import { useSend } from '#/core/useSend';
import { t } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { useSecondLook } from './useSecondLook';

interface Options<Values extends FieldValues, Params, Answer> {
  /** A rule without words of its own says that its field is mandatory. */
  schema: GenericSchema<Values, Values>;
  /** Asked once, when the form is shown: what the store learns later takes nothing that was typed. */
  getDefaults: () => Values;
  request: RequestCreator<Params, Answer>;
  format: (values: Values) => Params;
  /** May ask something before what is complete is sent. */
  confirm?: (values: Values, send: () => void) => void;
  onDone: (answer: Answer | undefined) => void;
  /** What the alert says when the service refuses, if there is more to say than that. */
  failure?: string | ((error: RequestError) => string);
  /** Asks anew for what the schema goes by, so that the fields can tell what others have made impossible meanwhile. */
  refresh?: Ask;
}

/** The fields that are wrong, each by its own name: what is still empty in a list has not been left empty yet. */
const wrongFields = (errors: object, path = ''): string[] =>
  Object.entries(errors).flatMap(([key, error]) => {
    if (!error) return [];
    return 'type' in error ? path + key : wrongFields(error, `${path}${key}.`);
  });

/**
 * A form with which organisers make or change something. It lives in what is shown, so each opening begins anew: mount
 * it inside the modal, or in the screen, and around its fields a `FormFrame`.
 */
export function useOrganiserForm<Values extends FieldValues, Params, Answer>({
  schema,
  getDefaults,
  request,
  format,
  confirm = (_, goOn) => goOn(),
  onDone,
  failure,
  refresh,
}: Options<Values, Params, Answer>) {
  const [defaults] = useState(getDefaults);
  const [send, loading] = useSend(request);
  const { control, handleSubmit, setValue, subscribe, trigger } = useForm<Values, unknown, Values>({
    resolver: valibotResolver(schema, { message: () => t('general.inputError.required') }),
    mode: 'onChange',
    // Rules over several fields are asked even where single fields are wrong, so that all is told at once.
    criteriaMode: 'all',
    defaultValues: defaults as DefaultValues<Values>,
  });

  // A rule may look at several fields: what is wrong with one can be right as soon as another has changed.
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback: ({ errors }) => {
          const wrong = wrongFields(errors ?? {}) as FieldPath<Values>[];
          if (wrong.length > 0) void trigger(wrong);
        },
      }),
    [subscribe, trigger],
  );

  const tell = (error: RequestError) => {
    if (failure) showAlert(typeof failure === 'string' ? failure : failure(error));
    else tellFailure(error);
  };
  const [onFailed, looking] = useSecondLook({ refresh, tell, check: () => trigger(undefined, { shouldFocus: true }) });
  const submit = handleSubmit((values) => confirm(values, () => send(format(values), { onDone, onFailed })));
  const isBusy = loading || looking;
  // What was typed is still needed if it is not taken.
  useStayWhile(isBusy);
  return { control, defaults, setValue, submit, loading: isBusy };
}
