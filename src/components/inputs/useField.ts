import { useContext } from 'react';
import { type Control, type FieldPath, type FieldValues, type PathValue, useController } from 'react-hook-form';
import type { View } from 'react-native';
import { setGlobalMessage } from 'valibot';
import { RevealField } from './RevealField';

// A rule without words of its own only marks its input: the library's words are English, and not for students.
setGlobalMessage('');

/** What binds an input to a named field of a form. */
export interface FieldProps<Values extends FieldValues> {
  // Forms whose schema changes their values on the way out are welcome too.
  // biome-ignore lint/suspicious/noExplicitAny: an input never sees what the form hands on
  control: Control<Values, any, any>;
  name: FieldPath<Values>;
  /** Anything truthy marks the input; without it the field's own validation does. */
  error?: unknown;
  /** Stands under the input in place of what the field's own validation says. */
  errorMessage?: string;
}

/** The field as its input wants it; `initial` counts only when the form has no value for the name. */
export function useField<Value, Values extends FieldValues>(
  { control, name, error, errorMessage }: FieldProps<Values>,
  initial?: Value,
) {
  const reveal = useContext(RevealField);
  const { field, fieldState } = useController({
    control,
    name,
    defaultValue: initial as PathValue<Values, FieldPath<Values>>,
  });
  return {
    /** For what can be written in: the first field that holds a form back gets the keyboard. */
    ref: field.ref,
    /** For all other inputs, which are then brought into sight. */
    boxRef: (box: View | null) => field.ref(box && { focus: () => reveal(box) }),
    value: field.value as Value,
    onChange: field.onChange as (value: Value) => void,
    onBlur: field.onBlur,
    error: error ?? fieldState.error,
    errorMessage: errorMessage ?? fieldState.error?.message,
  };
}

/** The same for inputs that open something when they are touched, by the names of their own props. */
export function useTouchField<Value, Values extends FieldValues>(props: FieldProps<Values>, initial?: Value) {
  const { boxRef, value, onChange, error, errorMessage } = useField(props, initial);
  return { ref: boxRef, value, setValue: onChange, error, errorMessage };
}
