import { type ReactNode, useEffect } from 'react';
import { type LayoutChangeEvent, ScrollView, type TextInput, View } from 'react-native';
import type { AboveKeyboardProps, FormScrollViewProps } from './keyboard.types';

// A browser moves the page for the keyboard by itself.

const PRESSED_BY: Record<string, string[]> = { ' ': ['checkbox', 'radio', 'switch', 'tab'], Enter: ['link'] };

/**
 * The toolkit lets keys press buttons only. Everywhere else in a browser Space ticks and chooses too, and Enter opens
 * links; the browser itself does so for its own.
 */
function pressByKey(event: KeyboardEvent) {
  const { key, repeat, target } = event;
  if (!(target instanceof HTMLElement) || target instanceof HTMLAnchorElement) return;
  if (!PRESSED_BY[key]?.includes(target.getAttribute('role') ?? '')) return;
  // Or the page scrolls, and what listens below presses a second time.
  event.preventDefault();
  event.stopPropagation();
  if (!repeat) target.click();
}

export function KeyboardProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    document.addEventListener('keydown', pressByKey, true);
    return () => document.removeEventListener('keydown', pressByKey, true);
  }, []);
  return children;
}

export const openKeyboard = (field: TextInput | null) => field?.focus();

/** A bar that comes up beneath it takes the end of it, and with that perhaps the field one writes in. */
function keepFieldInSight({ nativeEvent }: LayoutChangeEvent) {
  const { target } = nativeEvent as unknown as { target: Element };
  const { activeElement } = document;
  if (target.contains(activeElement)) activeElement?.scrollIntoView({ block: 'nearest' });
}

export function FormScrollView(props: FormScrollViewProps) {
  return <ScrollView keyboardShouldPersistTaps="handled" onLayout={keepFieldInSight} {...props} />;
}

export function AboveKeyboard({ children, bottomInset = 0, style }: AboveKeyboardProps) {
  return <View style={[{ flex: 1, paddingBottom: bottomInset }, style]}>{children}</View>;
}
