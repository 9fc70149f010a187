import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { SelectedMembershipOffer } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { getMembershipOffersSettings } from '../application';

export type ApplicationPhase = 'APPLICATION' | 'VERIFICATION' | 'PAYMENT' | 'MEMBER';

interface Props {
  step: ApplicationPhase;
  selectedMembershipOffers?: SelectedMembershipOffer[];
}

/** Which phases an application passes on its way to a membership, and which it is in. */
export function BecomeMemberStatusBar({ step, selectedMembershipOffers }: Props) {
  const { t } = useTranslation();
  const { hasPayment, hasApproval } = useAppSelector((state) => {
    const settings = getMembershipOffersSettings({ state, membershipOffers: selectedMembershipOffers });
    return {
      hasPayment: settings.some(({ membershipIsFree }) => membershipIsFree === false),
      hasApproval: settings.some(({ memberSetting }) => memberSetting === 'MEMBER_APPROVAL'),
    };
  }, shallowEqual);

  if (step === 'MEMBER') {
    return (
      <View style={styles.bar}>
        <View style={[styles.phase, { backgroundColor: color.green }]}>
          <MaterialIcons name="check" size={18} color={color.white} />
          <CustomText bold size="medium" color={color.white}>
            {t('becomeMember.member')}
          </CustomText>
        </View>
      </View>
    );
  }
  const phases = [
    { name: 'APPLICATION', text: t('becomeMember.memberApplication'), isPassed: true },
    { name: 'VERIFICATION', text: t('becomeMember.memberVerification'), isPassed: hasApproval },
    { name: 'PAYMENT', text: t('becomeMember.memberPayment'), isPassed: hasPayment },
  ];
  return (
    <View style={styles.bar}>
      {phases.map(({ name, text, isPassed }) => {
        const isNow = name === step;
        if (!isPassed && !isNow) return null;
        return (
          <View
            key={name}
            aria-current={isNow ? 'step' : undefined}
            style={[styles.phase, { backgroundColor: isNow ? color.azureBlue : color.slateLight }]}
          >
            <CustomText bold size="medium" numberOfLines={1} color={isNow ? color.white : color.grayWhite}>
              {text}
            </CustomText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    paddingHorizontal: 10,
    paddingVertical: 8,
    backgroundColor: color.white,
    borderBottomWidth: 1.5,
    borderBottomColor: color.slateLight,
  },
  phase: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    height: 28,
    borderRadius: 14,
    paddingHorizontal: 8,
  },
});
