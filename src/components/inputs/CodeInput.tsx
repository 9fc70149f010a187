import { useRef, useState } from 'react';
import { type KeyboardTypeOptions, Pressable, StyleSheet, TextInput, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

interface CodeInputProps {
  value: string;
  setValue?: (value: string) => void;
  numOfCells?: number;
  keyboardType?: KeyboardTypeOptions;
  darkMode?: boolean;
  autoFocus?: boolean;
}

/** A short code, a character a cell. The cells show capitals; the value stays as it was typed. */
export function CodeInput({
  value,
  setValue,
  numOfCells = 4,
  keyboardType = 'number-pad',
  darkMode = false,
  autoFocus,
}: CodeInputProps) {
  const { t } = useTranslation();
  const input = useRef<TextInput>(null);
  const [focused, setFocused] = useState(false);

  const change = (code: string) => {
    // A copied code often comes with blanks. The field itself would cut it before they are gone.
    const fitting = code.replace(/\s/g, '').slice(0, numOfCells);
    setValue?.(fitting);
    if (fitting.length === numOfCells) input.current?.blur();
  };
  const pressCell = (index: number) => {
    if (index < value.length) setValue?.(value.slice(0, index));
    input.current?.focus();
  };

  return (
    <View style={styles.row}>
      {Array.from({ length: numOfCells }, (_, index) => {
        const active = focused && index === value.length;
        return (
          <Pressable
            key={index}
            onPress={() => pressCell(index)}
            aria-hidden
            tabIndex={-1}
            style={[styles.cell, active && styles.active]}
          >
            <CustomText fontSize={24} color={darkMode ? color.slateLight : color.grayDark} style={styles.character}>
              {value.charAt(index)}
            </CustomText>
            {active && <Animated.View style={[styles.cursor, blinking]} />}
          </Pressable>
        );
      })}
      {/* One real field under the cells takes the typing, pasting and screen readers. */}
      <TextInput
        ref={input}
        value={value}
        onChangeText={change}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        keyboardType={keyboardType}
        autoFocus={autoFocus}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="one-time-code"
        caretHidden
        accessibilityLabel={t('ticket.edit.enterLockCode')}
        style={styles.field}
      />
    </View>
  );
}

const blinking = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
  animationDuration: 500,
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  cell: {
    width: 50,
    height: 50,
    flexShrink: 1,
    borderWidth: 2,
    borderRadius: 12,
    borderColor: color.slate,
    alignItems: 'center',
    justifyContent: 'center',
  },
  active: { borderColor: color.azureBlue },
  character: { lineHeight: 45, textTransform: 'uppercase' },
  cursor: {
    position: 'absolute',
    width: 2,
    height: 24,
    backgroundColor: 'red',
  },
  field: { ...StyleSheet.absoluteFill, opacity: 0, pointerEvents: 'none' },
});
