import { ask } from '#/core/requests/ask';
import { getState } from '#/core/store';
import { UserActions } from '#/features/profile/actions';
import type { MemberRecord } from './types';

/**
 * Looks in the student's memberships for what became of a change to them. They are loaded anew for the pages too: the
 * service knows more by now than the app.
 */
export const asRecorded =
  <Answer>(find: (memberships: MemberRecord[]) => Answer | undefined) =>
  async () => {
    await ask(UserActions.onGetCurrentMembershipsRequest, {});
    return find(getState().user.memberships);
  };

/** A request that waits for its student was not sent again yet. */
const isSent = ({ zelMemberStatus: status }: MemberRecord) =>
  status === 'MEMBER' || (status.startsWith('PENDING_') && status !== 'PENDING_USER_FEEDBACK');

/** What has become of an application, if all of it has arrived. */
export function recordsOfApplication(memberships: MemberRecord[], offerIds: number[]) {
  const records = offerIds.flatMap(
    (id) => memberships.find((member) => member.membershipOfferId === id && isSent(member)) ?? [],
  );
  return records.length === offerIds.length ? records : undefined;
}
