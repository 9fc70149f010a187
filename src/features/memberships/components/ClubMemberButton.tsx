import type { ButtonSize } from '#/components/buttons/buttonTypes';
import { useMemberSteps } from '../application/useMemberSteps';
import { useClubStanding } from '../useClubStanding';
import { MemberButton } from './MemberButton';

/** The next step towards a membership in a club, whichever of its offers it is through. */
export function ClubMemberButton({ zelClubId, size }: { zelClubId: number; size?: ButtonSize }) {
  const { club, zelMemberStatus, membershipOfferId } = useClubStanding(zelClubId);
  const { becomeMember, reloadAndComplete, pay, loading } = useMemberSteps({ ...club, zelClubId }, membershipOfferId);
  return (
    <MemberButton
      showRenew
      memberStatus={zelMemberStatus}
      size={size}
      loading={loading}
      onBecomeMember={becomeMember}
      onProvideMembershipFeedback={reloadAndComplete}
      onPayMembership={pay}
    />
  );
}
