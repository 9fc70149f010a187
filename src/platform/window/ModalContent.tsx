import { useEffect } from 'react';
import type { ModalProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { holdSecondTap } from './secondTap';

/** The toolkit's modal passes on neither its name nor VoiceOver's way back, and on Android no gestures. */
export function ModalContent({ accessibilityLabel, onRequestClose, children }: ModalProps) {
  useEffect(() => {
    holdSecondTap();
    return () => holdSecondTap();
  }, []);
  return (
    <GestureHandlerRootView
      style={{ flex: 1 }}
      accessibilityViewIsModal
      accessibilityLabel={accessibilityLabel}
      onAccessibilityEscape={onRequestClose as (() => void) | undefined}
    >
      {children}
    </GestureHandlerRootView>
  );
}
