import { KeyboardAwareScrollView, KeyboardProvider, KeyboardStickyView } from 'react-native-keyboard-controller';
import type { AboveKeyboardProps, FormScrollViewProps } from './keyboard.types';

// Windows reach from edge to edge, so the system no longer makes room for the keyboard by itself.

export { KeyboardProvider };

/** Scrolls a form's fields clear of the keyboard. */
export function FormScrollView(props: FormScrollViewProps) {
  return <KeyboardAwareScrollView bottomOffset={100} keyboardShouldPersistTaps="handled" {...props} />;
}

/** A bar at the bottom of its screen that stands on the keyboard while one writes. */
export function AboveKeyboard({ children, bottomInset = 0, style }: AboveKeyboardProps) {
  return (
    <KeyboardStickyView offset={{ closed: 0, opened: bottomInset }} style={[{ paddingBottom: bottomInset }, style]}>
      {children}
    </KeyboardStickyView>
  );
}
