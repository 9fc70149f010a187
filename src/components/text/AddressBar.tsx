/*
 * Shows an address on one selectable line, with a lock in front when it begins with https:, in any
 * letter case. The lock follows from the text alone.
 */
import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';
import { color } from '#/components/theme';
import { CustomText } from './CustomText';

/** Where a web page comes from: to be read and copied, not edited. */
export const AddressBar = ({ address }: { address: string }) => (
  <View style={styles.bar}>
    {/^https:/i.test(address) && <FontAwesome name="lock" size={18} color={color.slate} />}
    <CustomText selectable numberOfLines={1} style={styles.address}>
      {address}
    </CustomText>
  </View>
);

/**
 * The address takes the width that the lock leaves.
 */
const styles = StyleSheet.create({
  bar: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    height: 30,
    borderRadius: 10,
    paddingHorizontal: 10,
    backgroundColor: color.slateLight,
  },
  address: { flex: 1 },
});
