/*
 * Ties `CustomTimeInput` to a react-hook-form field, which supplies the value, its setter and the
 * error state; a field without a default starts with both parts null.
 */
import type { FieldValues } from 'react-hook-form';
import { type FieldProps, useTouchField } from '../inputs/useField';
import { CustomTimeInput, type CustomTimeInputProps, type TimeValue } from './CustomTimeInput';

type FormTimeInputProps<Values extends FieldValues> = FieldProps<Values> & { defaultValue?: TimeValue } & Omit<
    CustomTimeInputProps,
    'value' | 'setValue' | 'error'
  >;

export function FormTimeInput<Values extends FieldValues>({
  control,
  name,
  error,
  errorMessage,
  defaultValue = { hour: null, minute: null },
  ...input
}: FormTimeInputProps<Values>) {
  // Spread after `input` below, so the field's props win where names coincide.
  const field = useTouchField({ control, name, error, errorMessage }, defaultValue);
  return <CustomTimeInput {...input} {...field} />;
}
