/*
 * Draws a pill, or a circle when there is an icon and no text, with measures that follow from one
 * named size. The frame outside carries the caller's style and the fading of a disabled button;
 * the coloured face inside carries the shape and the fading of a press. ButtonCore gets the press
 * and the states, while ButtonContent gets the icons and the label, with the text colour as its
 * ink.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { ButtonContent } from './ButtonContent';
import { ButtonCore } from './ButtonCore';
import { tightSize } from './tightSize';

export type BasicButtonSize = keyof typeof constant.BUTTON_HEIGHTS;

/**
 * Keyed by the heights in the theme, so a size added there does not compile until it has a label
 * size here.
 */
export const LABEL_SIZES: Record<BasicButtonSize, number> = {
  small: 14,
  smallMedium: 14,
  medium: 16,
  default: 16,
  large: 18,
  huge: 20,
  gigantic: 22,
};

/** What a finger hits without aiming. */
const FINGER_HEIGHT = 40;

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
  /** Given to one of several that choose what is shown, see `TabButtons`. */
  selected?: boolean;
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
  selected,
  disabledOpacity = constant.ACTIVE_OPACITY,
  activeOpacityDisabled = false,
  style,
  accessibilityLabel,
}: BasicButtonProps) {
  // `iconRight` does not count: a button with that alone keeps the shape and the padding of a
  // pill.
  const isBare = Boolean(icon) && !text;
  const isCircle = isBare && round !== false;
  const height = constant.BUTTON_HEIGHTS[size];
  const side = isCircle ? height + 4 : height;
  // Half of what is missing to 40 is added above and below: a side of 30 gets 5 each way, and one
  // of 40 or more gets 0 instead of a negative reach.
  const reach = Math.max(0, (FINGER_HEIGHT - side) / 2);
  // A pill has no width of its own: label and padding give it one, up to the frame's maximum,
  // where the label shrinks to one cut line.
  const shape = {
    height: side,
    width: isCircle ? side : undefined,
    borderRadius: side / 2,
    paddingHorizontal: isBare ? 0 : height / 2.5,
    backgroundColor: buttonColor,
  };
  // Without `onPress` the face does not fade under a finger, as nothing would come of the touch.
  const dims = Boolean(onPress) && !activeOpacityDisabled;

  return (
    <View style={[styles.frame, style, disabled && { opacity: disabledOpacity }]}>
      <ButtonCore
        label={accessibilityLabel ?? text}
        loading={loading}
        disabled={disabled}
        selected={selected}
        onPress={onPress}
        hitSlop={{ top: reach, bottom: reach }}
        style={(pressed) => [styles.face, shape, pressed && dims && styles.pressed]}
      >
        <ButtonContent loading={loading} ink={textColor}>
          {icon}
          {Boolean(text) && (
            <CustomText
              bold
              numberOfLines={1}
              fontSize={tightSize(LABEL_SIZES[size], text)}
              color={textColor}
              style={[styles.label, icon ? styles.afterIcon : null, iconRight ? styles.beforeIcon : null, textStyle]}
            >
              {text}
            </CustomText>
          )}
          {iconRight}
        </ButtonContent>
      </ButtonCore>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { maxWidth: '100%' },
  face: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: constant.ACTIVE_OPACITY },
  label: { flexShrink: 1 },
  afterIcon: { marginLeft: 5 },
  beforeIcon: { marginRight: 5 },
});
