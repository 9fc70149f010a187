/*
 * Gives the header, the transition and the swipe behaviour of the screens that can be opened from
 * any stack. An entry is either a finished look, built by `detail`, `main` or `hidden` with extra
 * looks such as `slidesUp` or `noSwipe` behind it, or a function that picks the look from the
 * route's params. The components themselves come from `screens` in `screensIndex`, under the same
 * names. The `satisfies` check at the end wants an entry for each screen name outside `InOneStack`
 * and refuses others, so a screen moved between the two has to be changed in both places.
 */
import { MembershipCardButton } from './headers/MembershipCardButton';
import {
  detail,
  fades,
  hidden,
  key,
  main,
  noSwipe,
  param,
  type ScreenLook,
  slidesUp,
  transparentCard,
} from './screenLook';
import type { ScreenName } from './screensIndex';

/** Back from a club or an event that a link opened alone leads to the clubs. */
const backOrClubs: NonNullable<Parameters<typeof detail>[0]['goBack']> = ({ navigation }) => {
  // A screen that a link opened alone has nothing beneath it, and a plain `goBack` would leave the
  // student where they are. The other way names each level in turn: `App`, the tab `ZelClubsTab`
  // in it, and the screen `ZelClubTab` in that tab. Leaving out the inner `params` would open the
  // tab on whatever screen it last showed.
  if (navigation.canGoBack()) navigation.goBack();
  else navigation.navigate('App', { screen: 'ZelClubsTab', params: { screen: 'ZelClubTab' } });
};

/** The steps of a sign-up, and what stands in `stackNavigators` beside these. */
type InOneStack =
  | 'Error'
  | 'Welcome'
  | 'GetMagicLink'
  | 'UseMagicLink'
  | 'LoginMagicLink'
  | 'Login'
  | 'Signup'
  | 'Verify'
  | 'Verify2'
  | 'HandleCourses'
  | 'SelectHobbies'
  | 'SelectZelClubs'
  | 'BuddyRecommendations'
  | 'Feed'
  | 'ZelClubTab'
  | 'RootProfile'
  | 'ChatGroups'
  | 'Chat'
  | 'ChatInfo'
  | 'ChatParticipantsScreen'
  | 'ChatHandleParticipantsScreen'
  | 'Settings'
  | 'Search';

