import NativePicker from '@react-native-community/datetimepicker';
import type { DateTimePickerProps } from './DateTimePicker.types';

export function DateTimePicker({ onChange, ...picker }: DateTimePickerProps) {
  return (
    <NativePicker {...picker} display="spinner" themeVariant="light" onValueChange={(_event, date) => onChange(date)} />
  );
}
