/*
 * Renders a gradient button whose outer press area and inner face are separate views. ButtonCore
 * blocks presses while loading and reports the pressed state, which dims the whole; the gradient
 * inside carries the size, the rounding and the content. Thus containerStyle places the button
 * among its neighbours and style changes its face.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { type BasicButtonSize, LABEL_SIZES } from './BasicButton';
import { BrandGradient } from './BrandGradient';
import { ButtonContent } from './ButtonContent';
import { ButtonCore } from './ButtonCore';
import { tightSize } from './tightSize';

interface Props {
  onPress?: () => void;
  text?: string;
  size?: BasicButtonSize;
  icon?: ReactNode;
  loading?: boolean;
  round?: boolean;
  /** In place of the size's own height. */
  height?: number;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Needed when there is only an icon, since the name otherwise falls back to text, which is then
   * empty.
   */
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
  // An explicit height beats both the size and the 4 extra points of a circle. With a base of 30,
  // a pill is 30 high, a circle 34, and a height of 50 gives 50 for either. The pill's side
  // padding still follows the base, here 12, whatever the height.
  const side = height ?? (round ? base + 4 : base);
  const shape = { height: side, borderRadius: side / 2 };
  return (
    <ButtonCore
      label={accessibilityLabel ?? text}
      loading={loading}
      onPress={onPress}
      style={(pressed) => [styles.touchable, pressed && styles.pressed, containerStyle]}
    >
      <BrandGradient style={[styles.face, shape, round ? { width: side } : { paddingHorizontal: base / 2.5 }, style]}>
        <ButtonContent loading={loading} ink={color.white}>
          {icon && <View style={Boolean(text) && styles.icon}>{icon}</View>}
          {Boolean(text) && (
            <CustomText
              bold
              color={color.white}
              fontSize={tightSize(LABEL_SIZES[size], text)}
              style={[styles.label, textStyle]}
            >
              {text}
            </CustomText>
          )}
        </ButtonContent>
      </BrandGradient>
    </ButtonCore>
  );
}

const styles = StyleSheet.create({
  touchable: { alignSelf: 'center', flexDirection: 'row' },
  pressed: { opacity: constant.ACTIVE_OPACITY },
  face: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flexShrink: 1 },
  icon: { marginRight: 3 },
  label: { flexShrink: 1 },
});
