import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';

interface Props {
  icon: ComponentProps<typeof MaterialCommunityIcons>['name'];
  title: string;
  text: string;
  action?: ReactNode;
}

/** One thing that is settled about a purchase, and the way to change it. */
export const CheckoutFact = ({ icon, title, text, action }: Props) => (
  <View style={styles.row}>
    <MaterialCommunityIcons name={icon} size={26} color={color.gray} />
    <View style={styles.texts}>
      <CustomText bold>{title}</CustomText>
      <CustomText>{text}</CustomText>
    </View>
    {action}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1 },
});
