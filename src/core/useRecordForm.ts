import { useEffect, useEffectEvent, useState } from 'react';
import { type DefaultValues, type FieldValues, type UseFormProps, useForm, useFormState } from 'react-hook-form';
import type { Ask } from './requests/askInTurn';
import { type FieldRules, layOver } from './requests/keepChanges';
import type { RequestError } from './requests/RequestError';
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
  const form = useForm<Values, unknown, Values>({ ...options, defaultValues: defaults as DefaultValues<Values> });
  const { control, getValues, setValues, resetDefaultValues, handleSubmit } = form;
  const { isDirty: isChanged } = useFormState({ control });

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

  const takeOverRecord = useEffectEvent(takeOver);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the record says when there is something to take over
  useEffect(() => takeOverRecord(), [record]);
  // Others may have changed what the rules go by, so it is asked for as well where they refuse.
  const submit = handleSubmit(ask ?? onSubmit, ask);
  return { ...form, defaults, submit, isChanged, isAsking };
}
