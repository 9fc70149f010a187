import { type FlexAlignType, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';

interface Props {
  data: { id?: number | string; label?: string }[];
  /** Shows three and the count of the others. */
  small?: boolean;
  onPressItem?: () => void;
  align?: ViewStyle['justifyContent'] & (FlexAlignType | 'space-between');
}

const FEW = 4;

/** A wrapping row of small blue labels. */
export function MetadataList({ data, small = false, onPressItem, align = 'flex-start' }: Props) {
  return (
    <View style={[styles.row, { justifyContent: align }]}>
      {(small ? data.slice(0, FEW) : data).map(({ id, label }, index) => {
        const text = small && index === FEW - 1 && id ? `+ ${data.length - index}` : label;
        const chip = (
          <CustomText numberOfLines={1} size={small ? 'small' : 'medium'} color={color.white}>
            {text}
          </CustomText>
        );
        return onPressItem ? (
          // The control around the list does the same and is what a keyboard reaches.
          <Pressable key={id ?? index} tabIndex={-1} onPress={onPressItem} style={styles.chip}>
            {chip}
          </Pressable>
        ) : (
          <View key={id ?? index} style={styles.chip}>
            {chip}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end' },
  chip: {
    maxWidth: '100%',
    margin: 2,
    paddingHorizontal: 7,
    paddingVertical: 3,
    borderRadius: 12,
    backgroundColor: color.zeltoraMediumDarkBlue,
  },
});
