import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButtonBar } from '#/components/buttons/ActionButtonBar';
import { BOTTOM_BAR_SPACE } from '#/components/containers/BottomBar';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackKey } from '#/core/navigation/useBackKey';
import { useTranslation } from '#/i18n';
import { MembershipInfoSlideUp } from '../../components/MembershipInfoSlideUp';
import { BecomeMemberStatusBar } from '../components/BecomeMemberStatusBar';
import { MembershipOfferOrderCard } from '../components/MembershipOfferOrderCard';
import { successOf } from '../successOf';
import { useMemberSteps } from '../useMemberSteps';

/** Where the application stands, now that it was sent. Every way out closes the whole of it. */
export function BecomeMemberSuccessScreen({ route, navigation }: ScreenProps<'BecomeMemberSuccess'>) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { memberIds, popCount } = route.params;
  const memberships = useAppSelector(({ user }) => user.memberships);
  const members = memberships.filter(({ zelMemberId }) => memberIds.includes(zelMemberId));
  const { step, toApprove, toPay } = successOf(members);
  const { pay } = useMemberSteps(toPay?.membershipOffer?.zelClub ?? {}, toPay?.membershipOfferId);
  const details = useRef<SlideUpHandle>(null);
  const [shownId, setShownId] = useState(0);

  const close = () => navigation.pop(popCount || 1);
  useBackKey(close);

  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={false}>
      <BecomeMemberStatusBar
        step={step}
        selectedMembershipOffers={members.flatMap(({ membershipOffer }) => membershipOffer ?? [])}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.scroller}
        contentContainerStyle={[styles.page, { paddingBottom: BOTTOM_BAR_SPACE + bottom }]}
      >
        <CustomText accessibilityRole="header" bold size="huge">
          {t('becomeMember.yourMembershipApplication')}
        </CustomText>
        <MembershipOfferOrderCard
          type="VERIFICATION"
          zelMemberIds={memberIds}
          onPressMembership={(id) => {
            setShownId(id);
            details.current?.show();
          }}
        />
      </ScrollView>
      <ActionButtonBar
        textAbove={toApprove ? t('becomeMember.yourApplicationRequiresApproval', { count: toApprove }) : undefined}
        buttonText={
          toPay ? t('general.actions.pay') : t(toApprove ? 'becomeMember.closeApplication' : 'general.actions.close')
        }
        onPress={toPay ? pay : close}
      />
      <MembershipInfoSlideUp slideUpRef={details} zelMemberId={shownId} />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  scroller: { alignSelf: 'stretch' },
  page: { gap: 10, padding: 10 },
});
