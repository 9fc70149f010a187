import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { useState } from 'react';
import type { DateTimePickerProps } from './DateTimePicker.types';

const INPUTS = {
  date: { type: 'date', format: 'yyyy-MM-dd' },
  time: { type: 'time', format: 'HH:mm' },
  datetime: { type: 'datetime-local', format: "yyyy-MM-dd'T'HH:mm" },
};

export function DateTimePicker({
  value,
  mode,
  onChange,
  minimumDate,
  maximumDate,
  accessibilityLabel,
}: DateTimePickerProps) {
  const input = INPUTS[mode];
  const asText = (date?: Date) => date && format(date, input.format);
  // What was typed stays in sight while it isn't a date that may be picked.
  const [draft, setDraft] = useState<string | null>(null);

  const type = (field: HTMLInputElement) => {
    const text = field.value;
    const date = parse(text, input.format, value);
    const allowed =
      isValid(date) && text >= (asText(minimumDate) ?? '') && (!maximumDate || text <= (asText(maximumDate) ?? ''));
    setDraft(allowed ? null : text);
    onChange(allowed ? date : null);
    // The browser says what is wrong with it.
    if (!allowed && text) field.reportValidity();
  };

  return (
    <input
      type={input.type}
      aria-label={accessibilityLabel}
      value={draft ?? asText(value)}
      min={asText(minimumDate)}
      max={asText(maximumDate)}
      onChange={(event) => type(event.target)}
      style={{ font: '18px sans-serif', padding: 12, borderRadius: 12, border: '1px solid #ccc', alignSelf: 'center' }}
    />
  );
}
