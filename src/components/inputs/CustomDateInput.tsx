/*
 * Shows a date as text in a touchable box and lets it be picked in a sheet. `mode` decides the
 * text pattern, the sheet's title and what the picker offers. A touch shows the sheet through
 * `slideUpRef`, and the picked date goes straight to `setValue`; the box shows it once the caller
 * passes it back as `value`.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { format } from 'date-fns/format';
import { enUS } from 'date-fns/locale/en-US';
import { sv } from 'date-fns/locale/sv';
import { type Ref, useRef } from 'react';
import type { View } from 'react-native';
import { DateTimeSlideUp } from '#/components/sheets/DateTimeSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { CustomInputViewWithTouch } from './CustomInputViewWithTouch';

export interface CustomDateInputProps {
  ref?: Ref<View>;
  /**
   * Null and undefined both mean that nothing is chosen. A `Date` must be valid, since `format`
   * throws a RangeError on an invalid one.
   */
  value?: Date | null;
  setValue?: (value: Date) => void;
  mode?: 'datetime' | 'date' | 'time';
  /** Where the picker starts while there is no value; now if absent. */
  defaultDate?: Date | null;
  minimumDate?: Date | null;
  maximumDate?: Date | null;
  placeholder?: string;
  header?: string;
  error?: unknown;
  errorMessage?: string;
  darkMode?: boolean;
  padding?: number;
  textColor?: string;
}

/**
 * 'HH' counts to 23: five past nine in the evening reads 21:05. `as const` keeps the titles
 * literal, as keys for `t`.
 */
const MODES = {
  date: { pattern: 'dd MMMM yyyy', title: 'general.date.selectDate' },
  time: { pattern: 'HH:mm', title: 'general.date.selectTime' },
  datetime: { pattern: 'dd MMMM yyyy HH:mm', title: 'general.date.selectDateTime' },
} as const;

/** A date, a time or both, picked in a sheet. */
export function CustomDateInput({
  value,
  setValue,
  mode = 'datetime',
  defaultDate,
  minimumDate,
  maximumDate,
  placeholder,
  textColor,
  ...box
}: CustomDateInputProps) {
  const { t, language } = useTranslation();
  const slideUpRef = useRef<SlideUpHandle>(null);
  const { pattern, title } = MODES[mode];
  const ink = textColor ?? (box.darkMode ? color.slateLight : color.grayDark);
  // The three dots are added to a caller's placeholder too: 'From' becomes 'From...'. The picker
  // starts at the present value and falls back to `defaultDate` only without one, so reopening the
  // sheet continues from the last choice.
  return (
    <>
      <CustomInputViewWithTouch
        {...box}
        value={value ? format(value, pattern, { locale: language === 'sv' ? sv : enUS }) : ''}
        placeholder={`${placeholder || t('general.date.selectDate')}...`}
        showValue={Boolean(value)}
        onPress={() => slideUpRef.current?.show()}
        icon={<MaterialIcons name="expand-more" size={22} color={value ? ink : color.grayWhite} />}
      />
      <DateTimeSlideUp
        slideUpRef={slideUpRef}
        title={t(title)}
        defaultDate={value ?? defaultDate}
        mode={mode}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onSelect={(date) => setValue?.(date)}
      />
    </>
  );
}
