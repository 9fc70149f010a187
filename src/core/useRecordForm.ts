import { useEffect, useEffectEvent, useState } from 'react';
import type { DefaultValues, FieldPath, FieldValues, UseFormProps } from 'react-hook-form';
import { type FieldRules, layOver } from './layOver';
import type { Ask } from './requests/askTogether';
import type { RequestError } from './requests/RequestError';
import { dispatch } from './store';
import { useForm } from './useForm';
import { useNewestFirst } from './useNewestFirst';

interface Options<Values extends FieldValues> extends Omit<UseFormProps<Values>, 'defaultValues' | 'values'> {
  /** The fields as the store knows them by now. */
  getDefaults: () => Values;
  /** The record in the store, for a form that is open before its newest has come. */
  record?: unknown;
  /** Asks anew for the record, and for what the rules go by. There may be nothing to ask for something new. */
  refresh?: Ask;
  rules?: FieldRules;
  /** Is given what the newest record becomes. */
  onSubmit: (values: Values) => void;
  /** The record did not come, so nothing was sent. */
  onFailed: (error: RequestError) => void;
}

/** The fields that are wrong, each by its own name: what is still empty in a list has not been left empty yet. */
const wrongFields = (errors: object, path = ''): string[] =>
  Object.entries(errors).flatMap(([key, error]) => {
    if (!error) return [];
    return 'type' in error ? path + key : wrongFields(error, `${path}${key}.`);
  });

/**
 * A form that sends a whole record, which others change as well. Before it is sent the record is asked for anew, and
 * only what was touched here is laid over it; what that has made impossible is said at the fields.
 */
export function useRecordForm<Values extends FieldValues>({
  getDefaults,
  record,
  refresh,
  rules,
  onSubmit,
  onFailed,
  ...options
}: Options<Values>) {
  const [defaults, setDefaults] = useState(getDefaults);
  const form = useForm<Values>({ ...options, defaultValues: defaults as DefaultValues<Values> });
  const { getValues, setValues, resetDefaultValues, handleSubmit, subscribe, trigger } = form;

  const takeOver = () => {
    const newest = getDefaults();
    setValues(layOver(newest, { before: defaults, after: getValues() }, rules));
    resetDefaultValues(newest as DefaultValues<Values>);
    setDefaults(newest);
  };
  const send = () => {
    takeOver();
    return handleSubmit((values) => onSubmit(values))();
  };
  const [ask, isAsking] = useNewestFirst({ refresh, send, onFailed });
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback: ({ errors }) => {
          // A rule may look at several fields: what is wrong with one can be right as soon as another has changed.
          const wrong = wrongFields(errors ?? {}) as FieldPath<Values>[];
          if (wrong.length > 0) void trigger(wrong);
        },
      }),
    [subscribe, trigger],
  );

  const takeOverRecord = useEffectEvent(takeOver);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the record says when there is something to take over
  useEffect(() => takeOverRecord(), [record]);
  // What was refused may be right by now: others can have changed what the rules go by.
  const lookAgain = () => refresh && void dispatch(refresh(() => undefined));
  return { ...form, defaults, submit: handleSubmit(ask ?? onSubmit, lookAgain), isAsking };
}
