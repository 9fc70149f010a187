import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { tightSize } from '#/components/buttons/tightSize';
import { CustomText } from '#/components/text/CustomText';
import { CUSTOM_TEXT_SIZES, color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { getEventDateFromDTString } from '#/core/dateTimeUtils';
import { useTranslation } from '#/i18n';

/** What a tile has beside the icon. */
const SMALL_WIDTH = 0.4 * WINDOW_WIDTH;

interface Props {
  date?: string;
  /** On a tile, where there is one short line for it. */
  small?: boolean;
}

/** On which day an event is. */
export function EventDay({ date, small = false }: Props) {
  const { language } = useTranslation();
  if (!date) return null;
  const text = getEventDateFromDTString(date, true, language);
  return (
    <View style={[styles.row, small && styles.small]}>
      <MaterialIcons name="date-range" size={small ? 21 : 25} color={color.monochrome} />
      <CustomText
        numberOfLines={small ? 1 : undefined}
        fontSize={small ? tightSize(CUSTOM_TEXT_SIZES.medium, text, SMALL_WIDTH) : undefined}
        color={color.grayWhite}
        style={styles.text}
      >
        {text}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  // The longest days with their year need some of the space beside the tile.
  small: { marginRight: -10 },
  text: { flexShrink: 1 },
});
