import type { Ref } from 'react';
import { Platform, type TextInput, View } from 'react-native';
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardProvider,
} from 'react-native-keyboard-controller';
import type { AboveKeyboardProps, FormScrollViewProps } from './keyboard.types';

// Windows reach from edge to edge, so the system no longer makes room for the keyboard by itself.

export { KeyboardProvider };

/** Android's way back hides the keyboard but leaves the field its focus: only a new one brings the keyboard again. */
export function openKeyboard(field: TextInput | null) {
  if (Platform.OS === 'android' && field?.isFocused()) {
    field.blur();
    setTimeout(() => field.focus(), 50);
  } else field?.focus();
}

/** Scrolls a form's fields clear of the keyboard. */
export function FormScrollView({ ref, ...props }: FormScrollViewProps) {
  return (
    <KeyboardAwareScrollView
      ref={ref as Ref<KeyboardAwareScrollViewRef>}
      bottomOffset={100}
      keyboardShouldPersistTaps="handled"
      {...props}
    />
  );
}

/** A list with a field under it, which stands on the keyboard while one writes; the list has what is left. */
export function AboveKeyboard({ children, bottomInset = 0, style }: AboveKeyboardProps) {
  return (
    <View style={[{ flex: 1, paddingBottom: bottomInset }, style]}>
      <KeyboardAvoidingView behavior="padding" automaticOffset style={{ flex: 1 }}>
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}
