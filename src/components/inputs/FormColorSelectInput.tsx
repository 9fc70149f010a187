/*
 * Binds the colour input to a form field, with `useTouchField` supplying the value and the props
 * that go with it.
 */
import type { FieldValues } from 'react-hook-form';
import type { SelectionId } from '#/components/sheets/selection';
import { ColorSelectInput, type ColorSelectInputProps } from './ColorSelectInput';
import { type FieldProps, useTouchField } from './useField';

type FormColorSelectInputProps<Values extends FieldValues> = FieldProps<Values> & {
  defaultValue?: SelectionId[];
  slideUpHeader?: string;
} & Omit<ColorSelectInputProps, 'value' | 'setValue' | 'sliderHeader' | 'error' | 'errorMessage'>;

export function FormColorSelectInput<Values extends FieldValues>({
  control,
  name,
  error,
  errorMessage,
  defaultValue,
  slideUpHeader,
  ...input
}: FormColorSelectInputProps<Values>) {
  const field = useTouchField<SelectionId[] | undefined, Values>({ control, name, error, errorMessage }, defaultValue);
  // The field's props come after the caller's and win over them. `value` comes last, as the field
  // may hold undefined while the input needs a list.
  return <ColorSelectInput {...input} {...field} sliderHeader={slideUpHeader} value={field.value ?? []} />;
}
