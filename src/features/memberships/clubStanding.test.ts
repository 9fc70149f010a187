import type { StoredClub } from '#/features/clubs/types';
import { t } from '#/i18n';
import { clubPageButtons, clubRowControl, getClubStatusText } from './clubStanding';
import type { MemberStanding } from './memberStatus';

const open: StoredClub = { active: true, hasMembershipOffers: true, visible: true };
const followed = { ...open, loggedInUserFollows: true };
const isPrivate = { ...open, membersExclusive: true };
const own = (club: StoredClub) => ({ ...club, loggedInUserIsZelClubUser: true });

test.each<[string, StoredClub, MemberStanding, string, string]>([
  ['a stranger', open, 'NOT_MEMBER', '', 'follow member'],
  ['a follower', followed, 'NOT_MEMBER', 'following', 'status member'],
  ['an applicant', open, 'PENDING_APPROVAL', 'membershipRequested', 'status follow'],
  ['who has yet to pay', open, 'PENDING_PAYMENT', '', 'follow member'],
  ['a member who follows', followed, 'MEMBER', 'followingAndMember', 'status member'],
  ['an owner who has applied', own(followed), 'PENDING_APPROVAL', 'followingAndMembershipRequestedAndOwner', 'status'],
  ['an owner', own(open), 'NOT_MEMBER', 'owner', 'status follow member'],
  ['a member of a private club', { ...isPrivate, loggedInUserFollows: true }, 'MEMBER', 'member', 'member'],
  ['an applicant who runs it', own(isPrivate), 'PENDING_APPROVAL', 'membershipRequestedAndOwner', 'status'],
  ['a club without offers', { ...followed, hasMembershipOffers: false }, 'NOT_MEMBER', 'following', 'status'],
  ['an unpublished club', own({ ...followed, visible: false }), 'NOT_MEMBER', 'owner', 'status member'],
])('on its page, %s', (_, club, status, text, shown) => {
  expect(getClubStatusText(club, status)).toBe(text);
  if (text) expect(t.dynamic(`general.actions.${text}`)).not.toBe('');
  const buttons = Object.entries(clubPageButtons(club, status)).flatMap(([name, isShown]) => (isShown ? name : []));
  expect(buttons.sort()).toEqual(shown.split(' ').sort());
});

test.each<[string, StoredClub, MemberStanding, string]>([
  ['a stranger', open, 'NOT_MEMBER', 'follow'],
  ['a follower', followed, 'NOT_MEMBER', 'member'],
  ['a stranger to a private club', isPrivate, 'NOT_MEMBER', 'member'],
  ['an owner who has applied', own(open), 'PENDING_APPROVAL', 'owner'],
  ['an applicant', followed, 'PENDING_APPROVAL', 'status'],
  ['who waits for another club', followed, 'PENDING_REQUIRED_MEMBERSHIP', 'follows'],
  ['who was removed', followed, 'DELETED', 'follows'],
  ['who was suspended', open, 'CANCELLED_BANNED', 'follow'],
  ['a member, once there are no offers', { ...followed, hasMembershipOffers: false }, 'MEMBER', 'member'],
  ['an inactive club', { ...followed, active: false }, 'MEMBER', 'follows'],
])('in a list, %s', (_, club, status, control) => {
  expect(clubRowControl(club, status)).toBe(control);
});
