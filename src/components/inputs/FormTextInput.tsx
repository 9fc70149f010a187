import type { FieldValues } from 'react-hook-form';
import { CustomTextInput, type CustomTextInputProps } from './CustomTextInput';
import { type FieldProps, useField } from './useField';

type FormTextInputProps<Values extends FieldValues> = FieldProps<Values> & { defaultValue?: string | null } & Omit<
    CustomTextInputProps,
    'ref' | 'value' | 'onChange' | 'onBlur' | 'secure' | 'mention' | 'error' | 'errorMessage'
  >;

export function FormTextInput<Values extends FieldValues>({
  control,
  name,
  error,
  errorMessage,
  defaultValue,
  ...input
}: FormTextInputProps<Values>) {
  const { boxRef: _, ...field } = useField({ control, name, error, errorMessage }, defaultValue ?? '');
  return <CustomTextInput {...input} {...field} />;
}