/** The detail screens that every stack holds, so that they open wherever the student is. */
export const SharedStackScreens = {
  UpdateAppScreen: hidden(),
  SearchScreen: main('zelSearch', { withBack: true }),
  ZelMenu: main('zelMenu', { withBack: true }),
  UserMemberships: detail({
    title: 'zelMember',
    subtitle: key('userMemberships.screenTitle'),
    bottomBorder: false,
    // `push` puts the card on top of the list, so closing it comes back here. This works in every
    // stack because `MembershipCard` has its own entry in this table.
    headerRight: ({ navigation }) => <MembershipCardButton onPress={() => navigation.push('MembershipCard')} />,
  }),
  UserSubscriptions: detail({ title: 'zelDeal', subtitle: key('subscriptions.mySubscriptions'), bottomBorder: false }),
  HandleSubscription: detail({ title: 'zelDeal', subtitle: param('name') }),
  UserWallet: detail({ title: 'zelWallet', subtitle: key('wallet.myWallet') }),
  UserTickets: detail({ title: 'zelTicket', subtitle: key('ticket.myTickets'), bottomBorder: false }),
  ProductOfferRequiredMemberships: detail({ title: 'zelShop', subtitle: key('zelProduct.requiredMemberships') }),
  PaidOrders: detail({ title: 'zelShop', subtitle: key('ticket.myPaidOrders'), bottomBorder: false }),
  UserCompanies: detail({ title: 'zelEmployer', subtitle: key('zelMenu.myEmployers'), bottomBorder: false }),
  TicketsSlider: hidden(fades, transparentCard, noSwipe),
  Profile: detail({ title: 'zelProfile', subtitle: param('name') }),
  ZelOwners: detail({ title: param('name'), subtitle: 'zelOwners' }),
  ZelPromoters: detail({ title: param('name'), subtitle: 'zelPromoters' }),
  ProductGroup: detail({ title: key('zelProduct.productGroup'), subtitle: param('name') }),
  ShoppingCart: hidden(noSwipe),
  BundlerCheckout: hidden(noSwipe),
  ReserveOrder: hidden(noSwipe),
  RelatedProducts: hidden(noSwipe),
  EnterDynamicInfo: hidden(noSwipe),
  PayOrder: hidden(noSwipe),
  ShowOrder: detail({ title: 'zelShop', subtitle: key('zelProduct.orderSuccess') }),
  OrderSuccess: hidden(noSwipe),
  OrderSuccessMinimal: hidden(noSwipe),
  ActivationInstructions: hidden(noSwipe),
  VerifyForProductOffer: hidden(noSwipe),
  ShowOrderItem: hidden(fades, transparentCard, noSwipe),
  GetVerified: detail({ bottomBorder: false }, transparentCard, noSwipe),
  GetVerifiedInformation: detail(
    { backIsClose: true, bottomBorder: false, backgroundColor: 'transparent' },
    slidesUp,
    transparentCard,
    noSwipe,
  ),
  EntityUserProducts: detail(
    { title: key('ticket.myPaidOrders'), backIsClose: true, bottomBorder: false },
    slidesUp,
    transparentCard,
    noSwipe,
  ),
  ZelClub: detail({ title: 'zelClub', subtitle: param('name'), goBack: backOrClubs }),
  MultipleZelClubs: detail({ title: param('name'), subtitle: 'zelClubs', goBack: backOrClubs }),
  Followers: detail({ title: param('name'), subtitle: 'zelFollowers' }),
  Members: detail({ title: param('name'), subtitle: 'zelMembers' }),
  MemberRequests: detail({ title: param('name'), subtitle: 'zelMembers' }),
  MembershipStatusChange: detail({ title: 'zelMember', subtitle: key('zelClub.membershipStatus') }),
  UpdateClubRole: detail(
    { title: 'zelClub', subtitle: key('zelClub.editZelClub.editRole'), backIsClose: true },
    slidesUp,
    noSwipe,
  ),
  SingleZelEvent: detail({ title: 'zelEvent', subtitle: param('name'), goBack: backOrClubs }),
  MultipleZelEvents: detail({ title: param('name'), subtitle: 'zelEvents' }),
  RequiredMembershipOffers: detail({ title: key('general.actions.becomeMember'), bottomBorder: false }, noSwipe),
  MembershipOffers: detail({ title: param('name'), subtitle: key('zelClub.membershipOffers'), bottomBorder: false }),
  // The same screen serves two flows. With the type `MEMBER_PARAMETERS_FEEDBACK` it stands under
  // `zelMember` with a subtitle of its own; any other type gets the header that
  // `EnterLadokInformation` and the related steps of becoming a member have, so that the title
  // stays the same from step to step. The type is read straight from the params, so the route must
  // be opened with them.
  EnterMemberParameter: ({ params }) =>
    params.type === 'MEMBER_PARAMETERS_FEEDBACK'
      ? detail({ title: 'zelMember', subtitle: key('zelClub.enterMemberParameterTitle') }, noSwipe)
      : detail({ title: key('general.actions.becomeMember'), bottomBorder: false }, noSwipe),
  EnterLadokInformation: detail({ title: key('general.actions.becomeMember'), bottomBorder: false }, noSwipe),
  ZelEventRecommendations: detail({ title: param('name'), subtitle: key('zelEvent.myEvents'), bottomBorder: false }),
  BecomeMemberSuccess: detail(
    {
      title: key('general.actions.becomeMember'),
      backIsClose: true,
      bottomBorder: false,
      // Closing leaves as many screens as the opener asked for: a `popCount` of 3 takes away this
      // screen and the two below it. Without a count, one screen goes. `||` rather than `??` makes
      // a count of 0 become 1 too, so the button still closes the screen.
      goBack: ({ navigation, params }) => navigation.pop(params.popCount || 1),
    },
    noSwipe,
  ),
  PayMembership: detail({ title: 'zelMember', subtitle: key('zelClub.payMembership'), backIsClose: true }, noSwipe),
  ElectionVote: detail({ title: 'zelElection', subtitle: key('zelElection.vote') }),
  ElectionPost: detail({ title: 'zelElection', subtitle: key('zelElection.post') }),
  ElectionCandidate: detail({ title: 'zelElection', subtitle: key('zelElection.candidates') }),
  ElectionVoteTicket: detail({ title: 'zelElection', subtitle: key('zelElection.votingCard') }),
  BeginElectionVote: hidden(),
  ElectionVoteSuccess: hidden(noSwipe),
  // Only the titles depend on the product type: `TICKET` speaks of sharing a ticket, and every
  // other type of sharing a product. Both looks slide up, close instead of going back and cannot
  // be swiped away, so a change to one of these belongs in both branches.
  ShareUserProduct: ({ params }) =>
    params.productType === 'TICKET'
      ? detail(
          { title: 'zelTicket', subtitle: key('general.actions.shareTicket'), backIsClose: true },
          slidesUp,
          noSwipe,
        )
      : detail(
          { title: 'zelProduct', subtitle: key('general.actions.shareProduct'), backIsClose: true },
          slidesUp,
          noSwipe,
        ),
  AddTicketToOrder: detail(
    { title: 'zelShop', subtitle: key('zelProduct.addToOrder'), backIsClose: true, bottomBorder: false },
    slidesUp,
    noSwipe,
  ),
  // A product that is in the cart already is updated, not added: a `quantityInOrder` of 2 gives
  // the update title, while 0 or no quantity gives the add title unless `isUpdate` is set.
  // `isModal` is tested twice so that the close button and the upward slide come and go together.
  // The comparison with `true` turns a missing value into a plain `false`, and the empty look adds
  // nothing, so that `noSwipe` holds either way.
  AddProductToOrder: ({ params }) =>
    detail(
      {
        title: 'zelShop',
        subtitle: key(params.isUpdate || params.quantityInOrder ? 'zelProduct.updateCart' : 'zelProduct.addToOrder'),
        backIsClose: params.isModal === true,
      },
      params.isModal === true ? slidesUp : {},
      noSwipe,
    ),
  UpdateCourses: detail(
    {
      title: param('name'),
      subtitle: key('userProfile.zelCourses.updateCoursesButtonText'),
      backIsClose: true,
      darkMode: true,
    },
    slidesUp,
    noSwipe,
  ),
  ZelDeal: hidden(slidesUp, noSwipe),
  EditProductOffer: hidden(slidesUp, noSwipe),
  CreateProductOfferTicket: hidden(slidesUp, noSwipe),
  EditProductOfferTicket: hidden(slidesUp, noSwipe),
  EditProductGroup: hidden(slidesUp, noSwipe),
  BrowserScreen: hidden(slidesUp, noSwipe),
  SelectRelatedClub: detail({ title: key('general.actions.becomeMember'), bottomBorder: false }, noSwipe),
  SelectRelatedMembershipOffer: detail({ title: key('general.actions.becomeMember'), bottomBorder: false }, noSwipe),
  ProductOfferTickets: detail({ title: param('name'), subtitle: key('zelEvent.ticketTypes'), bottomBorder: false }),
  ZelEventTicketsList: detail({ title: 'zelEvent', subtitle: key('zelEventTicketsListScren.title') }),
  QRCodeScanner: detail({
    title: key('zelEventTicketsListScren.title'),
    subtitle: key('zelEventTicketsListScren.scanQrCode'),
  }),
  ShowTicket: detail({ title: key('zelEventTicketsListScren.title'), subtitle: key('ticket.showTicket') }),
  FetchMeritsWithStudentPortal: detail({ title: key('shell.titles.merits') }),
  FetchMeritsWithEduId: detail({ title: key('shell.titles.merits') }),
  Gallary: detail({ title: param('name'), subtitle: 'zelBoards', bottomBorder: false }),
  ZelFactorGallaryScreen: detail({ title: param('name'), subtitle: 'zelFactors', bottomBorder: false }),
  Course: detail({ title: 'zelCourse', subtitle: param('name') }),
  EditProfile: detail({ title: param('name'), subtitle: 'zelEdit' }),
  University: detail({ title: 'zelSchool', subtitle: param('name') }),
  Company: detail({ title: 'zelEmployer', subtitle: param('name') }),
  BuddyList: detail({ title: param('name'), subtitle: 'zelBuddies' }),
  SeeAll: detail({ title: key('shell.titles.seeAll') }),
  UserList: detail({ title: param('title'), subtitle: param('subTitle') }),
  MembershipCard: hidden(slidesUp, noSwipe),
  UserBankCards: hidden(slidesUp, noSwipe),
  Image: hidden(fades, transparentCard, noSwipe),
  ZelFactorImage: hidden(fades, transparentCard, noSwipe),
  PostScreen: hidden(fades, transparentCard, noSwipe),
  Comment: detail({ title: key('commentsScreen.title') }),
  Like: detail({ title: 'Likes' }),
  CharacteristicGivers: detail({ title: param('name'), subtitle: key('shell.titles.traitGivers') }),
  ZelFAQ: detail({ title: 'FAQ' }),
  ZelSettings: detail({ title: key('zelMenu.settings') }),
  Notifications: main('zelNotifications'),
  VerifyExam: main(key('shell.titles.verifyExam')),
  // A function instead of `param('name')`, because the name may be missing or empty here; the
  // title is then `zelClub`, the same one that the `ZelClub` screen has.
  JoinZelClub: ({ params }) => detail({ title: params.name || 'zelClub', subtitle: key('shell.titles.joinClub') }),
} satisfies Record<Exclude<ScreenName, InOneStack>, ScreenLook>;
