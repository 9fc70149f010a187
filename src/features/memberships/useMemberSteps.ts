import { useAppDispatch } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useSend } from '#/core/useSend';
import { ZelClubActions } from '#/features/clubs/actions';
import { UserActions } from '#/features/profile/actions';

interface Club {
  zelClubId?: number;
  zelClubName?: string;
  currentStripeAccountId?: string;
}

/** The steps towards a membership that lead to a screen of their own, and go through no list of offers. */
export function useMemberSteps(club: Club, membershipOfferId: number | null | undefined) {
  const { zelClubId, zelClubName: name, currentStripeAccountId: stripeAccountId } = club;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [reload, loading] = useSend(UserActions.onGetCurrentMembershipsRequest);

  /** What is paid next goes to this club. */
  const chooseSeller = () => dispatch(ZelClubActions.onSetCurrentStripeAccountIdSuccess({ stripeAccountId }));
  const complete = () => {
    chooseSeller();
    navigation.push('EnterMemberParameter', {
      type: 'MEMBER_PARAMETERS_FEEDBACK',
      zelClubId,
      selectedMembershipOffers: [{ membershipOfferId }],
    });
  };

  return {
    loading,
    becomeMember: () => navigation.push('MembershipOffers', { name, zelClubId }),
    complete,
    /** The form shows what was answered before, and what the club asks for now. */
    reloadAndComplete: () => reload({}, { onDone: complete }),
    pay: () => {
      chooseSeller();
      navigation.push('PayMembership', { membershipOfferId });
    },
  };
}
