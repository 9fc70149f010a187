/** Picks in the device's own clock time: what `value.getHours()` says is what stands there. */
export interface DateTimePickerProps {
  value: Date;
  mode: 'date' | 'time' | 'datetime';
  /** Null: what stands there by now is no date that may be picked. */
  onChange: (value: Date | null) => void;
  minimumDate?: Date;
  maximumDate?: Date;
  accessibilityLabel?: string;
  /** The language of the months, where the picker does not follow the device. */
  locale?: string;
}
