/*
 * Wraps the community date picker as a light spinner in the app's language, and passes on a change
 * only when it carries a date.
 */
import NativePicker from '@react-native-community/datetimepicker';
import { getLanguage } from '#/i18n';
import type { DateTimePickerProps } from './DateTimePicker.types';

export function DateTimePicker({ onChange, ...picker }: DateTimePickerProps) {
  return (
    <NativePicker
      {...picker}
      display="spinner"
      themeVariant="light"
      locale={getLanguage() === 'sv' ? 'sv' : 'en'}
      onChange={(_event, date) => date && onChange(date)}
    />
  );
}
