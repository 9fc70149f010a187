/*
 * Decides from the screen in front of a tab whether the bottom bar is shown. Screens hide the bar
 * only by being listed, so a new one that needs the full height must be added here. The bar asks
 * this both when it draws and when a tab is pressed.
 */
import { getFocusedRouteNameFromRoute, type Route } from '@react-navigation/native';
import type { RouteName } from '#/core/navigation/routes';

/** Detail screens that need the whole height. */
const TAB_BAR_HIDDEN_ROUTES: readonly RouteName[] = [
  'UpdateAppScreen',
  'JoinZelClub',
  'TicketsSlider',
  'Image',
  'PostScreen',
  'Comment',
  'ZelFactorImage',
  'QRCodeScanner',
  'ShowTicket',
  'ShowOrderItem',
  'ReserveOrder',
  'RelatedProducts',
  'PayOrder',
  'EnterDynamicInfo',
  'OrderSuccessMinimal',
  'OrderSuccess',
  'AddProductToOrder',
  'AddTicketToOrder',
  'ElectionVote',
  'BeginElectionVote',
  'ElectionVoteSuccess',
  'ElectionVoteTicket',
  'EditProductOffer',
  'EditProductGroup',
  'EditProductOfferTicket',
  'CreateProductOfferTicket',
  'ZelDeal',
  'UpdateClubRole',
  'ShoppingCart',
  'MembershipCard',
  'UpdateCourses',
  'EntityUserProducts',
  'ShareUserProduct',
  'BundlerCheckout',
  'ProductOfferRequiredMemberships',
  'EnterMemberParameter',
  'EnterLadokInformation',
  'BecomeMemberSuccess',
  'PayMembership',
  'SelectRelatedClub',
  'RequiredMembershipOffers',
  'SelectRelatedMembershipOffer',
  'ActivationInstructions',
  'UserBankCards',
  'BrowserScreen',
  'VerifyForProductOffer',
  'GetVerified',
  'GetVerifiedInformation',
];

/** A tab without a stack of its own yet shows the screen that it was opened with, or its first. */
export function isTabBarVisible(route: Partial<Route<string>>) {
  // Without stack state the name comes from the `screen` parameter: a tab opened with `{ screen:
  // 'PayOrder' }` hides the bar at once. With neither, the name is undefined and the bar shows.
  const focused = getFocusedRouteNameFromRoute(route);
  return !focused || !TAB_BAR_HIDDEN_ROUTES.includes(focused as RouteName);
}
