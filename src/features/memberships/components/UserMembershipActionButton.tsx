import type { ButtonSize } from '#/components/buttons/buttonTypes';
import { useAppSelector } from '#/core/hooks';
import { useMemberSteps } from '../application/useMemberSteps';
import { statusRules } from '../memberStatus';
import { MemberButton } from './MemberButton';
import { MemberStatus } from './MemberStatus';

interface Props {
  zelMemberId: number;
  /** Says how it stands, whatever could be done. */
  onlyStatus?: boolean;
  size?: ButtonSize;
  /** Called once a press has led on: a sheet around it closes. */
  onPressSuccess?: () => void;
}

/** One of the signed-in student's memberships: how it stands, or what is still to do for it. */
export function UserMembershipActionButton({ zelMemberId, onlyStatus = false, size, onPressSuccess }: Props) {
  const member = useAppSelector(({ user }) => user.memberships.find((entry) => entry.zelMemberId === zelMemberId));
  const { becomeMember, complete, pay } = useMemberSteps(
    member?.membershipOffer?.zelClub ?? member?.zelClub ?? {},
    member?.membershipOfferId,
  );
  if (!member) return null;

  const status = member.zelMemberStatus;
  const { badge, step, stepOnRecord } = statusRules(status);
  if (onlyStatus || (!stepOnRecord && (badge || step))) return <MemberStatus status={status} size={size} />;
  const leadingOn = (go: () => void) => () => {
    go();
    onPressSuccess?.();
  };
  return (
    <MemberButton
      memberStatus={status}
      size={size}
      onBecomeMember={leadingOn(becomeMember)}
      onProvideMembershipFeedback={leadingOn(complete)}
      onPayMembership={leadingOn(pay)}
    />
  );
}
