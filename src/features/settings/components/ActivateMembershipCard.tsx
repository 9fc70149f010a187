/*
 * Offers to link an existing membership: the button opens LinkMembershipModal, and the modal
 * closes itself through closeModal. With centred the text is centred and the button takes its
 * default look instead of blue.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { CustomText } from '#/components/text/CustomText';
import { LinkMembershipModal } from '#/features/memberships/components/LinkMembershipModal';
import { useTranslation } from '#/i18n';

/** For who became a member outside the app. */
export function ActivateMembershipCard({ centred = false }: { centred?: boolean }) {
  const { t } = useTranslation();
  // The modal stays mounted and this flag only sets its visibility, so what it keeps in its own
  // state is not dropped by closing.
  const [isLinking, setLinking] = useState(false);
  return (
    <CardWithHeader text={t('userMemberships.activateMembership')}>
      <CustomText textAlign={centred ? 'center' : undefined}>
        {t('userMemberships.linkExistingMembershipTitle')}
      </CustomText>
      <CustomButton
        type={centred ? 'default' : 'blue'}
        text={t('userMemberships.linkExistingMembership')}
        onPress={() => setLinking(true)}
        style={styles.button}
      />
      <LinkMembershipModal modalVisible={isLinking} closeModal={() => setLinking(false)} />
    </CardWithHeader>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'center', marginTop: 10 } });
