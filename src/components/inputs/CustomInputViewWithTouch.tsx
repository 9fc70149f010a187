/*
 * Draws a button in the shape of an input: a label above, a box with a text or custom content and
 * an icon, and an error message below. It keeps no state; what a touch opens is up to `onPress`.
 * The select, colour and date inputs build on it, each pairing it with a sheet.
 */
import type { ReactNode, Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { CustomInputHeader } from './CustomInputHeader';
import { InputError } from './InputError';

export interface CustomInputViewWithTouchProps {
  /**
   * Points at the outer view, which spans label, box and message.
   */
  ref?: Ref<View>;
  header?: string;
  value?: string;
  placeholder?: string;
  /** Shows `value` in place of `placeholder`. */
  showValue?: boolean;
  /** Shown in place of both texts. */
  children?: ReactNode;
  /** At the right end of the box. */
  icon?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  /** Anything truthy turns the border red. */
  error?: unknown;
  errorMessage?: string;
  darkMode?: boolean;
  padding?: number;
  /**
   * Colours the value only; the placeholder keeps its own gray.
   */
  textColor?: string;
  backgroundColor?: string;
}

/** Looks like a text field and opens something when touched. */
export function CustomInputViewWithTouch({
  ref,
  header = '',
  value = '',
  placeholder = '',
  showValue = false,
  children,
  icon,
  onPress,
  disabled = false,
  error,
  errorMessage,
  darkMode = false,
  padding = 8,
  textColor = darkMode ? color.slateLight : color.grayDark,
  backgroundColor = darkMode ? color.grayDark : color.whiteShadeDark,
}: CustomInputViewWithTouchProps) {
  // `showValue` decides, not whether `value` is empty: with an empty value it shows a blank box,
  // not the placeholder. The same text goes into the screen reader's label, so header 'Area' and
  // placeholder 'Choose' are read as 'Area, Choose'.
  const text = showValue ? value : placeholder;
  // Without an error the border takes the background's colour instead of vanishing, so the box
  // keeps its size when an error comes or goes.
  return (
    <View ref={ref}>
      {header !== '' && (
        <CustomInputHeader darkMode={darkMode} marginLeft={padding}>
          {header}
        </CustomInputHeader>
      )}
      <Pressable
        onPress={onPress}
        disabled={disabled}
        accessibilityRole="button"
        accessibilityLabel={[header, text].filter(Boolean).join(', ')}
        style={({ pressed }) => [
          styles.box,
          { padding, backgroundColor, borderColor: error ? color.red : backgroundColor },
          pressed && { opacity: constant.ACTIVE_OPACITY },
        ]}
      >
        <View style={styles.content}>
          {children ?? <CustomText color={showValue ? textColor : color.grayWhite}>{text}</CustomText>}
        </View>
        {icon}
      </Pressable>
      <InputError message={errorMessage} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', borderRadius: 12, borderWidth: 1.5 },
  // As high as the icon, with or without one.
  content: { flex: 1, minHeight: 24, justifyContent: 'center' },
});
