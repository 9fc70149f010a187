import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import type { SelectionId } from '#/components/sheets/selection';
import type { ChoiceItem } from './ChoiceList';
import { CustomRadioInput } from './CustomRadioInput';
import { type FieldProps, useField } from './useField';

interface FormRadioInputProps<Values extends FieldValues> extends FieldProps<Values> {
  defaultValue?: SelectionId[];
  data?: ChoiceItem[];
}

export function FormRadioInput<Values extends FieldValues>({
  control,
  name,
  defaultValue = [],
  data,
}: FormRadioInputProps<Values>) {
  const field = useField({ control, name }, defaultValue);
  return (
    <View ref={field.boxRef}>
      <CustomRadioInput data={data} selectedIds={field.value} onSelect={field.onChange} />
    </View>
  );
}
