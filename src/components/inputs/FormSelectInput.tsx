import type { FieldValues } from 'react-hook-form';
import type { SelectionId } from '#/components/sheets/selection';
import { CustomSelectInput, type CustomSelectInputProps } from './CustomSelectInput';
import { type FieldProps, useTouchField } from './useField';

type FormSelectInputProps<Values extends FieldValues> = FieldProps<Values> & {
  defaultValue?: SelectionId[];
  slideUpHeader?: string;
} & Omit<CustomSelectInputProps, 'value' | 'setValue' | 'sliderHeader' | 'padding' | 'error' | 'errorMessage'>;

export function FormSelectInput<Values extends FieldValues>({
  control,
  name,
  error,
  errorMessage,
  defaultValue,
  slideUpHeader,
  ...input
}: FormSelectInputProps<Values>) {
  const field = useTouchField<SelectionId[] | undefined, Values>({ control, name, error, errorMessage }, defaultValue);
  return <CustomSelectInput {...input} {...field} sliderHeader={slideUpHeader} padding={9} value={field.value ?? []} />;
}
