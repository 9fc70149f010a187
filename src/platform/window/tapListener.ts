import { AccessibilityInfo, type GestureResponderEvent } from 'react-native';
import { isSecondTap } from './secondTap';

let isReadOut = false;
AccessibilityInfo.isScreenReaderEnabled().then((isOn) => {
  isReadOut = isOn;
});
AccessibilityInfo.addEventListener('screenReaderChanged', (isOn) => {
  isReadOut = isOn;
});

/**
 * For the `onStartShouldSetResponderCapture` of the app's root, which hears of the taps in modals too: it takes them from
 * the buttons inside. VoiceOver presses by a tap on the button's middle.
 */
export const takeSecondTap = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
  !isReadOut && isSecondTap(pageX, pageY);
