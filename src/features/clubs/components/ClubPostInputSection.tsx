import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { Card } from '#/components/cards/Card';
import { TAB_COLORS } from '#/components/cards/tabColors';
import { CustomInputViewWithTouch } from '#/components/inputs/CustomInputViewWithTouch';
import { CustomText } from '#/components/text/CustomText';
import { useAppSelector } from '#/core/hooks';
import { currentUserSelector } from '#/core/selectors';
import { CreateZelNowModal } from '#/features/feed/components/CreateZelNowModal';
import { useTranslation } from '#/i18n';

/** Invites to write something to the club; those who run it write in its name. */
export function ClubPostInputSection({ zelClubId }: { zelClubId: number }) {
  const { t } = useTranslation();
  const { logo, loggedInUserIsZelClubUser } = useAppSelector(({ zelClub }) => zelClub.items[zelClubId]) ?? {};
  const { pictureUrl } = useAppSelector(currentUserSelector);
  const [isOpen, setOpen] = useState(false);
  return (
    <Card contentStyle={styles.column}>
      <CustomText bold color={TAB_COLORS.zelNow}>
        zelNow
      </CustomText>
      <View style={styles.row}>
        <Avatar pictureUrl={loggedInUserIsZelClubUser ? logo?.small : pictureUrl} size={35} />
        <View style={styles.input}>
          <CustomInputViewWithTouch placeholder={t('zelClub.zelNow.inputPlaceholder')} onPress={() => setOpen(true)} />
        </View>
      </View>
      <CreateZelNowModal modalVisible={isOpen} closeModal={() => setOpen(false)} zelClubId={zelClubId} />
    </Card>
  );
}

const styles = StyleSheet.create({
  column: { gap: 7 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  input: { flex: 1 },
});
