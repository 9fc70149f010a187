import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { ZelClubActions } from '#/features/clubs/actions';
import { useTranslation } from '#/i18n';
import { OfferStep } from '../components/OfferStep';

/** The memberships of an associated club that go with the chosen offer. */
export function SelectRelatedMembershipOfferScreen({ route }: ScreenProps<'SelectRelatedMembershipOffer'>) {
  const { t } = useTranslation();
  const { zelClubId, membershipOfferId, selectedMembershipOffers, popCount } = route.params;
  const load = useLoad(String(zelClubId), (cb) => ZelClubActions.onGetClubMembershipOffersRequest({ zelClubId }, cb));
  const associated = useAppSelector(
    ({ membership }) => membership.items[membershipOfferId]?.onlyForAssociatedMembershipOffers,
  );
  return (
    <OfferStep
      membershipOfferId={membershipOfferId}
      selectedMembershipOffers={selectedMembershipOffers}
      popCount={popCount}
      type="ASSOCIATED_OFFER"
      offers={associated?.filter(({ zelClub }) => zelClub?.zelClubId === zelClubId) ?? []}
      load={load}
      title={t('becomeMember.relatedMembershipOffers')}
      info={t('zelClub.selectRelatedMembershipInfo')}
    />
  );
}
