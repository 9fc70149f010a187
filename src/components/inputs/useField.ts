import { type Control, type FieldPath, type FieldValues, type PathValue, useController } from 'react-hook-form';

/** What binds an input to a named field of a form. */
export interface FieldProps<Values extends FieldValues> {
  // Forms whose schema changes their values on the way out are welcome too.
  // biome-ignore lint/suspicious/noExplicitAny: an input never sees what the form hands on
  control: Control<Values, any, any>;
  name: FieldPath<Values>;
  /** Anything truthy marks the input; without it the field's own validation does. */
  error?: unknown;
}

/** The field as its input wants it; `initial` counts only when the form has no value for the name. */
export function useField<Value, Values extends FieldValues>(
  { control, name, error }: FieldProps<Values>,
  initial?: Value,
) {
  const { field, fieldState } = useController({
    control,
    name,
    defaultValue: initial as PathValue<Values, FieldPath<Values>>,
  });
  return {
    ref: field.ref,
    value: field.value as Value,
    onChange: field.onChange as (value: Value) => void,
    onBlur: field.onBlur,
    error: error ?? fieldState.error,
  };
}
