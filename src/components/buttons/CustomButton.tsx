import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { ButtonGlyph, type ButtonIcon, glyphLabel } from './ButtonGlyph';
import { BUTTON_SIZE, BUTTON_TYPES, type ButtonSize, type ButtonType } from './buttonTypes';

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
  const scheme: { face: string; pressed: string; disabled: string; ink: string } = BUTTON_TYPES[type];
  const height = BUTTON_SIZE[size] + (round ? 4 : 0);
  const isBrand = type === 'zeltora';
  const inset = round ? 0 : height / 2 - 3;
  const shape = { height, width: round ? height : undefined, borderRadius: height / 2 };
  const name = accessibilityLabel ?? (text || (iconType === 'none' ? undefined : t(glyphLabel(iconType))));

  const content = loading ? (
    <ActivityIndicator size="small" color={scheme.ink} style={styles.spinner} />
  ) : (
    <>
      {iconLeft ? (
        <View style={!round && styles.iconLeft}>{iconLeft}</View>
      ) : (
        iconType !== 'none' && <ButtonGlyph icon={iconType} size={height * (round ? 0.75 : 0.6)} color={scheme.ink} />
      )}
      {Boolean(text) && (
        <View style={textContainerStyle}>
          <CustomText bold numberOfLines={1} size={size === 'mega' ? 'gigantic' : size} color={scheme.ink}>
            {text}
          </CustomText>
          {Boolean(subText) && (
            <CustomText size="medium" textAlign="center" color={scheme.ink}>
              {subText}
            </CustomText>
          )}
        </View>
      )}
    </>
  );

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      aria-disabled={loading || disabled}
      aria-busy={loading}
      disabled={loading || disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.face,
        shape,
        {
          paddingHorizontal: isBrand ? 0 : inset,
          backgroundColor: disabled ? scheme.disabled : pressed ? scheme.pressed : scheme.face,
        },
        style,
      ]}
    >
      {({ pressed }) =>
        isBrand ? (
          <LinearGradient
            colors={[color.zeltoraDarkBlue, color.zeltoraLightBlue]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={[styles.gradient, shape, style]}
          >
            <View
              style={[styles.brandContent, { paddingHorizontal: inset }, (pressed || disabled) && styles.brandPressed]}
            >
              {content}
            </View>
          </LinearGradient>
        ) : (
          content
        )
      }
    </Pressable>
  );
}

const styles = StyleSheet.create({
  face: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  spinner: { marginHorizontal: 5 },
  iconLeft: { marginRight: 5 },
  gradient: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  brandContent: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  brandPressed: { backgroundColor: 'rgba(1,1,1,0.25)' },
});
