import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButtonBar } from '#/components/buttons/ActionButtonBar';
import { BOTTOM_BAR_SPACE } from '#/components/containers/BottomBar';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { ZelClubActions } from '#/features/clubs/actions';
import { useTranslation } from '#/i18n';
import { MembershipActions } from '../../actions';
import { ApplicationOfferCover } from '../components/ApplicationOfferCover';
import { PaymentOptionItem } from '../components/PaymentOptionItem';
import { isHeld, openPayment } from '../memberPayment';
import { useMemberPayment } from '../useMemberPayment';

/** Pays a membership that waits for it, in one of the ways that the club offers. */
export function PayMembershipScreen({ route }: ScreenProps<'PayMembership'>) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const { membershipOfferId } = route.params;
  const { state, load } = useLoad(String(membershipOfferId), (cb) =>
    MembershipActions.onGetMembershipOfferRequest({ membershipOfferId }, (error, offer) => {
      const stripeAccountId = offer?.zelClub?.currentStripeAccountId;
      if (offer) dispatch(ZelClubActions.onSetCurrentStripeAccountIdSuccess({ stripeAccountId }));
      cb(error);
    }),
  );
  const options = useAppSelector(({ membership }) => membership.items[membershipOfferId]?.paymentOptions);
  const hasBegun = useAppSelector((store) => Boolean(openPayment(store, membershipOfferId)));
  const isMember = useAppSelector((store) => isHeld(store, membershipOfferId));
  const [wasMember] = useState(isMember);
  const [selectedId, setSelectedId] = useState<number>();
  const selected = options?.find(({ paymentOptionId }) => paymentOptionId === selectedId);
  const { pay, isBusy } = useMemberPayment(membershipOfferId, () => setSelectedId(undefined));

  // An earlier payment may have ended meanwhile, or be found to have done so while the page is open.
  const isFocused = useIsFocused();
  const hasBecomeMember = isMember && !wasMember;
  const followEarlier = useEffectEvent((hasEnded: boolean) => {
    if (hasEnded || hasBegun) void pay();
  });
  useEffect(() => {
    if (isFocused) followEarlier(hasBecomeMember);
  }, [isFocused, hasBecomeMember]);

  if (state !== 'done' && !(state === 'failed' && options)) {
    return (
      <ScreenContainer>
        <LoadStatus state={state} onRetry={load} />
      </ScreenContainer>
    );
  }
  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={false}>
      <FlatList
        data={options}
        extraData={selectedId}
        keyExtractor={({ paymentOptionId }) => String(paymentOptionId)}
        renderItem={({ item }) => (
          <PaymentOptionItem option={item} selectedId={selectedId} setSelectedId={setSelectedId} />
        )}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.list, { paddingBottom: BOTTOM_BAR_SPACE + bottom }]}
        ListHeaderComponent={<ApplicationOfferCover membershipOfferId={membershipOfferId} />}
      />
      <ActionButtonBar
        buttonText={t('general.actions.pay')}
        disabled={!selected && !hasBegun}
        loading={isBusy}
        onPress={() => pay(selected)}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ list: { gap: 15, padding: 10 } });
