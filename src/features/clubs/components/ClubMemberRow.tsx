import type { ZelMemberDTO } from '#/features/memberships/types';
import { BuddyListItem } from '#/features/profile/components/BuddyListItem';
import { BuddyRow } from '#/features/profile/components/BuddyRow';
import { personOf } from '../personOf';

interface Props {
  member: ZelMemberDTO;
  onGetVerified: () => void;
}

/** A member of a club, with what one can do about being buddies. */
export function ClubMemberRow({ member, onGetVerified }: Props) {
  const person = personOf(member);
  return person.id ? (
    <BuddyListItem vertical id={person.id} pictureSize={55} onGetVerified={onGetVerified} />
  ) : (
    <BuddyRow item={person} disableNavigation pictureSize={55} />
  );
}
