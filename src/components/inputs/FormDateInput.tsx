import type { FieldValues } from 'react-hook-form';
import { CustomDateInput, type CustomDateInputProps } from './CustomDateInput';
import { type FieldProps, useField } from './useField';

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
  const field = useField<Date | null | undefined, Values>({ control, name, error, errorMessage }, defaultValue);
  return (
    <CustomDateInput
      {...input}
      ref={field.boxRef}
      value={field.value}
      setValue={field.onChange}
      defaultDate={defaultValue}
      error={field.error}
      errorMessage={field.errorMessage}
    />
  );
}
