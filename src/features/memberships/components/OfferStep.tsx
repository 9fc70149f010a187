/*
 * Lists offers that can join an application, beneath a header that shows what has been selected so
 * far. The offers and their load state come from the caller, so the same screen serves different
 * kinds of offers, told apart by type. Each card gets the application and the position in it, and
 * its button carries them to the next screen. Pulling down and retrying after a failure both run
 * the same load.
 */
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import type { SelectedMembershipOffer } from '#/core/navigation/routes';
import type { useLoad } from '#/core/useLoad';
import type { MembershipOfferDTO } from '../types';
import { ApplicationHeader } from './ApplicationHeader';
import { BecomeMemberStatusBar } from './BecomeMemberStatusBar';
import type { OfferCardType } from './MemberButton';
import { MembershipOffer } from './MembershipOfferCard';

interface Props {
  selectedMembershipOffers?: SelectedMembershipOffer[];
  /**
   * Counts as the first screen unless given, and is passed through to the cards' buttons.
   */
  popCount?: number;
  type: OfferCardType;
  offers: MembershipOfferDTO[];
  load: ReturnType<typeof useLoad>;
  title: string;
  info: string;
}

/** A step in which the student adds one more offer to the application. */
export function OfferStep({ selectedMembershipOffers, popCount = 1, type, offers, load, title, info }: Props) {
  const { bottom } = useSafeAreaInsets();
  // Loading shows in one of two places: the pull-down spinner if offers are already listed,
  // otherwise the status in the empty list. A finished load without offers leaves just the header.
  const isLoading = load.state === 'loading';
  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={false}>
      <BecomeMemberStatusBar step="APPLICATION" selectedMembershipOffers={selectedMembershipOffers} />
      <FlatList
        data={offers}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <MembershipOffer
            membershipOfferId={item.id}
            selectedMembershipOffers={selectedMembershipOffers}
            popCount={popCount}
            type={type}
          />
        )}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 15 }]}
        refreshControl={<RefreshControl refreshing={isLoading && offers.length > 0} onRefresh={load.load} />}
        ListHeaderComponent={
          <ApplicationHeader selectedMembershipOffers={selectedMembershipOffers} title={title} info={info} />
        }
        ListEmptyComponent={
          load.state === 'done' ? null : <LoadStatus failed={load.state === 'failed'} onRetry={load.load} />
        }
      />
    </ScreenContainer>
  );
}

/**
 * The content grows to fill the screen even when the list is short. The bottom inset is added
 * where the list is drawn, as the container's own padding is off: an inset of 34 gives 49.
 */
const styles = StyleSheet.create({ list: { flexGrow: 1, gap: 15, paddingHorizontal: 10 } });
