/*
 * Builds a button from a named colour scheme and a named size. ButtonCore handles presses and
 * hands back the pressed state, from which the background is picked; ButtonContent lays out icon
 * and label and covers them with the spinner while loading. For the brand type the scheme's face
 * is transparent and a gradient lies behind the content instead.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { CUSTOM_TEXT_SIZES } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { BrandGradient } from './BrandGradient';
import { ButtonContent } from './ButtonContent';
import { ButtonCore } from './ButtonCore';
import { ButtonGlyph, type ButtonIcon, glyphLabel, isGlyph } from './ButtonGlyph';
import { BUTTON_SIZE, type ButtonSize, type ButtonType, buttonScheme } from './buttonTypes';
import { tightSize } from './tightSize';

export interface CustomButtonProps {
  /** The colour scheme. */
  type?: ButtonType;
  size?: ButtonSize;
  text?: string;
  /** A second line under the label. */
  subText?: string;
  iconType?: ButtonIcon | 'none';
  /** Drawn before the label in place of the named glyph. */
  iconLeft?: ReactNode;
  round?: boolean;
  loading?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/** A pill, or a circle, whose colours come from its type. */
export function CustomButton({
  type = 'default',
  size = 'default',
  text,
  subText,
  iconType = 'none',
  iconLeft,
  round = false,
  loading = false,
  disabled = false,
  onPress,
  style,
  textContainerStyle,
  accessibilityLabel,
}: CustomButtonProps) {
  const { t } = useTranslation();
  // Disabled outranks pressed when the background is picked. Loading alone also blocks presses,
  // but keeps the normal face.
  const { face, pressed: pressedFace, disabled: disabledFace, ink } = buttonScheme(type);
  // Checked before it indexes the table of glyphs; "none" fails the check too. With iconLeft set
  // the glyph isn't drawn, but it still names the button if there is no text.
  const glyph = isGlyph(iconType) ? iconType : undefined;
  const height = BUTTON_SIZE[size] + (round ? 4 : 0);
  // The gradient fills a rectangle, so the brand type also clips it to the rounded outline.
  const isBrand = type === 'zeltora';
  // A default pill is 33 high with a radius of 16.5 and 13.5 of padding at each side. Round adds
  // 4, giving a 37 by 37 circle without padding, whose glyph is 27.75 instead of the pill's 19.8.
  const shape = {
    height,
    width: round ? height : undefined,
    borderRadius: height / 2,
    paddingHorizontal: round ? 0 : height / 2 - 3,
  };
  // An empty text falls through to the glyph's label, but an empty accessibilityLabel is kept,
  // since ?? passes over only null and undefined. A button with just an iconLeft has no name
  // unless the caller gives one.
  const name = accessibilityLabel ?? (text || (glyph && t(glyphLabel(glyph))));

  return (
    <ButtonCore
      label={name}
      loading={loading}
      disabled={disabled}
      onPress={onPress}
      style={(pressed) => [
        styles.face,
        shape,
        isBrand && styles.clipped,
        { backgroundColor: disabled ? disabledFace : pressed ? pressedFace : face },
        style,
      ]}
    >
      {(pressed) => (
        <>
          {isBrand && (
            <BrandGradient style={StyleSheet.absoluteFill}>
              {(pressed || disabled) && <View style={styles.shade} />}
            </BrandGradient>
          )}
          <ButtonContent loading={loading} ink={ink} grows={Boolean(textContainerStyle)}>
            {iconLeft ? (
              <View style={!round && styles.iconLeft}>{iconLeft}</View>
            ) : (
              glyph && <ButtonGlyph icon={glyph} size={height * (round ? 0.75 : 0.6)} color={ink} />
            )}
            {Boolean(text) && (
              <View style={[styles.texts, glyph && styles.afterGlyph, textContainerStyle]}>
                <CustomText
                  bold
                  numberOfLines={1}
                  textAlign="center"
                  fontSize={tightSize(CUSTOM_TEXT_SIZES[size === 'mega' ? 'gigantic' : size], text)}
                  color={ink}
                >
                  {text}
                </CustomText>
                {Boolean(subText) && (
                  <CustomText size="medium" textAlign="center" color={ink}>
                    {subText}
                  </CustomText>
                )}
              </View>
            )}
          </ButtonContent>
        </>
      )}
    </ButtonCore>
  );
}

const styles = StyleSheet.create({
  face: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  clipped: { overflow: 'hidden' },
  shade: { flex: 1, backgroundColor: 'rgba(1,1,1,0.25)' },
  iconLeft: { marginRight: 5 },
  texts: { flexShrink: 1 },
  afterGlyph: { marginLeft: 4 },
});
