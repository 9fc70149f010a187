import type { FieldValues } from 'react-hook-form';
import { StyleSheet, Switch, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { CustomInputHeader } from './CustomInputHeader';
import { InputError } from './InputError';
import { type FieldProps, useField } from './useField';

interface FormSwitchInputProps<Values extends FieldValues> extends FieldProps<Values> {
  defaultValue?: boolean;
  header?: string;
  /** Beside the switch. */
  infoText?: string;
  disabled?: boolean;
  /** For what can't be on beside it. */
  onTurnOn?: () => void;
  darkMode?: boolean;
}

export function FormSwitchInput<Values extends FieldValues>({
  control,
  name,
  error,
  errorMessage,
  defaultValue = false,
  header,
  infoText,
  disabled = false,
  onTurnOn,
  darkMode = false,
}: FormSwitchInputProps<Values>) {
  const field = useField({ control, name, error, errorMessage }, defaultValue);
  const turn = (isOn: boolean) => {
    field.onChange(isOn);
    if (isOn) onTurnOn?.();
  };
  const off = darkMode ? color.grayDark : color.whiteShadeDark;
  return (
    <View ref={field.boxRef}>
      {header ? (
        <CustomInputHeader darkMode={darkMode} error={field.error}>
          {header}
        </CustomInputHeader>
      ) : null}
      <View style={styles.row}>
        <Switch
          value={Boolean(field.value)}
          onValueChange={turn}
          disabled={disabled}
          trackColor={{ true: color.azureBlue, false: off }}
          ios_backgroundColor={off}
          thumbColor={color.white}
          accessibilityLabel={header || infoText}
          style={disabled && styles.locked}
          {...whiteKnob}
        />
        <CustomText size="medium" color={color.slate} style={styles.info}>
          {infoText}
        </CustomText>
      </View>
      <InputError message={field.errorMessage} />
    </View>
  );
}

// The browser's switch has a colour of its own for the knob while on.
const whiteKnob: object = { activeThumbColor: color.white };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginLeft: 8 },
  info: { flex: 1, marginLeft: 10 },
  locked: { opacity: 0.5 },
});
