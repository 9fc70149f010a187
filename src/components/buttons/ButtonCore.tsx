import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

interface Props extends Pick<PressableProps, 'hitSlop'> {
  /** What a screen reader calls the button. */
  label?: string;
  loading?: boolean;
  disabled?: boolean;
  /** Of several buttons that choose what is shown, the chosen one; such buttons are tabs. */
  selected?: boolean;
  onPress?: () => void;
  style: (pressed: boolean) => StyleProp<ViewStyle>;
  children: ReactNode | ((pressed: boolean) => ReactNode);
}

/** What all buttons have in common: who may press them when, and how a screen reader tells it. */
export function ButtonCore({
  label,
  loading = false,
  disabled = false,
  selected,
  onPress,
  hitSlop,
  style,
  children,
}: Props) {
  const isOff = loading || disabled;
  return (
    <Pressable
      accessibilityRole={selected === undefined ? 'button' : 'tab'}
      accessibilityLabel={label}
      aria-disabled={isOff}
      aria-busy={loading}
      aria-selected={selected}
      disabled={isOff}
      onPress={onPress}
      hitSlop={hitSlop}
      style={({ pressed }) => style(pressed)}
    >
      {({ pressed }) => (typeof children === 'function' ? children(pressed) : children)}
    </Pressable>
  );
}
