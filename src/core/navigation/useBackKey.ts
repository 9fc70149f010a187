import { useFocusEffect } from '@react-navigation/native';
import { onBack as listenToBack } from '#/platform/window/backKey';

/** What the system's way back does on this screen, in place of closing it. Screens above it have their own. */
export function useBackKey(onBack: (() => void) | undefined) {
  useFocusEffect(() => {
    if (!onBack) return;
    return listenToBack(() => {
      onBack();
      return true;
    });
  });
}
