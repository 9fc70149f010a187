/*
 * Ties each screen name to what is drawn for it, and derives the type of those names from the
 * app's routes. Screens imported at the top are loaded together with this module; the others stand
 * behind an `import()` in a function, so their code is asked for only when that function is
 * called. `screenLook` entries for headers and transitions live apart, in `sharedStackScreens`,
 * which uses `ScreenName` to check its own keys. A new route therefore starts in `RouteName`,
 * after which the compiler asks for its component here and, unless it is listed in `InOneStack`,
 * for its look there.
 */
import type { RouteName } from '#/core/navigation/routes';
import { WelcomeScreen } from '#/features/auth/screens/WelcomeScreen';
import { ZelClubTabScreen } from '#/features/clubs/screens/ZelClubTabScreen';
import { FeedScreen } from '#/features/feed/screens/FeedScreen';
import { NotificationsScreen } from '#/features/notifications/screens/NotificationsScreen';
import { firstScreen, type Screen, screen } from './screen';
import { BrowserScreen } from './screens/BrowserScreen';
import { ErrorScreen } from './screens/ErrorScreen';
import { UpdateAppScreen } from './screens/UpdateAppScreen';

/**
 * Routes that hold other screens and draw none of their own, so they must have no entry in
 * `screens`. Mind the close names: `ZelClubsTab` is the tab, while `ZelClubTab` is the screen
 * inside it and does have an entry; `backOrClubs` in `sharedStackScreens` goes through both, one
 * within the other. A new navigator route has to be added here as well as to `RouteName`. If it
 * were left out, it would count as a screen, and the table below would not compile until it had a
 * component.
 */
type NavigatorRoute = 'App' | 'FeedTab' | 'ZelClubsTab' | 'NotificationsTab' | 'ProfileTab';
/**
 * What remains of `RouteName` once the navigators are taken out. With the routes `App`, `FeedTab`
 * and `Feed`, for instance, only `Feed` would be left. `Exclude` passes over a name that the union
 * does not hold, so a misspelt navigator above raises no error on this line; it shows up as a
 * missing key in `screens` instead. Because the type is derived, a route that is renamed or
 * removed in `RouteName` makes the old key in both tables a compile error, and no list of screens
 * has to be kept by hand.
 */
export type ScreenName = Exclude<RouteName, NavigatorRoute>;

/**
 * The `Record` type demands one entry for every screen name and refuses unknown keys. `screen`
 * gets a loader and the name of the component that the module exports, so a renamed export means
 * changing the string too. `firstScreen` gets a component that is imported at the top; moving an
 * entry to `screen` defers its code only if that import goes as well. `ErrorScreen` stands here
 * directly, without either wrapper. Keys are route names and may differ from the component:
 * `Profile` and `RootProfile` both show `ProfileScreen`, and `Search` and `SearchScreen` share one
 * module, which is loaded once.
 */
