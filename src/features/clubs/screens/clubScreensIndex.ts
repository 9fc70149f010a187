// Every screen of clubs and memberships, for callers outside src/: inside each is loaded when it is opened.

export { BecomeMemberSuccessScreen } from '#/features/memberships/application/screens/BecomeMemberSuccessScreen';
export { EnterLadokInformationScreen } from '#/features/memberships/application/screens/EnterLadokInformationScreen';
export { EnterMemberParameterScreen } from '#/features/memberships/application/screens/EnterMemberParameterScreen';
export { PayMembershipScreen } from '#/features/memberships/application/screens/PayMembershipScreen';
export { RequiredMembershipOffersScreen } from '#/features/memberships/application/screens/RequiredMembershipOffersScreen';
export { SelectRelatedClubScreen } from '#/features/memberships/application/screens/SelectRelatedClubScreen';
export { SelectRelatedMembershipOfferScreen } from '#/features/memberships/application/screens/SelectRelatedMembershipOfferScreen';
export { MembershipOffersScreen } from '#/features/memberships/screens/MembershipOffersScreen';
export { MembershipStatusChangeScreen } from '#/features/memberships/screens/MembershipStatusChangeScreen';
export { FollowersScreen } from './FollowersScreen';
export { JoinZelClubScreen } from './JoinZelClubScreen';
export { MemberRequestsScreen } from './MemberRequestsScreen';
export { MembersScreen } from './MembersScreen';
export { MultipleZelClubsScreen } from './MultipleZelClubsScreen';
export { UpdateClubRoleScreen } from './UpdateClubRoleScreen';
export { ZelClubScreen } from './ZelClubScreen';
export { ZelClubTabScreen } from './ZelClubTabScreen';
export { ZelOwnersScreen } from './ZelOwnersScreen';
