import {
  AppleAuthenticationButton,
  AppleAuthenticationButtonStyle,
  AppleAuthenticationButtonType,
} from 'expo-apple-authentication';
import type { AppleButtonProps } from './AppleButton.types';

/** Apple draws the button itself, and wants it so. */
export const AppleButton = ({ height, onPress }: AppleButtonProps) => (
  <AppleAuthenticationButton
    buttonType={AppleAuthenticationButtonType.CONTINUE}
    buttonStyle={AppleAuthenticationButtonStyle.WHITE}
    cornerRadius={height / 2}
    style={{ height }}
    onPress={onPress}
  />
);
