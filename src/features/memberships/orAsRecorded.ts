import type { ApiResponse } from '#/core/apiClient';
import { ask } from '#/core/ask';
import { getState } from '#/core/store';
import { UserActions } from '#/features/profile/actions';
import type { MemberRecord } from '#/features/profile/types';

/**
 * A change to the student's own memberships that failed may have been done all the same, or the service knows more by
 * now than the app. So they are loaded anew, and where `find` sees in them that it was done, they stand in for the lost
 * answer.
 */
export async function orAsRecorded<Answer>(
  change: Promise<ApiResponse<Answer>>,
  find: (memberships: MemberRecord[]) => Answer | undefined,
): Promise<ApiResponse<Answer>> {
  try {
    return await change;
  } catch (error) {
    await ask(UserActions.onGetCurrentMembershipsRequest, {}).catch(() => {});
    const data = find(getState().user.memberships);
    if (!data) throw error;
    return { status: 200, data };
  }
}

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
