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

/** Invites to write something about the event. */
export function EventPostInput({ zelEventId }: { zelEventId: number }) {
  const { t } = useTranslation();
  const { pictureUrl } = useAppSelector(currentUserSelector);
  const [isOpen, setOpen] = useState(false);
  return (
    <Card contentStyle={styles.column}>
      <CustomText bold size="large" color={TAB_COLORS.zelNow}>
        zelNow
      </CustomText>
      <View style={styles.row}>
        <Avatar pictureUrl={pictureUrl} size={35} />
        <View style={styles.input}>
          <CustomInputViewWithTouch placeholder={t('zelEvent.zelNow.inputPlaceholder')} onPress={() => setOpen(true)} />
        </View>
      </View>
      <CreateZelNowModal modalVisible={isOpen} closeModal={() => setOpen(false)} zelEventId={zelEventId} />
    </Card>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  input: { flex: 1 },
});
