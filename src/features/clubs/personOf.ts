import type { ZelMemberDTO } from '#/features/memberships/types';
import type { StudentSmallDTO } from '#/features/profile/types';
import { settings } from '#/platform/settings';

/** Who a member is. Somebody whom the club has signed up itself has no account: only a name, and no id. */
export function personOf({ hasApp, student, firstName = '', lastName = '' }: ZelMemberDTO): StudentSmallDTO {
  if (hasApp && student) return student;
  return {
    id: 0,
    studentId: 0,
    fullName: `${firstName} ${lastName}`.trim(),
    pictureUrl: `${settings.assetHost}/resources/profileAvatar.png`,
  };
}
