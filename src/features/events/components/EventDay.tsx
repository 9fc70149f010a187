import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { getEventDateFromDTString } from '#/core/dateTimeUtils';
import { useTranslation } from '#/i18n';

interface Props {
  date?: string;
  /** On a tile, where there is one short line for it. */
  small?: boolean;
}

/** On which day an event is. */
export function EventDay({ date, small = false }: Props) {
  const { language } = useTranslation();
  if (!date) return null;
  return (
    <View style={[styles.row, small && styles.small]}>
      <MaterialIcons name="date-range" size={small ? 21 : 25} color={color.monochrome} />
      <CustomText
        numberOfLines={small ? 1 : undefined}
        size={small ? 'medium' : 'default'}
        color={color.grayWhite}
        style={styles.text}
      >
        {getEventDateFromDTString(date, true, language)}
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
