import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { format } from 'date-fns/format';
import { Pressable, StyleSheet, Text } from 'react-native';
import { ownText } from '../ownTexts';
import type { DateTimePickerProps } from './DateTimePicker.types';

const FORMATS = { date: 'yyyy-MM-dd', time: 'HH:mm', datetime: 'yyyy-MM-dd HH:mm' };

/** Android picks in dialogs of its own, the date and the time in one each. */
export function DateTimePicker({
  value,
  mode,
  onChange,
  minimumDate,
  maximumDate,
  accessibilityLabel,
}: DateTimePickerProps) {
  const pick = (part: 'date' | 'time', from: Date, picked: (date: Date) => void) =>
    DateTimePickerAndroid.open({
      value: from,
      mode: part,
      is24Hour: true,
      minimumDate,
      maximumDate,
      onValueChange: (_event, date) => picked(date),
    });

  const withinBounds = (date: Date) => {
    if (minimumDate && date < minimumDate) {
      return minimumDate;
    }
    return maximumDate && date > maximumDate ? maximumDate : date;
  };
  const finish = (date: Date) => onChange(withinBounds(date));

  const open = () =>
    mode === 'datetime' ? pick('date', value, (day) => pick('time', day, finish)) : pick(mode, value, finish);

  const shown = format(value, FORMATS[mode]);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityValue={{ text: shown }}
      style={styles.row}
      onPress={open}
    >
      <Text style={styles.value}>{shown}</Text>
      <Text style={styles.change}>{ownText('change')}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  value: { color: '#222', fontSize: 20 },
  change: { color: '#0a66c2', fontSize: 16, fontWeight: '600' },
});
