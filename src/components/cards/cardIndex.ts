export { CustomTextLight } from '#/components/text/CustomTextLight';
export { BecomeMemberStatusBar } from '#/features/memberships/components/BecomeMemberStatusBar';
export { MembershipOffer } from '#/features/memberships/components/MembershipOfferCard';
export { MembershipOfferOrderCard } from '#/features/memberships/components/MembershipOfferOrderCard';
export { UserMembership } from '#/features/memberships/components/UserMembership';
export { CheckoutStepCounter } from './CheckoutStepCounter';
export { CustomStripe } from './CustomStripe';
export { InformationCard } from './InformationCard';
