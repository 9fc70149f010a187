/** Picks in the device's own clock time: what `value.getHours()` says is what stands there. */
export interface DateTimePickerProps {
  value: Date;
  mode: 'date' | 'time' | 'datetime';
  onChange: (value: Date) => void;
  minimumDate?: Date;
  maximumDate?: Date;
  accessibilityLabel?: string;
  /** The language of the months, where the picker does not follow the device. */
  locale?: string;
}
