import { type SelectedMembershipOffer, useAppNavigation } from '#/core/navigation/routes';
import { useLeadOn, useLeave } from '#/core/navigation/useLeave';
import { usePushOnce } from '#/core/navigation/usePushOnce';
import { ask } from '#/core/requests/ask';
import { isRefused } from '#/core/requests/RequestError';
import { tellFailure } from '#/core/requests/tellFailure';
import { dispatch, getState } from '#/core/store';
import { useSteps } from '#/core/useSteps';
import { ZelClubActions } from '#/features/clubs/actions';
import type { MembershipApplication } from '#/features/clubs/types';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { recordsOfApplication } from '../asRecorded';
import type { ZelMemberDTO } from '../types';
import { type BecomeMemberStep, getNextBecomeMemberStep, toApplication } from './application';

const SCREENS = {
  REQUIRED_OFFERS: 'RequiredMembershipOffers',
  ASSOCIATED_OFFERS: 'SelectRelatedClub',
  LADOK_VERIFICATION: 'EnterLadokInformation',
} as const;

/** What another phone has applied for meanwhile is not applied for again. */
const isOpen = ({ membershipOffer }: MembershipApplication) =>
  !recordsOfApplication(getState().user.memberships, [membershipOffer.membershipOfferId]);

/** An offer has closed, or the student has come into its club in another way: now the offers say so themselves. */
function explain(error: unknown, applications: MembershipApplication[]) {
  if (!isRefused(error)) return tellFailure(error);
  const { items } = getState().membership;
  for (const { membershipOffer } of applications) {
    const { zelClubId = 0 } = items[membershipOffer.membershipOfferId]?.zelClub ?? {};
    dispatch(ZelClubActions.onGetClubMembershipOffersRequest({ zelClubId }));
  }
  showAlert(t('becomeMember.offersHaveChanged'));
}

const isApplying = () => getState().membership.isApplying;

/**
 * Leads an application on from the screen that this stands on, which is its `popCount`th. `isChanged` where leaving it
 * would lose what was filled in.
 */
export function useApplication(popCount = 1, isChanged = false) {
  const navigation = useAppNavigation();
  const push = usePushOnce();
  const leadOn = useLeadOn();

  const showSuccess = (members: ZelMemberDTO[] = []) =>
    leadOn(
      () =>
        navigation.push('BecomeMemberSuccess', {
          memberIds: members.map(({ zelMemberId }) => zelMemberId),
          popCount: popCount + 1,
        }),
      t('becomeMember.memberApplicationComplete', { count: members.length }),
    );
  const [submit, sending] = useSteps(
    async (applications: MembershipApplication[], onDone: (members?: ZelMemberDTO[]) => void = showSuccess) => {
      if (isApplying()) return;
      // The card that sends it may be gone by then: who is a member now is not offered that any more.
      const open = applications.filter(isOpen);
      await ask(ZelClubActions.onBecomeClubMembersRequest, open.length > 0 ? open : applications).then(
        onDone,
        (error) => explain(error, applications),
      );
    },
  );
  useLeave({ isBusy: sending, isChanged });

  const open = ({ action, membershipOfferId }: BecomeMemberStep, application: SelectedMembershipOffer[]) => {
    if (isApplying()) return;
    const onward = { selectedMembershipOffers: application, popCount: popCount + 1 };
    if (action === 'REQUEST') submit(application.map((offer) => toApplication(offer)));
    else if (action === 'MEMBER_PARAMETERS') push('EnterMemberParameter', onward);
    else push(SCREENS[action], { ...onward, membershipOfferId });
  };

  return {
    sending,
    submit,
    showSuccess,
    open,
    /** Whatever the rules of the road say comes next. */
    advance: (application: SelectedMembershipOffer[]) =>
      open(getNextBecomeMemberStep(getState(), application), application),
  };
}
