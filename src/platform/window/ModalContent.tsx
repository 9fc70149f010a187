import type { ModalProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** The toolkit's modal passes on neither its name nor VoiceOver's way back, and on Android no gestures. */
export const ModalContent = ({ accessibilityLabel, onRequestClose, children }: ModalProps) => (
  <GestureHandlerRootView
    style={{ flex: 1 }}
    accessibilityViewIsModal
    accessibilityLabel={accessibilityLabel}
    onAccessibilityEscape={onRequestClose as (() => void) | undefined}
  >
    {children}
  </GestureHandlerRootView>
);
