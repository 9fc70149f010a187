/*
 * A round button with a card icon that darkens while it is held and leaves the press to the
 * caller. Its radius of 20 is half of the 40 by 40 square, so a new size needs a new radius too.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet } from 'react-native';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

export function MembershipCardButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('shell.membershipCard')}
      onPress={onPress}
      style={({ pressed }) => [styles.button, { backgroundColor: pressed ? color.whiteShadeDark : color.white }]}
    >
      <MaterialCommunityIcons name="card-account-details" size={26} color={color.azureBlue} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 40, height: 40, marginRight: 8, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});
