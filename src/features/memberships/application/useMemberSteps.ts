import { useAppDispatch } from '#/core/hooks';
import { usePushOnce } from '#/core/navigation/usePushOnce';
import { useSend } from '#/core/useSend';
import { ZelClubActions } from '#/features/clubs/actions';
import { UserActions } from '#/features/profile/actions';

interface Club {
  zelClubId?: number;
  zelClubName?: string;
  currentStripeAccountId?: string;
}

/** The steps towards a membership that lead to a screen of their own, and go through no list of offers. */
export function useMemberSteps(club: Club, offerId: number | null | undefined) {
  const { zelClubId = 0, zelClubName: name, currentStripeAccountId: stripeAccountId } = club;
  // A record that names no offer leads to a screen that says so.
  const membershipOfferId = offerId ?? 0;
  const dispatch = useAppDispatch();
  const push = usePushOnce();
  const [reload, loading] = useSend(UserActions.onGetCurrentMembershipsRequest);

  /** What is paid next goes to this club. */
  const chooseSeller = () => dispatch(ZelClubActions.onSetCurrentStripeAccountIdSuccess({ stripeAccountId }));
  const complete = () => {
    chooseSeller();
    push('EnterMemberParameter', {
      type: 'MEMBER_PARAMETERS_FEEDBACK',
      zelClubId,
      selectedMembershipOffers: [{ membershipOfferId }],
    });
  };

  return {
    loading,
    becomeMember: () => push('MembershipOffers', { name, zelClubId }),
    complete,
    /** The form shows what was answered before, and what the club asks for now. */
    reloadAndComplete: () => reload({}, { onDone: complete }),
    pay: () => {
      chooseSeller();
      push('PayMembership', { membershipOfferId });
    },
  };
}
