import { Alert, Dimensions } from 'react-native';
import { appPlatform } from '../device';
import type { ShowAlert } from './alert.types';
import { holdSecondTap, noteTap } from './secondTap';

/** The buttons of Android's alerts lie somewhere around the middle, and the page beneath takes a second tap on them. */
function noteAlertTap() {
  const { width, height } = Dimensions.get('window');
  noteTap(width / 2, height / 2, width / 2);
  holdSecondTap();
}

export const showAlert: ShowAlert = (title, message, buttons = [{ text: 'OK' }]) => {
  holdSecondTap();
  const heard = buttons.map(({ onPress, ...button }) => ({
    ...button,
    onPress: () => {
      // An iPhone tells of it only once the alert has gone, and keeps all taps until then.
      if (appPlatform === 'android') noteAlertTap();
      onPress?.();
    },
  }));
  Alert.alert(title, message, heard);
};
