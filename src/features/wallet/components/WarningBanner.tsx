import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomIcon } from '#/components/icons/CustomIcon';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';

interface Props {
  text?: string;
  style?: StyleProp<ViewStyle>;
}

export const WarningBanner = ({ text, style }: Props) => (
  <View style={[styles.banner, style]}>
    <CustomIcon name="exclamation-mark" size={25} color={color.white} />
    <CustomText bold size="medium" color={color.white} style={styles.text}>
      {text}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  banner: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderRadius: 12,
    backgroundColor: color.yellow,
  },
  text: { flex: 1 },
});
