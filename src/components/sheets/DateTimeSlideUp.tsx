import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { WINDOW_HEIGHT } from '#/core/constants';
import { pickerDate } from '#/core/dateTimeUtils';
import { useTranslation } from '#/i18n';
import { DateTimePicker } from '#/platform/window/DateTimePicker';
import { CustomSlideUp } from './CustomSlideUp';
import { type SlideUpHandle, useSlideUp } from './SlideUpHandle';

/** Room for the wheel and the button on the smallest phones. */
const MIN_HEIGHT = 350;

interface WheelProps {
  /** Where the wheel starts; now if absent. */
  defaultDate?: Date | null;
  mode?: 'datetime' | 'date' | 'time';
  minimumDate?: Date | null;
  maximumDate?: Date | null;
  onSelect: (date: Date) => void;
  title?: string;
}

interface DateTimeSlideUpProps extends WheelProps {
  slideUpRef: Ref<SlideUpHandle>;
}

/** A date, a time or both. */
export function DateTimeSlideUp({ slideUpRef, ...wheel }: DateTimeSlideUpProps) {
  return (
    <CustomSlideUp
      slideUpRef={slideUpRef}
      title={wheel.title}
      height={Math.max(WINDOW_HEIGHT / 2, MIN_HEIGHT)}
      closeOnTouchBackdrop={false}
    >
      <Wheel {...wheel} />
    </CustomSlideUp>
  );
}

/** Mounted anew at every opening, so that the wheel stands at the current value. */
function Wheel({ defaultDate, mode = 'datetime', minimumDate, maximumDate, onSelect, title }: WheelProps) {
  const { t, language } = useTranslation();
  const { hide } = useSlideUp();
  const [date, setDate] = useState(() => within(defaultDate ?? pickerDate(), minimumDate, maximumDate));
  const [isAllowed, setAllowed] = useState(true);
  const change = (picked: Date | null) => {
    setAllowed(picked !== null);
    if (picked) setDate(picked);
  };
  const submit = () => {
    onSelect(date);
    hide();
  };
  return (
    <View style={styles.column}>
      <DateTimePicker
        value={date}
        mode={mode}
        onChange={change}
        minimumDate={minimumDate ?? undefined}
        maximumDate={maximumDate ?? undefined}
        accessibilityLabel={title}
        locale={language === 'sv' ? 'sv' : 'en'}
      />
      <CustomButton
        type="blue"
        size="large"
        text={t('general.actions.select')}
        disabled={!isAllowed}
        onPress={submit}
        style={styles.submit}
      />
    </View>
  );
}

/** The wheel shows no date outside its bounds, so none may be submitted either. */
const within = (date: Date, minimum?: Date | null, maximum?: Date | null) => {
  if (minimum && date < minimum) return minimum;
  return maximum && date > maximum ? maximum : date;
};

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  submit: { marginVertical: 15 },
});
