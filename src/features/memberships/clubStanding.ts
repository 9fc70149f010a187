import type { StoredClub } from '#/features/clubs/types';
import { type MemberStanding, statusRules } from './memberStatus';

const capitalised = (word: string) => word[0].toUpperCase() + word.slice(1);

/**
 * Puts the name of the text together that says how a student stands to a club: "followingAndMemberAndOwner". Empty for
 * somebody who is nothing to it.
 */
export function getClubStatusText(club: StoredClub, status: MemberStanding) {
  const [first = '', ...others] = [
    !club.membersExclusive && club.loggedInUserFollows && club.visible && 'following',
    status === 'MEMBER' && 'member',
    statusRules(status).isRequested && 'membershipRequested',
    club.loggedInUserIsZelClubUser && 'owner',
  ].filter((word) => typeof word === 'string');
  return [first, ...others.map(capitalised)].join('And');
}

/** What the club's own page offers beside that text. */
export function clubPageButtons(club: StoredClub, status: MemberStanding) {
  const isOpen = Boolean(club.active && club.hasMembershipOffers) && !statusRules(status).isRequested;
  const follows = Boolean(club.loggedInUserFollows);
  return {
    member: isOpen,
    follow: Boolean(club.visible && !club.membersExclusive && !follows),
    /** Beside a way in, the text would only say the obvious. */
    status: !isOpen || Boolean(club.loggedInUserIsZelClubUser) || (follows && !club.membersExclusive),
  };
}

const WAITING: MemberStanding[] = ['PENDING_APPROVAL', 'PENDING_APPROVAL_USER_FEEDBACK'];
/** Who was turned away or removed may come back, but is not asked to in passing. */
const NOT_ASKED_AGAIN: MemberStanding[] = ['CANCELLED_REQUEST_BY_ZEL_CLUB', 'DELETED'];

/** The one thing that a club's row in a list has room for. */
export function clubRowControl(club: StoredClub, status: MemberStanding, hasJustFollowed = false) {
  if (club.loggedInUserIsZelClubUser) return 'owner';
  if (WAITING.includes(status)) return 'status';
  const { step } = statusRules(status);
  const hasStep = step === 'become' ? club.hasMembershipOffers && !NOT_ASKED_AGAIN.includes(status) : step;
  const isClose = club.loggedInUserFollows || club.membersExclusive;
  if (club.active && hasStep && isClose && !hasJustFollowed) return 'member';
  return club.loggedInUserFollows ? 'follows' : 'follow';
}
