/*
 * Draws a card whose title row and body are two coloured blocks made to look like one. Surface and
 * title colours are settled first, each in the same order: the caller's own colour, then the
 * gradient, then dark or light mode. The frame is then either a plain View or the gradient
 * wrapper, with the header on top and the children below it, and the coin icon in the body's
 * corner if asked for.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomIcon } from '#/components/icons/CustomIcon';
import { ZelCoinsIconSolid } from '#/components/icons/ZelCoinsIconSolid';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { ZeltoraGradientWrapper } from './ZeltoraGradientWrapper';

interface Props {
  children?: ReactNode;
  /** A card type word, such as "zelClubs": it is the title and names the icon. */
  type?: string;
  /** The title of a card without a type. */
  text?: string;
  /**
   * Used only without a type; a typed card takes its icon from the type.
   */
  icon?: ReactNode;
  showIcon?: boolean;
  /** Stands at the end of the title row. */
  rightItem?: ReactNode;
  /** Stands at the header's right edge. */
  itemRight?: ReactNode;
  coins?: boolean;
  darkMode?: boolean;
  zeltoraBackground?: boolean;
  customBackgroundColor?: string;
  customTitleColor?: string;
  style?: StyleProp<ViewStyle>;
}

export function CardWithHeader({
  children,
  type,
  text,
  icon,
  showIcon = true,
  rightItem,
  itemRight,
  coins = false,
  darkMode = false,
  zeltoraBackground = false,
  customBackgroundColor,
  customTitleColor,
  style,
}: Props) {
  const plainSurface = darkMode ? color.blackMediumLight : color.white;
  // Leaving the background undefined lets the gradient show through. A custom colour is painted
  // even over the gradient, on header and body alike.
  const surface = { backgroundColor: customBackgroundColor ?? (zeltoraBackground ? undefined : plainSurface) };
  const plainTitle = darkMode ? color.slateLight : color.monochrome;
  const titleColor = customTitleColor ?? (zeltoraBackground ? color.white : plainTitle);
  // A false showIcon hides only a type's icon; a card without a type shows the icon it was given.
  // Either way no icon is drawn without a title.
  const titleIcon = type ? showIcon && <CustomIcon name={type} size={29} color={titleColor} /> : icon;
  const title = type ?? text;
  const Frame = zeltoraBackground ? ZeltoraGradientWrapper : View;

  return (
    <Frame style={[styles.frame, zeltoraBackground ? styles.gradient : style]}>
      <View style={[styles.header, surface]}>
        <View style={styles.titleRow}>
          <View style={styles.title}>
            {Boolean(title) && titleIcon && <View style={styles.icon}>{titleIcon}</View>}
            {Boolean(title) && (
              <CustomText accessibilityRole="header" fontSize={26} color={titleColor} style={styles.shrinks}>
                {title}
              </CustomText>
            )}
          </View>
          {rightItem}
        </View>
        {itemRight}
      </View>
      <View style={[styles.body, surface, coins && styles.aboveCoins]}>
        {children}
        {coins && (
          <View style={styles.coins}>
            {zeltoraBackground ? (
              <ZelCoinsIconSolid size={30} color={color.white} strokeColor={color.zeltoraMediumBlue} />
            ) : (
              <ZelCoinsIconSolid size={30} />
            )}
          </View>
        )}
      </View>
    </Frame>
  );
}

const radius = constant.CARD_BORDER_RADIUS;
const inset = constant.CARD_PADDING;

/**
 * The header's bottom margin of -1 lets it overlap the body by a point, so that no line of
 * background shows between them. With coins the body's bottom padding becomes 30, since aboveCoins
 * is applied after body, which makes room for the icon in the corner.
 */
const styles = StyleSheet.create({
  frame: { marginVertical: radius },
  gradient: { borderRadius: radius },
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    padding: inset,
    marginBottom: -1,
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
  },
  titleRow: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 2,
    paddingLeft: 5,
  },
  title: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  icon: { marginRight: 10 },
  shrinks: { flexShrink: 1 },
  body: {
    paddingHorizontal: inset,
    paddingBottom: inset,
    borderBottomLeftRadius: radius,
    borderBottomRightRadius: radius,
  },
  aboveCoins: { paddingBottom: 30 },
  coins: { position: 'absolute', bottom: 2, right: 10 },
});
