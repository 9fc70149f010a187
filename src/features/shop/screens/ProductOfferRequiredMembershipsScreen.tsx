import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { isLost, useLoad } from '#/core/useLoad';
import { MembershipOffer } from '#/features/memberships/components/MembershipOfferCard';
import type { MembershipOfferDTO } from '#/features/memberships/types';
import { ZelProductActions } from '../actions';

const NONE: MembershipOfferDTO[] = [];

/** The memberships of which the buyer of an offer needs one. */
export function ProductOfferRequiredMembershipsScreen({ route }: ScreenProps<'ProductOfferRequiredMemberships'>) {
  const { bottom } = useSafeAreaInsets();
  const productOfferId = Number(route.params.productOfferId);
  const offers =
    useAppSelector(({ productOffer }) => productOffer.items[productOfferId]?.onlyForMembershipOffers) ?? NONE;
  const { state, load } = useLoad(
    String(productOfferId),
    (cb) => ZelProductActions.onGetProductOfferRequest({ productOfferId }, cb),
    offers.length > 0,
  );
  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={false}>
      <FlatList
        data={isLost(state) ? NONE : offers}
        keyExtractor={({ membershipOfferId }) => String(membershipOfferId)}
        renderItem={({ item }) => <MembershipOffer membershipOfferId={item.id} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.list, { paddingBottom: 15 + bottom }]}
        refreshControl={<RefreshControl refreshing={state === 'loading' && offers.length > 0} onRefresh={load} />}
        ListEmptyComponent={state === 'done' ? null : <LoadStatus state={state} onRetry={load} />}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 1, gap: 15, paddingTop: 15, paddingHorizontal: 10 } });
