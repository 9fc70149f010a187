/*
 * Decides whether something is reserved for members and, if so, lists the clubs whose membership
 * opens it. isGated makes the decision; the gate then draws one row per club, and choosing a row
 * leads to the memberships required there. While the list is empty, it shows the load state until
 * loading is done, and afterwards only the information card.
 */
import { FlatList, StyleSheet } from 'react-native';
import { InformationCard } from '#/components/cards/InformationCard';
import { LoadStatus } from '#/components/status/LoadStatus';
import { useAppNavigation } from '#/core/navigation/routes';
import type { LoadState } from '#/core/useLoad';
import type { ZelClubDTO } from '#/features/clubs/types';
import { RelatedClubItem } from '#/features/memberships/application/components/RelatedClubItem';
import type { MembershipOfferDTO } from '#/features/memberships/types';
import { useTranslation } from '#/i18n';
import { openRequiredMemberships } from '../requiredMemberships';

interface Gated {
  /**
   * Gates only when exactly true; left out, the item is open to everyone.
   */
  hasOnlyForMembershipOffers?: boolean;
  /**
   * Left out, it counts as not having the membership, so a restricted item stays gated.
   */
  loggedInUserHasRequiredMembership?: boolean;
  onlyForZelClubs?: ZelClubDTO[];
  onlyForMembershipOffers?: MembershipOfferDTO[];
}

/** Those who run the shop see all of it. */
export const isGated = (sold: Gated, isEditor = false) =>
  sold.hasOnlyForMembershipOffers === true && !sold.loggedInUserHasRequiredMembership && !isEditor;

interface Props {
  sold: Gated;
  state: LoadState;
  onRetry: () => void;
}

/**
 * One array for all renders: a new `[]` each time would look like changed data to FlatList.
 */
const NONE: ZelClubDTO[] = [];

/** In place of what only members may buy: the clubs of which one can be a member. */
export function MembersOnlyGate({ sold, state, onRetry }: Props) {
  const { t } = useTranslation();
  const { push } = useAppNavigation();
  return (
    <FlatList
      data={sold.onlyForZelClubs ?? NONE}
      keyExtractor={({ zelClubId }) => String(zelClubId)}
      renderItem={({ item: club }) => {
        const { zelClubId = 0, zelClubName: name } = club;
        const select = () => openRequiredMemberships(push, sold, { zelClubId, name }, 'PRODUCT_GROUP');
        return <RelatedClubItem zelClubId={zelClubId} club={club} onSelectClub={select} />;
      }}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
      ListHeaderComponent={<InformationCard text={t('zelProduct.selectRelatedClubInfo')} />}
      ListEmptyComponent={state === 'done' ? null : <LoadStatus state={state} onRetry={onRetry} />}
    />
  );
}

const styles = StyleSheet.create({ list: { gap: 10, padding: 10 } });
