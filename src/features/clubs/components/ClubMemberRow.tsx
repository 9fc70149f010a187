import { BuddyListItem, type StudentLook } from '#/features/profile/components/BuddyListItem';
import { BuddyRow } from '#/features/profile/components/BuddyRow';
import type { ZelMemberDTO } from '#/features/profile/types';
import { settings } from '#/platform/settings';

interface Props extends Pick<StudentLook, 'renderActionButton' | 'onGetVerified'> {
  member: ZelMemberDTO;
}

/** A member of a club, or an applicant. Somebody whom the club has signed up itself has no page to open. */
export function ClubMemberRow({ member, ...look }: Props) {
  const { student, hasApp, firstName = '', lastName = '' } = member;
  if (hasApp && student) return <BuddyListItem vertical id={student.id} pictureSize={55} {...look} />;
  const item = {
    id: 0,
    studentId: 0,
    fullName: `${firstName} ${lastName}`.trim(),
    pictureUrl: `${settings.assetHost}/resources/profileAvatar.png`,
  };
  return <BuddyRow item={item} disableNavigation pictureSize={55} {...look} />;
}
