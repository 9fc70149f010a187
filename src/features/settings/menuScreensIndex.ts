// The screens that the menu leads to.
export { UserCompaniesScreen } from '#/features/education/screens/UserCompaniesScreen';
export { MembershipCardScreen } from '#/features/memberships/screens/MembershipCardScreen';
export { UserMembershipsScreen } from '#/features/memberships/screens/UserMembershipsScreen';
export { PaidOrdersScreen } from '#/features/shop/orders/screens/PaidOrdersScreen';
export { UserTicketsScreen } from '#/features/shop/owned/screens/UserTicketsScreen';
export { HandleSubscriptionScreen } from '#/features/wallet/screens/HandleSubscriptionScreen';
export { UserBankCardsScreen } from '#/features/wallet/screens/UserBankCardsScreen';
export { UserSubscriptionsScreen } from '#/features/wallet/screens/UserSubscriptionsScreen';
export { UserWalletScreen } from '#/features/wallet/screens/UserWalletScreen';
export { ZelMenuScreen } from './screens/ZelMenuScreen';
