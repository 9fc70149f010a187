/**
 * Describes what the Apple button needs on either platform.
 */
export interface AppleButtonProps {
  height: number;
  onPress: () => void;
}
