import type { FieldValues } from 'react-hook-form';
import type { SelectionId } from '#/components/sheets/selection';
import { ColorSelectInput, type ColorSelectInputProps } from './ColorSelectInput';
import { type FieldProps, useField } from './useField';

type FormColorSelectInputProps<Values extends FieldValues> = FieldProps<Values> & {
  defaultValue?: SelectionId[];
  slideUpHeader?: string;
} & Omit<ColorSelectInputProps, 'value' | 'setValue' | 'sliderHeader' | 'error'>;

export function FormColorSelectInput<Values extends FieldValues>({
  control,
  name,
  error,
  defaultValue,
  slideUpHeader,
  ...input
}: FormColorSelectInputProps<Values>) {
  const field = useField<SelectionId[] | undefined, Values>({ control, name, error }, defaultValue);
  return (
    <ColorSelectInput
      {...input}
      sliderHeader={slideUpHeader}
      value={field.value ?? []}
      setValue={field.onChange}
      error={field.error}
    />
  );
}