export const screens: Record<ScreenName, Screen> = {
  Error: ErrorScreen,
  Welcome: firstScreen(() => WelcomeScreen),
  GetMagicLink: screen(() => import('#/features/auth/screens/GetMagicLinkScreen'), 'GetMagicLinkScreen'),
  UseMagicLink: screen(() => import('#/features/auth/screens/UseMagicLinkScreen'), 'UseMagicLinkScreen'),
  LoginMagicLink: screen(() => import('#/features/auth/screens/LoginMagicLinkScreen'), 'LoginMagicLinkScreen'),
  Login: screen(() => import('#/features/auth/screens/LoginScreen'), 'LoginScreen'),
  Signup: screen(() => import('#/features/auth/screens/SignupScreen'), 'SignupScreen'),
  Verify: screen(() => import('#/features/auth/verification/screens/VerifyScreen'), 'VerifyScreen'),
  Verify2: screen(() => import('#/features/auth/verification/screens/Verify2Screen'), 'Verify2Screen'),
  HandleCourses: screen(() => import('#/features/auth/screens/HandleCoursesScreen'), 'HandleCoursesScreen'),
  VerifyExam: screen(() => import('#/features/auth/screens/VerifyExamScreen'), 'VerifyExamScreen'),
  SelectHobbies: screen(() => import('#/features/auth/screens/SelectHobbiesScreen'), 'SelectHobbiesScreen'),
  BuddyRecommendations: screen(
    () => import('#/features/auth/screens/BuddyRecommendationsScreen'),
    'BuddyRecommendationsScreen',
  ),
  BrowserScreen: firstScreen(() => BrowserScreen),
  Feed: firstScreen(() => FeedScreen),
  RootProfile: screen(() => import('#/features/profile/screens/ProfileScreen'), 'ProfileScreen'),
  UpdateAppScreen: firstScreen(() => UpdateAppScreen),
  Profile: screen(() => import('#/features/profile/screens/ProfileScreen'), 'ProfileScreen'),
  UpdateCourses: screen(
    () => import('#/features/auth/verification/screens/UpdateCoursesScreen'),
    'UpdateCoursesScreen',
  ),
  EditProfile: screen(() => import('#/features/profile/editing/screens/EditProfileScreen'), 'EditProfileScreen'),
  BuddyList: screen(() => import('#/features/profile/screens/BuddyListScreen'), 'BuddyListScreen'),
  SeeAll: screen(() => import('#/features/profile/screens/SeeAllScreen'), 'SeeAllScreen'),
  CharacteristicGivers: screen(
    () => import('#/features/profile/screens/CharacteristicGiverScreen'),
    'CharacteristicGiverScreen',
  ),
  Gallary: screen(() => import('#/features/feed/posts/screens/GallaryScreen'), 'GallaryScreen'),
  ZelFactorGallaryScreen: screen(
    () => import('#/features/feed/posts/screens/ZelFactorGallaryScreen'),
    'ZelFactorGallaryScreen',
  ),
  Image: screen(() => import('#/features/feed/posts/screens/ImageScreen'), 'ImageScreen'),
  ZelFactorImage: screen(() => import('#/features/feed/posts/screens/ZelFactorImageScreen'), 'ZelFactorImageScreen'),
  PostScreen: screen(() => import('#/features/feed/posts/screens/PostScreen'), 'PostScreen'),
  Comment: screen(() => import('#/features/feed/posts/screens/CommentScreen'), 'CommentScreen'),
  Like: screen(() => import('#/features/feed/posts/screens/LikeScreen'), 'LikeScreen'),
  ChatGroups: screen(() => import('#/features/chat/screens/ChatGroupsScreen'), 'ChatGroupsScreen'),
  Chat: screen(() => import('#/features/chat/screens/ChatScreen'), 'ChatScreen'),
  ChatInfo: screen(() => import('#/features/chat/screens/ChatInfoScreen'), 'ChatInfoScreen'),
  ChatParticipantsScreen: screen(
    () => import('#/features/chat/screens/ChatParticipantsScreen'),
    'ChatParticipantsScreen',
  ),
  ChatHandleParticipantsScreen: screen(
    () => import('#/features/chat/screens/ChatHandleParticipantsScreen'),
    'ChatHandleParticipantsScreen',
  ),
  Notifications: firstScreen(() => NotificationsScreen),
  ZelClubTab: firstScreen(() => ZelClubTabScreen),
  ZelClub: screen(() => import('#/features/clubs/screens/ZelClubScreen'), 'ZelClubScreen'),
  MultipleZelClubs: screen(() => import('#/features/clubs/screens/MultipleZelClubsScreen'), 'MultipleZelClubsScreen'),
  Followers: screen(() => import('#/features/clubs/screens/FollowersScreen'), 'FollowersScreen'),
  Members: screen(() => import('#/features/clubs/screens/MembersScreen'), 'MembersScreen'),
  MemberRequests: screen(() => import('#/features/clubs/screens/MemberRequestsScreen'), 'MemberRequestsScreen'),
  ZelOwners: screen(() => import('#/features/clubs/screens/ZelOwnersScreen'), 'ZelOwnersScreen'),
  UpdateClubRole: screen(() => import('#/features/clubs/screens/UpdateClubRoleScreen'), 'UpdateClubRoleScreen'),
  UserList: screen(() => import('#/features/clubs/screens/UserListScreen'), 'UserListScreen'),
  SingleZelEvent: screen(() => import('#/features/events/screens/SingleZelEventScreen'), 'SingleZelEventScreen'),
  MultipleZelEvents: screen(
    () => import('#/features/events/screens/MultipleZelEventsScreen'),
    'MultipleZelEventsScreen',
  ),
  ZelEventRecommendations: screen(
    () => import('#/features/events/screens/ZelEventRecommendationsScreen'),
    'ZelEventRecommendationsScreen',
  ),
  ZelPromoters: screen(() => import('#/features/events/screens/ZelPromotersScreen'), 'ZelPromotersScreen'),
  JoinZelClub: screen(() => import('#/features/clubs/screens/JoinZelClubScreen'), 'JoinZelClubScreen'),
  SearchScreen: screen(() => import('#/features/education/screens/SearchScreen'), 'SearchScreen'),
  Search: screen(() => import('#/features/education/screens/SearchScreen'), 'SearchScreen'),
  Course: screen(() => import('#/features/education/screens/CourseScreen'), 'CourseScreen'),
  University: screen(() => import('#/features/education/screens/UniversityScreen'), 'UniversityScreen'),
  Company: screen(() => import('#/features/education/screens/CompanyScreen'), 'CompanyScreen'),
  UserCompanies: screen(() => import('#/features/education/screens/UserCompaniesScreen'), 'UserCompaniesScreen'),
  Settings: screen(() => import('#/features/settings/screens/SettingsScreen'), 'SettingsScreen'),
  ZelMenu: screen(() => import('#/features/settings/screens/ZelMenuScreen'), 'ZelMenuScreen'),
  ZelFAQ: screen(() => import('#/features/settings/screens/ZelFAQScreen'), 'ZelFAQScreen'),
  ZelSettings: screen(() => import('#/features/settings/screens/ZelSettingsScreen'), 'ZelSettingsScreen'),
  UserMemberships: screen(
    () => import('#/features/memberships/screens/UserMembershipsScreen'),
    'UserMembershipsScreen',
  ),
  MembershipStatusChange: screen(
    () => import('#/features/memberships/screens/MembershipStatusChangeScreen'),
    'MembershipStatusChangeScreen',
  ),
  RequiredMembershipOffers: screen(
    () => import('#/features/memberships/application/screens/RequiredMembershipOffersScreen'),
    'RequiredMembershipOffersScreen',
  ),
  MembershipOffers: screen(
    () => import('#/features/memberships/screens/MembershipOffersScreen'),
    'MembershipOffersScreen',
  ),
  EnterMemberParameter: screen(
    () => import('#/features/memberships/application/screens/EnterMemberParameterScreen'),
    'EnterMemberParameterScreen',
  ),
  EnterLadokInformation: screen(
    () => import('#/features/memberships/application/screens/EnterLadokInformationScreen'),
    'EnterLadokInformationScreen',
  ),
  BecomeMemberSuccess: screen(
    () => import('#/features/memberships/application/screens/BecomeMemberSuccessScreen'),
    'BecomeMemberSuccessScreen',
  ),
  PayMembership: screen(
    () => import('#/features/memberships/application/screens/PayMembershipScreen'),
    'PayMembershipScreen',
  ),
  SelectRelatedClub: screen(
    () => import('#/features/memberships/application/screens/SelectRelatedClubScreen'),
    'SelectRelatedClubScreen',
  ),
  SelectRelatedMembershipOffer: screen(
    () => import('#/features/memberships/application/screens/SelectRelatedMembershipOfferScreen'),
    'SelectRelatedMembershipOfferScreen',
  ),
  BeginElectionVote: screen(
    () => import('#/features/events/elections/screens/BeginElectionVoteScreen'),
    'BeginElectionVoteScreen',
  ),
  ElectionVote: screen(() => import('#/features/events/elections/screens/ElectionVoteScreen'), 'ElectionVoteScreen'),
  ElectionVoteTicket: screen(
    () => import('#/features/events/elections/screens/ElectionVoteTicketScreen'),
    'ElectionVoteTicketScreen',
  ),
  ElectionVoteSuccess: screen(
    () => import('#/features/events/elections/screens/ElectionVoteSuccessScreen'),
    'ElectionVoteSuccessScreen',
  ),
  ElectionPost: screen(() => import('#/features/events/elections/screens/ElectionPostScreen'), 'ElectionPostScreen'),
  ElectionCandidate: screen(
    () => import('#/features/events/elections/screens/ElectionCandidateScreen'),
    'ElectionCandidateScreen',
  ),
  ZelEventTicketsList: screen(
    () => import('#/features/events/door/screens/ZelEventTicketsListScreen'),
    'ZelEventTicketsListScreen',
  ),
  QRCodeScanner: screen(() => import('#/features/events/door/screens/QRCodeScannerScreen'), 'QRCodeScannerScreen'),
  ShowTicket: screen(() => import('#/features/events/door/screens/ShowTicketScreen'), 'ShowTicketScreen'),
  TicketsSlider: screen(() => import('#/features/events/screens/TicketsSliderScreen'), 'TicketsSliderScreen'),
  MembershipCard: screen(() => import('#/features/memberships/screens/MembershipCardScreen'), 'MembershipCardScreen'),
  ProductGroup: screen(() => import('#/features/shop/screens/ProductGroupScreen'), 'ProductGroupScreen'),
  ProductOfferTickets: screen(
    () => import('#/features/shop/screens/ProductOfferTicketsScreen'),
    'ProductOfferTicketsScreen',
  ),
  AddProductToOrder: screen(() => import('#/features/shop/screens/AddProductToOrderScreen'), 'AddProductToOrderScreen'),
  ProductOfferRequiredMemberships: screen(
    () => import('#/features/shop/screens/ProductOfferRequiredMembershipsScreen'),
    'ProductOfferRequiredMembershipsScreen',
  ),
  AddTicketToOrder: screen(() => import('#/features/shop/screens/AddTicketToOrderScreen'), 'AddTicketToOrderScreen'),
  RelatedProducts: screen(
    () => import('#/features/shop/orders/screens/RelatedProductsScreen'),
    'RelatedProductsScreen',
  ),
  UserTickets: screen(() => import('#/features/shop/owned/screens/UserTicketsScreen'), 'UserTicketsScreen'),
  PaidOrders: screen(() => import('#/features/shop/orders/screens/PaidOrdersScreen'), 'PaidOrdersScreen'),
  ShoppingCart: screen(() => import('#/features/shop/orders/screens/ShoppingCartScreen'), 'ShoppingCartScreen'),
  ReserveOrder: screen(() => import('#/features/shop/orders/screens/ReserveOrderScreen'), 'ReserveOrderScreen'),
  EnterDynamicInfo: screen(
    () => import('#/features/shop/orders/screens/EnterDynamicInfoScreen'),
    'EnterDynamicInfoScreen',
  ),
  PayOrder: screen(() => import('#/features/shop/orders/screens/PayOrderScreen'), 'PayOrderScreen'),
  ShowOrder: screen(() => import('#/features/shop/orders/screens/ShowOrderScreen'), 'ShowOrderScreen'),
  OrderSuccess: screen(() => import('#/features/shop/orders/screens/OrderSuccessScreen'), 'OrderSuccessScreen'),
  OrderSuccessMinimal: screen(
    () => import('#/features/shop/orders/screens/OrderSuccessMinimalScreen'),
    'OrderSuccessMinimalScreen',
  ),
  ShowOrderItem: screen(() => import('#/features/shop/owned/screens/ShowOrderItemScreen'), 'ShowOrderItemScreen'),
  EntityUserProducts: screen(
    () => import('#/features/shop/owned/screens/EntityUserProductsScreen'),
    'EntityUserProductsScreen',
  ),
  ShareUserProduct: screen(
    () => import('#/features/shop/owned/screens/ShareUserProductScreen'),
    'ShareUserProductScreen',
  ),
  CreateProductOfferTicket: screen(
    () => import('#/features/organiser/tickets/screens/CreateProductOfferTicketScreen'),
    'CreateProductOfferTicketScreen',
  ),
  EditProductOfferTicket: screen(
    () => import('#/features/organiser/tickets/screens/EditProductOfferTicketScreen'),
    'EditProductOfferTicketScreen',
  ),
  EditProductOffer: screen(
    () => import('#/features/organiser/products/screens/EditProductOfferScreen'),
    'EditProductOfferScreen',
  ),
  EditProductGroup: screen(
    () => import('#/features/organiser/products/screens/EditProductGroupScreen'),
    'EditProductGroupScreen',
  ),
  UserSubscriptions: screen(
    () => import('#/features/wallet/screens/UserSubscriptionsScreen'),
    'UserSubscriptionsScreen',
  ),
  HandleSubscription: screen(
    () => import('#/features/wallet/screens/HandleSubscriptionScreen'),
    'HandleSubscriptionScreen',
  ),
  UserWallet: screen(() => import('#/features/wallet/screens/UserWalletScreen'), 'UserWalletScreen'),
  BundlerCheckout: screen(() => import('#/features/wallet/screens/BundlerCheckoutScreen'), 'BundlerCheckoutScreen'),
  ActivationInstructions: screen(
    () => import('#/features/wallet/screens/ActivationInstructionsScreen'),
    'ActivationInstructionsScreen',
  ),
  VerifyForProductOffer: screen(
    () => import('#/features/wallet/screens/VerifyForProductOfferScreen'),
    'VerifyForProductOfferScreen',
  ),
  ZelDeal: screen(() => import('#/features/wallet/screens/ZelDealScreen'), 'ZelDealScreen'),
  UserBankCards: screen(() => import('#/features/wallet/screens/UserBankCardsScreen'), 'UserBankCardsScreen'),
  SelectZelClubs: screen(() => import('#/features/auth/screens/SelectZelClubsScreen'), 'SelectZelClubsScreen'),
  GetVerified: screen(() => import('#/features/auth/verification/screens/GetVerifiedScreen'), 'GetVerifiedScreen'),
  GetVerifiedInformation: screen(
    () => import('#/features/auth/verification/screens/GetVerifiedInformationScreen'),
    'GetVerifiedInformationScreen',
  ),
  FetchMeritsWithStudentPortal: screen(
    () => import('#/features/auth/verification/screens/FetchMeritsWithStudentPortalScreen'),
    'FetchMeritsWithStudentPortalScreen',
  ),
  FetchMeritsWithEduId: screen(
    () => import('#/features/auth/verification/screens/FetchMeritsWithEduIdScreen'),
    'FetchMeritsWithEduIdScreen',
  ),
};
