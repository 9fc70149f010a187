/*
 * Shows a time in an input box and opens a sheet with an hour list and a minute list to change it.
 * The value belongs to the caller: a submitted choice goes out through `setValue`, and the box
 * changes once a new `value` comes back in.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type Ref, useRef } from 'react';
import type { View } from 'react-native';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import type { SelectionId } from '#/components/sheets/selection';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { CustomInputViewWithTouch } from '../inputs/CustomInputViewWithTouch';
import { DoubleSelectSlideUp } from './DoubleSelectSlideUp';

/** Each part is the choice in its list, or null before the first one. */
export interface TimeValue {
  hour: SelectionId[] | null;
  minute: SelectionId[] | null;
}

export interface CustomTimeInputProps {
  ref?: Ref<View>;
  value?: TimeValue;
  setValue?: (value: TimeValue) => void;
  placeholder?: string;
  header?: string;
  error?: unknown;
  errorMessage?: string;
  darkMode?: boolean;
  padding?: number;
  textColor?: string;
}

/**
 * `end` itself is left out: 60 by 5 gives twelve options, '00' to '55'. The step should divide
 * `end`, since a fractional length is cut off: 60 by 7 would stop at '49'. Ids are the padded
 * texts, so nine o'clock is '09' and not 9.
 */
const everyUpTo = (end: number, step: number) =>
  Array.from({ length: end / step }, (_, index) => {
    const text = String(index * step).padStart(2, '0');
    return { id: text, label: text };
  });

const HOURS = everyUpTo(24, 1);
const MINUTES = everyUpTo(60, 5);

/** A time of the day, to five minutes. */
export function CustomTimeInput({
  value = { hour: null, minute: null },
  setValue,
  placeholder,
  textColor,
  ...box
}: CustomTimeInputProps) {
  const { t } = useTranslation();
  const slideUpRef = useRef<SlideUpHandle>(null);
  const hour = value.hour ?? [];
  const minute = value.minute ?? [];
  // The sheet also accepts a choice with both lists empty, which arrives as two empty arrays and
  // counts as unset, just like null. Once set, the arrays turn into text in the template below:
  // ['09'] and ['05'] read "09 : 05".
  const isSet = hour.length > 0 && minute.length > 0;
  const ink = textColor ?? (box.darkMode ? color.slateLight : color.grayDark);
  return (
    <>
      <CustomInputViewWithTouch
        {...box}
        value={`${hour} : ${minute}`}
        placeholder={placeholder || t('general.date.selectTime')}
        showValue={isSet}
        onPress={() => slideUpRef.current?.show()}
        icon={<MaterialIcons name="expand-more" size={22} color={isSet ? ink : color.grayWhite} />}
      />
      <DoubleSelectSlideUp
        slideUpRef={slideUpRef}
        title={t('general.date.selectTime')}
        incompleteText={t('shell.choose.hourAndMinute')}
        data={{ one: HOURS, two: MINUTES }}
        selected={{ one: hour, two: minute }}
        onSelect={({ one, two }) => setValue?.({ hour: one, minute: two })}
      />
    </>
  );
}
