import { Fragment } from 'react';
import { ScrollView, View } from 'react-native';
import type { AboveKeyboardProps, FormScrollViewProps } from './keyboard.types';

// A browser moves the page for the keyboard by itself.

export const KeyboardProvider = Fragment;

export function FormScrollView(props: FormScrollViewProps) {
  return <ScrollView keyboardShouldPersistTaps="handled" {...props} />;
}

export function AboveKeyboard({ children, bottomInset = 0, style }: AboveKeyboardProps) {
  return <View style={[{ flex: 1, paddingBottom: bottomInset }, style]}>{children}</View>;
}
