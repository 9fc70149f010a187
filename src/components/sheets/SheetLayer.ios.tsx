import { View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { FullWindowOverlay } from 'react-native-screens';
import type { SheetLayerProps } from './SheetLayer.types';

/**
 * iOS refuses to present a modal while another one leaves, so that a sheet opened by a button of another sheet would
 * never show. An overlay of the window knows no such rule.
 */
export function SheetLayer({ label, onBack, children }: SheetLayerProps) {
  return (
    <FullWindowOverlay>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <View style={{ flex: 1 }} accessibilityViewIsModal accessibilityLabel={label} onAccessibilityEscape={onBack}>
          {children}
        </View>
      </GestureHandlerRootView>
    </FullWindowOverlay>
  );
}
