/*
 * Binds the date input to a form field through `useTouchField`, whose props override the caller's.
 */
import type { FieldValues } from 'react-hook-form';
import { CustomDateInput, type CustomDateInputProps } from './CustomDateInput';
import { type FieldProps, useTouchField } from './useField';

type FormDateInputProps<Values extends FieldValues> = FieldProps<Values> & { defaultValue?: Date | null } & Omit<
    CustomDateInputProps,
    'value' | 'setValue' | 'defaultDate' | 'error'
  >;

export function FormDateInput<Values extends FieldValues>({
  control,
  name,
  error,
  errorMessage,
  defaultValue,
  ...input
}: FormDateInputProps<Values>) {
  const field = useTouchField<Date | null | undefined, Values>({ control, name, error, errorMessage }, defaultValue);
  // The default serves twice: as the field's first value and as the picker's start once the field
  // is empty again.
  return <CustomDateInput {...input} {...field} defaultDate={defaultValue} />;
}
