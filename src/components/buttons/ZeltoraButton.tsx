import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';

type Size = 'small' | 'medium' | 'large' | 'huge';
const LABEL_SIZES: Record<Size, number> = { small: 14, medium: 16, large: 18, huge: 20 };

interface Props {
  onPress?: () => void;
  text?: string;
  size?: Size;
  icon?: ReactNode;
  loading?: boolean;
  round?: boolean;
  /** In place of the size's own height. */
  height?: number;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
}

/** A pill in the brand gradient. */
export function ZeltoraButton({
  onPress,
  text = '',
  size = 'medium',
  icon,
  loading = false,
  round = false,
  height,
  style,
  containerStyle,
  textStyle,
  accessibilityLabel,
}: Props) {
  const base = constant.BUTTON_HEIGHTS[size];
  const side = height ?? (round ? base + 4 : base);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? text}
      aria-disabled={loading}
      aria-busy={loading}
      disabled={loading}
      onPress={onPress}
      style={({ pressed }) => [styles.touchable, pressed && { opacity: constant.ACTIVE_OPACITY }, containerStyle]}
    >
      <LinearGradient
        colors={[color.zeltoraDarkBlue, color.zeltoraLightBlue]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[
          styles.face,
          { height: side, borderRadius: side / 2 },
          round ? { width: side } : { paddingHorizontal: base / 2.5 },
          style,
        ]}
      >
        {icon && <View style={Boolean(text) && styles.icon}>{icon}</View>}
        {loading ? (
          <ActivityIndicator size="small" color={color.white} style={styles.spinner} />
        ) : (
          Boolean(text) && (
            <CustomText bold color={color.white} fontSize={LABEL_SIZES[size]} style={textStyle}>
              {text}
            </CustomText>
          )
        )}
      </LinearGradient>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  touchable: { alignSelf: 'center', flexDirection: 'row' },
  face: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { marginRight: 3 },
  spinner: { marginRight: 5 },
});
