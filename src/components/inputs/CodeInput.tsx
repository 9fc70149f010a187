import { useEffect, useRef, useState } from 'react';
import { type KeyboardTypeOptions, Pressable, StyleSheet, TextInput, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { openKeyboard } from '#/platform/window/keyboard';

interface CodeInputProps {
  value: string;
  setValue?: (value: string) => void;
  numOfCells?: number;
  keyboardType?: KeyboardTypeOptions;
  darkMode?: boolean;
  autoFocus?: boolean;
}

/** A sheet has come up by then. Phones open no keyboard for a field that is still on its way. */
const STANDS_IN = 400;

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
  const correctFrom = (index: number) => {
    setValue?.(value.slice(0, index));
    openKeyboard(input.current);
  };
  useEffect(() => {
    if (!autoFocus) return;
    const timer = setTimeout(() => input.current?.focus(), STANDS_IN);
    return () => clearTimeout(timer);
  }, [autoFocus]);

  return (
    <View style={styles.row}>
      {/* One real field under the cells takes the typing, pasting and screen readers. */}
      <TextInput
        ref={input}
        value={value}
        onChangeText={change}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        keyboardType={keyboardType}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="one-time-code"
        caretHidden
        accessibilityLabel={t('ticket.edit.enterLockCode')}
        style={styles.field}
      />
      {Array.from({ length: numOfCells }, (_, index) => {
        const active = focused && index === value.length;
        return (
          <Pressable
            key={index}
            onPress={() => correctFrom(index)}
            // A touch on an empty cell is the field's own: held, it offers to paste.
            pointerEvents={index < value.length ? 'auto' : 'none'}
            hitSlop={GAP / 2}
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
    </View>
  );
}

const blinking = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
  animationDuration: 500,
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const;

const GAP = 8;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: GAP },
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
  // Screen readers leave out what is wholly transparent.
  field: { ...StyleSheet.absoluteFill, opacity: 0.02, color: 'transparent' },
});
