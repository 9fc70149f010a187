// Every screen of clubs and memberships, for callers outside src/: inside each is loaded when it is opened.

export { BecomeMemberSuccessScreen } from '#/features/memberships/screens/BecomeMemberSuccessScreen';
export { EnterLadokInformationScreen } from '#/features/memberships/screens/EnterLadokInformationScreen';
export { EnterMemberParameterScreen } from '#/features/memberships/screens/EnterMemberParameterScreen';
export { MembershipOffersScreen } from '#/features/memberships/screens/MembershipOffersScreen';
export { MembershipStatusChangeScreen } from '#/features/memberships/screens/MembershipStatusChangeScreen';
export { PayMembershipScreen } from '#/features/memberships/screens/PayMembershipScreen';
export { RequiredMembershipOffersScreen } from '#/features/memberships/screens/RequiredMembershipOffersScreen';
export { SelectRelatedClubScreen } from '#/features/memberships/screens/SelectRelatedClubScreen';
export { SelectRelatedMembershipOfferScreen } from '#/features/memberships/screens/SelectRelatedMembershipOfferScreen';
export { FollowersScreen } from './FollowersScreen';
export { JoinZelClubScreen } from './JoinZelClubScreen';
export { MemberRequestsScreen } from './MemberRequestsScreen';
export { MembersScreen } from './MembersScreen';
export { MultipleZelClubsScreen } from './MultipleZelClubsScreen';
export { UpdateClubRoleScreen } from './UpdateClubRoleScreen';
export { ZelClubScreen } from './ZelClubScreen';
export { ZelClubTabScreen } from './ZelClubTabScreen';
export { ZelOwnersScreen } from './ZelOwnersScreen';
