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
import { CUSTOM_TEXT_SIZES, color, constant } from '#/components/theme';

export type BasicButtonSize = keyof typeof constant.BUTTON_HEIGHTS;

const LABEL_SIZES: Record<BasicButtonSize, number> = {
  small: 14,
  smallMedium: 14,
  medium: 16,
  default: CUSTOM_TEXT_SIZES.default,
  large: 18,
  huge: 20,
  gigantic: 22,
};

export interface BasicButtonProps {
  text?: string;
  onPress?: () => void;
  size?: BasicButtonSize;
  buttonColor?: string;
  textColor?: string;
  textStyle?: StyleProp<TextStyle>;
  icon?: ReactNode;
  iconRight?: ReactNode;
  /** Only false counts: it keeps a button without a label a pill instead of a circle. */
  round?: boolean;
  loading?: boolean;
  disabled?: boolean;
  disabledOpacity?: number;
  activeOpacityDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** What a button without a label is called. */
  accessibilityLabel?: string;
}

/** The general pill button, coloured by its caller. */
export function BasicButton({
  text,
  onPress,
  size = 'medium',
  buttonColor = color.whiteShadeDark,
  textColor = color.gray,
  textStyle,
  icon,
  iconRight,
  round,
  loading = false,
  disabled = false,
  disabledOpacity = constant.ACTIVE_OPACITY,
  activeOpacityDisabled = false,
  style,
  accessibilityLabel,
}: BasicButtonProps) {
  const height = constant.BUTTON_HEIGHTS[size];
  const isBare = Boolean(icon) && !text;
  const isCircle = isBare && round !== false;
  const side = isCircle ? height + 4 : height;
  const canPress = !loading && !disabled;
  const dims = Boolean(onPress) && !disabled && !activeOpacityDisabled;

  return (
    <View style={[style, disabled && { opacity: disabledOpacity }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel ?? text}
        aria-disabled={!canPress}
        aria-busy={loading}
        disabled={!canPress || !onPress}
        onPress={onPress}
        style={({ pressed }) => [
          styles.face,
          {
            height: side,
            width: isCircle ? side : undefined,
            borderRadius: side / 2,
            paddingHorizontal: isBare ? 0 : height / 2.5,
            backgroundColor: buttonColor,
          },
          pressed && dims && { opacity: constant.ACTIVE_OPACITY },
        ]}
      >
        {loading ? (
          <ActivityIndicator size="small" color={textColor} style={styles.spinner} />
        ) : (
          <>
            {icon}
            {Boolean(text) && (
              <CustomText
                bold
                numberOfLines={1}
                fontSize={LABEL_SIZES[size]}
                color={textColor}
                style={[icon ? styles.afterIcon : null, iconRight ? styles.beforeIcon : null, textStyle]}
              >
                {text}
              </CustomText>
            )}
            {iconRight}
          </>
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  face: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  spinner: { marginRight: 5 },
  afterIcon: { marginLeft: 5 },
  beforeIcon: { marginRight: 5 },
});
