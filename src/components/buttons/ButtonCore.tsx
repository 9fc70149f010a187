import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  /** What a screen reader calls the button. */
  label?: string;
  loading?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  style: (pressed: boolean) => StyleProp<ViewStyle>;
  children: ReactNode | ((pressed: boolean) => ReactNode);
}

/** What all buttons have in common: who may press them when, and how a screen reader tells it. */
export function ButtonCore({ label, loading = false, disabled = false, onPress, style, children }: Props) {
  const isOff = loading || disabled;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-disabled={isOff}
      aria-busy={loading}
      disabled={isOff}
      onPress={onPress}
      style={({ pressed }) => style(pressed)}
    >
      {({ pressed }) => (typeof children === 'function' ? children(pressed) : children)}
    </Pressable>
  );
}
