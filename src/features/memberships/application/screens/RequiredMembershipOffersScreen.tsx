import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { useTranslation } from '#/i18n';
import { MembershipActions } from '../../actions';
import type { MembershipOfferDTO } from '../../types';
import { isMember } from '../application';
import { OfferStep } from '../components/OfferStep';

const NONE: MembershipOfferDTO[] = [];

/** The memberships of which an offer demands one, and then those of which it demands one more. */
export function RequiredMembershipOffersScreen({ route }: ScreenProps<'RequiredMembershipOffers'>) {
  const { t } = useTranslation();
  const { membershipOfferId, selectedMembershipOffers = [], popCount } = route.params;
  const load = useLoad(String(membershipOfferId), (cb) =>
    MembershipActions.onGetMembershipOfferRequest({ membershipOfferId }, cb),
  );
  const offers = useAppSelector((state) => {
    const { onlyForMembershipOffers: first = NONE, andOnlyForMembershipOffers: second = NONE } =
      state.membership.items[membershipOfferId] ?? {};
    const idsOf = (entries: { membershipOfferId: number }[]) => entries.map((entry) => entry.membershipOfferId);
    return isMember(state, idsOf(first), idsOf(selectedMembershipOffers)) ? second : first;
  });
  const clubName = useAppSelector(
    ({ membership, zelClub }) =>
      zelClub.items[membership.items[membershipOfferId]?.zelClub?.zelClubId ?? 0]?.zelClubName,
  );
  return (
    <OfferStep
      membershipOfferId={membershipOfferId}
      selectedMembershipOffers={selectedMembershipOffers}
      popCount={popCount}
      type="REQUIRED_OFFER"
      offers={offers}
      load={load}
      title={t('becomeMember.membershipRequirements')}
      info={t('zelClub.membershipRequires', { name: clubName ?? 'X' })}
    />
  );
}
