/*
 * Binds the check list to a form field: the field's ids go in as the selection, and each press
 * hands the whole new list to the field's `onChange`.
 */
import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import type { SelectionId } from '#/components/sheets/selection';
import type { ChoiceItem } from './ChoiceList';
import { CustomCheckInput } from './CustomCheckInput';
import { type FieldProps, useField } from './useField';

interface FormCheckInputProps<Values extends FieldValues> extends FieldProps<Values> {
  defaultValue?: SelectionId[];
  data?: ChoiceItem[];
}

export function FormCheckInput<Values extends FieldValues>({
  control,
  name,
  defaultValue = [],
  data,
}: FormCheckInputProps<Values>) {
  // The empty default gives the list an array to work on from the start.
  const field = useField({ control, name }, defaultValue);
  return (
    <View ref={field.boxRef}>
      <CustomCheckInput data={data} selectedIds={field.value} onSelect={field.onChange} />
    </View>
  );
}
