/*
 * Draws a check icon beside an italic message, centred in a row at least as tall as a medium
 * button.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';

interface Props {
  message: string;
  /**
   * Width of the icon's column; the glyph is 3 smaller, so 20 gives a glyph of 17.
   */
  statusIconSize: number;
}

/** A tick, and what has been settled. */
export function CheckStatus({ message, statusIconSize }: Props) {
  return (
    <View style={styles.row}>
      <View style={{ width: statusIconSize }}>
        <MaterialIcons name="check" size={statusIconSize - 3} color={color.monochrome} />
      </View>
      <CustomText fontStyle="italic" color={color.grayWhite} style={styles.message}>
        {message}
      </CustomText>
    </View>
  );
}

/**
 * The message may shrink, so a long one wraps beside the icon.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: constant.BUTTON_HEIGHTS.medium,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
  },
  message: { flexShrink: 1 },
});
