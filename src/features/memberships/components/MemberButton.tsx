import { StyleSheet } from 'react-native';
import type { ButtonSize } from '#/components/buttons/buttonTypes';
import { CustomButton } from '#/components/buttons/CustomButton';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { type MemberStanding, statusRules } from '../memberStatus';

/** Where an offer's card stands: on its own, or in the application for another one that demands it. */
export type OfferCardType = 'DEFAULT' | 'REQUIRED_OFFER' | 'ASSOCIATED_OFFER';

interface Props {
  memberStatus?: MemberStanding;
  onBecomeMember: () => void;
  onProvideMembershipFeedback: () => void;
  onPayMembership: () => void;
  loading?: boolean;
  size?: ButtonSize;
  /** An expired membership is renewed, where it is this one. */
  showRenew?: boolean;
  type?: OfferCardType;
}

/** The one thing that a student can do next about a membership; nothing where it is up to others. */
export function MemberButton({
  memberStatus,
  onBecomeMember,
  onProvideMembershipFeedback,
  onPayMembership,
  loading,
  size,
  showRenew = false,
  type = 'DEFAULT',
}: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const button = (text: string, onPress: () => void) => (
    <CustomButton type="blue" size={size} text={text} loading={loading} onPress={onPress} style={styles.centred} />
  );

  switch (statusRules(memberStatus).step) {
    case 'become':
      if (showRenew && memberStatus === 'CANCELLED_EXPIRED') {
        return button(t('general.actions.renewMembership'), onBecomeMember);
      }
      return button(
        t(type === 'DEFAULT' ? 'general.actions.becomeMember' : 'general.actions.addMembershipToApplication'),
        onBecomeMember,
      );
    case 'complete':
      return button(t('general.actions.provideMembershipFeedback'), onProvideMembershipFeedback);
    case 'pay':
      return button(t('general.actions.payMembership'), onPayMembership);
    case 'show':
      return (
        <CustomButton
          text={t('general.actions.showMembership')}
          loading={loading}
          onPress={() => navigation.push('UserMemberships', {})}
          style={styles.centred}
        />
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({ centred: { alignSelf: 'center' } });
