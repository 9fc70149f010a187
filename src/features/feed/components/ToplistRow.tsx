/*
 * Draws one line of a ranking: picture, place with name, coins and the coin icon. The place is
 * printed as given, so the parent must do the sorting and counting. A student without a coin value
 * shows 0.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { ZelCoinsIcon } from '#/components/icons/ZelCoinsIcon';
import { CustomText } from '#/components/text/CustomText';
import { navigateToUser } from '#/core/navigation/navigateTo';
import type { RankedStudent } from '../types';

/** A student's place among those with the most coins. */
export function ToplistRow({ student, place }: { student: RankedStudent; place: number }) {
  // Shared by picture and name, so both lead to the same profile.
  const open = () => navigateToUser(student);
  return (
    <View style={styles.row}>
      <Avatar pictureUrl={student.pictureUrl} size={35} name={student.fullName} onPress={open} />
      <CustomText bold numberOfLines={1} onPress={open} style={styles.name}>
        {place}. {student.fullName}
      </CustomText>
      <CustomText bold>{student.zelCoins ?? 0}</CustomText>
      <ZelCoinsIcon size={20} />
    </View>
  );
}

/**
 * The name takes the free width, which keeps the coins at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  name: { flex: 1 },
});
