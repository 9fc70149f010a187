// For callers outside src/: it pulls features into the kit.

export { EventListActionButton } from '#/features/events/components/EventListActionButton';
export { CheckStatus, EventActionButton } from '#/features/events/spare/EventActionButton';
export { ClubListActionButton } from '#/features/memberships/components/ClubListActionButton';
export { ClubScreenActionButton } from '#/features/memberships/components/ClubScreenActionButton';
export { MemberButton } from '#/features/memberships/components/MemberButton';
export { MembershipOfferActionButton } from '#/features/memberships/components/MembershipOfferActionButton';
export { UserMembershipActionButton } from '#/features/memberships/components/UserMembershipActionButton';
export { BUTTON_SIZE } from './buttonTypes';
export { CustomButton } from './CustomButton';
export { FilterButton } from './FilterButton';
export { SubmitButtonBar } from './SubmitButtonBar';
