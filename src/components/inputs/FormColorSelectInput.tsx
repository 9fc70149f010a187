import type { FieldValues } from 'react-hook-form';
import type { SelectionId } from '#/components/sheets/selection';
import { ColorSelectInput, type ColorSelectInputProps } from './ColorSelectInput';
import { type FieldProps, useField } from './useField';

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
  const field = useField<SelectionId[] | undefined, Values>({ control, name, error, errorMessage }, defaultValue);
  return (
    <ColorSelectInput
      {...input}
      ref={field.boxRef}
      sliderHeader={slideUpHeader}
      value={field.value ?? []}
      setValue={field.onChange}
      error={field.error}
      errorMessage={field.errorMessage}
    />
  );
}
