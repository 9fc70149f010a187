import { type ReactNode, useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import type { AboveKeyboardProps, FormScrollViewProps } from './keyboard.types';

// A browser moves the page for the keyboard by itself.

const PRESSED_BY_SPACE = ['checkbox', 'radio', 'switch', 'tab'];

/** The toolkit lets Space press buttons only; everywhere else in a browser it ticks and chooses too. */
function pressBySpace(event: KeyboardEvent) {
  const { key, repeat, target } = event;
  if (key !== ' ' || !(target instanceof HTMLElement)) return;
  if (!PRESSED_BY_SPACE.includes(target.getAttribute('role') ?? '')) return;
  // Or the page scrolls.
  event.preventDefault();
  if (!repeat) target.click();
}

export function KeyboardProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    document.addEventListener('keydown', pressBySpace);
    return () => document.removeEventListener('keydown', pressBySpace);
  }, []);
  return children;
}

export function FormScrollView(props: FormScrollViewProps) {
  return <ScrollView keyboardShouldPersistTaps="handled" {...props} />;
}

export function AboveKeyboard({ children, bottomInset = 0, style }: AboveKeyboardProps) {
  return <View style={[{ flex: 1, paddingBottom: bottomInset }, style]}>{children}</View>;
}
