import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Modal } from '#/platform/window/Modal';
import type { SheetLayerProps } from './SheetLayer.types';

/** Lies above everything, headers and tab bar included, and keeps the contexts of the screen that opened it. */
export function SheetLayer({ label, onBack, children }: SheetLayerProps) {
  return (
    <Modal visible accessibilityLabel={label} onRequestClose={onBack}>
      <GestureHandlerRootView style={{ flex: 1 }}>{children}</GestureHandlerRootView>
    </Modal>
  );
}
