import type { FieldValues } from 'react-hook-form';
import { CustomTimeInput, type CustomTimeInputProps, type TimeValue } from './CustomTimeInput';
import { type FieldProps, useField } from './useField';

type FormTimeInputProps<Values extends FieldValues> = FieldProps<Values> & { defaultValue?: TimeValue } & Omit<
    CustomTimeInputProps,
    'value' | 'setValue' | 'error'
  >;

export function FormTimeInput<Values extends FieldValues>({
  control,
  name,
  error,
  defaultValue = { hour: null, minute: null },
  ...input
}: FormTimeInputProps<Values>) {
  const field = useField({ control, name, error }, defaultValue);
  return <CustomTimeInput {...input} value={field.value} setValue={field.onChange} error={field.error} />;
}
