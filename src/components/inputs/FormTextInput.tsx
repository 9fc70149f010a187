import type { FieldValues } from 'react-hook-form';
import { CustomTextInput, type CustomTextInputProps } from './CustomTextInput';
import { type FieldProps, useField } from './useField';

type FormTextInputProps<Values extends FieldValues> = FieldProps<Values> & { defaultValue?: string | null } & Omit<
    CustomTextInputProps,
    'ref' | 'value' | 'onChange' | 'onBlur' | 'secure' | 'mention' | 'error'
  >;

export function FormTextInput<Values extends FieldValues>({
  control,
  name,
  error,
  defaultValue,
  ...input
}: FormTextInputProps<Values>) {
  return <CustomTextInput {...input} {...useField({ control, name, error }, defaultValue ?? '')} />;
}
