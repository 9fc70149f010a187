/*
 * Draws a coloured label, with an optional icon, in a box at least as tall as a button of the same
 * size. The type picks a pair of colours and iconType a glyph. Both are looked up with
 * Object.hasOwn at run time: an unknown type gets the default colours, an unknown icon is left
 * out.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BUTTON_SIZE, type ButtonSize } from '#/components/buttons/buttonTypes';
import { tightSize } from '#/components/buttons/tightSize';
import { CustomText } from '#/components/text/CustomText';
import { CUSTOM_TEXT_SIZES, color } from '#/components/theme';

/**
 * Background first, then ink; the component unpacks the pairs in this order, and the ink colours
 * both icon and text.
 */
const STATUS_TEXT_TYPES = {
  default: [color.slateLight, color.grayDark],
  blue: [color.azureBlueWhite, color.azureBlueDark],
  green: [color.greenWhite, color.greenDark],
  yellow: [color.yellowWhite, color.yellowDark],
  red: [color.redWhite, color.redDark],
  whiteAction: [color.white, color.azureBlue],
} as const;

const ICONS = { check: 'check-bold', timer: 'clock-time-eight' } as const;

/**
 * Follows the table, so a new row there is a new allowed type.
 */
export type StatusTextType = keyof typeof STATUS_TEXT_TYPES;

interface Props {
  type?: StatusTextType;
  /**
   * Sets the box's least height and the text size, where "mega" borrows the text size of
   * "gigantic".
   */
  size?: ButtonSize;
  text?: string;
  iconType?: keyof typeof ICONS;
  /**
   * Goes on the badge after its own styles, and so can override its background.
   */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** States how something stands, in the place where a button would be. */
export function StatusText({ type = 'default', size = 'default', text = '', iconType, style, containerStyle }: Props) {
  // A server may name a type that this version of the app does not know.
  const [background, ink] = Object.hasOwn(STATUS_TEXT_TYPES, type)
    ? STATUS_TEXT_TYPES[type]
    : STATUS_TEXT_TYPES.default;
  return (
    <View style={[{ minHeight: BUTTON_SIZE[size], justifyContent: 'center' }, containerStyle]}>
      <View style={[styles.badge, { backgroundColor: background }, style]}>
        {iconType && Object.hasOwn(ICONS, iconType) && (
          <MaterialCommunityIcons name={ICONS[iconType]} size={16} color={ink} style={styles.icon} />
        )}
        <CustomText
          bold
          fontSize={tightSize(CUSTOM_TEXT_SIZES[size === 'mega' ? 'gigantic' : size])}
          color={ink}
          style={styles.text}
        >
          {text}
        </CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    paddingHorizontal: 6,
    paddingVertical: 4,
  },
  icon: { marginRight: 3 },
  text: { flexShrink: 1 },
});
