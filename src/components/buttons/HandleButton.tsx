/*
 * Draws a bare icon button that fades while pressed and leaves the action to the caller. The
 * caller's style comes last, so it can override the size and even the pressed opacity.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { color, constant } from '#/components/theme';
import { useTranslation } from '#/i18n';

interface Props {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  buttonColor?: string;
}

/** Three dots that open what can be done with the thing beside them. */
export function HandleButton({ onPress, style, buttonColor = color.slate }: Props) {
  const { t } = useTranslation();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('shell.more')}
      onPress={onPress}
      hitSlop={5}
      style={({ pressed }) => [styles.button, pressed && { opacity: constant.ACTIVE_OPACITY }, style]}
    >
      <MaterialIcons name="more-horiz" size={27} color={buttonColor} />
    </Pressable>
  );
}

/**
 * Half of 33 makes the square a circle; with the hitSlop of 5 on each side, touches count in 43 by
 * 43.
 */
const styles = StyleSheet.create({
  button: { width: 33, height: 33, borderRadius: 16.5, alignItems: 'center', justifyContent: 'center' },
});
