import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color, type TextSize } from '#/components/theme';
import { getEventDateFromDTString } from '#/core/dateTimeUtils';
import { useTranslation } from '#/i18n';

interface Props {
  date?: string;
  size?: TextSize;
}

/** On which day an event is. */
export function EventDay({ date, size }: Props) {
  const { language } = useTranslation();
  if (!date) return null;
  return (
    <View style={styles.row}>
      <MaterialIcons name="date-range" size={size ? 21 : 25} color={color.monochrome} />
      <CustomText numberOfLines={1} size={size} color={color.grayWhite} style={styles.text}>
        {getEventDateFromDTString(date, true, language)}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { flexShrink: 1 },
});
