import { type NavigationProp, type RouteProp, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { MEMBER_PARAMETERS_ARRAY } from '../memberParameters';

/** Opens a screen inside a nested navigator. */
type Nested = { screen?: string; params?: object } | undefined;

type OfClub = { zelClubId: number | string; name?: string };
type OfEvent = { zelEventId: number | string; name?: string };

/** One offer of an application for membership, with what was settled about it on the way. */
export interface SelectedMembershipOffer {
  membershipOfferId: number;
  /** What the club's QR code said, where the offer needs it. */
  inputMembershipCode?: string | null;
  /** The student does without a membership of an associated club. */
  skippedAssociated?: boolean;
  /** What the national student records said, */
  ladokApproved?: boolean;
  ladokDeclined?: boolean;
  /** about whom, */
  personOfficialId?: string;
  /** and what they could not tell. */
  memberParameters?: (typeof MEMBER_PARAMETERS_ARRAY)[number][];
}

/**
 * An application lives in these parameters alone. Each step hands a new list on, so that going back undoes a choice;
 * `popCount` says how many screens its end has to close.
 */
interface Application {
  selectedMembershipOffers?: SelectedMembershipOffer[];
  popCount?: number;
}
type ApplicationFor = Application & { membershipOfferId: number };

interface Candidate {
  candidateId: number;
}

/**
 * What a ballot says about one post: exactly one of the four, and nothing chosen only as `notVoted`. A ballot lives in
 * the screens' parameters until it is cast.
 */
export interface ElectionVoteItemDTO {
  electionPost: { electionPostId: number };
  candidate?: Candidate;
  multiCandidates?: Candidate[];
  rankedCandidates?: { candidate: Candidate; position: number }[];
  notVoted?: true;
}

type OfElectionPost = OfEvent & { electionPostId: number | string };

/** Every route with its parameters, by the name that links and notifications use. Ids from links arrive as texts. */
export type RouteParams = {
  App: Nested;
  ChatGroups: Nested;
  Settings: Nested;
  Error: object | undefined;
  Welcome: object | undefined;
  GetMagicLink: { method: 'LOGIN' | 'SIGNUP' };
  UseMagicLink: { useMethod: string; email: string; inputToken: string };
  LoginMagicLink: object | undefined;
  Login: object | undefined;
  Signup: object | undefined;
  Verify: object | undefined;
  Verify2: object | undefined;
  HandleCourses: object | undefined;
  VerifyExam: object | undefined;
  SelectHobbies: object | undefined;
  SelectZelClubs: object | undefined;
  BuddyRecommendations: object | undefined;
  BrowserScreen: { url: string; subscriptionId?: number; forgetsVisitor?: boolean };
  FeedTab: Nested;
  ZelClubsTab: Nested;
  NotificationsTab: Nested;
  ProfileTab: Nested;
  Feed: object | undefined;
  ZelClubTab: object | undefined;
  RootProfile: object | undefined;
  Chat: { chatGroupId: number | string; name?: string; fetchedChatMessages?: boolean };
  ChatInfo: { chatGroupId: number | string };
  ChatParticipantsScreen: { chatGroupId: number | string };
  ChatHandleParticipantsScreen: { chatGroupId: number | string };
  UpdateAppScreen: object | undefined;
  SearchScreen: object | undefined;
  Search: object | undefined;
  ZelMenu: object | undefined;
  UserMemberships: { shouldFetch?: boolean } | undefined;
  UserSubscriptions: object | undefined;
  HandleSubscription: { subscriptionId: number | string; name?: string };
  UserWallet: object | undefined;
  UserTickets: object | undefined;
  ProductOfferRequiredMemberships: { productOfferId: number | string };
  PaidOrders: { entityType?: string; entityId?: number } | undefined;
  UserCompanies: object | undefined;
  /** All of the student's, or these alone. */
  TicketsSlider: (Partial<OfEvent> & { isNewTickets?: boolean; ticketIds?: number[] }) | undefined;
  Profile:
    | { userId?: number | string; name?: string; scrollToTraits?: boolean; scrollToPortfolio?: boolean }
    | undefined;
  ZelOwners: OfClub;
  ZelPromoters: OfEvent;
  ProductGroup: { productGroupId: number | string; name?: string };
  ShoppingCart: { popCount?: number } | undefined;
  BundlerCheckout: { orderId: number; popCount?: number };
  ReserveOrder: { orderId: number; popToTop?: boolean };
  RelatedProducts: { orderId: number; popToTop?: boolean };
  EnterDynamicInfo: { orderId: number; popCount?: number };
  PayOrder: { orderId: number; popCount?: number; popToTop?: boolean };
  ShowOrder: { orderId: number | string; isCheckout?: boolean };
  OrderSuccess: { orderId?: number; popCount?: number };
  /** After a subscription there is no order. */
  OrderSuccessMinimal: { orderId?: number; popCount?: number; type?: 'SUBSCRIPTION' };
  /** Before a deal is bought, or after. `onPay` says what buying does from there. */
  ActivationInstructions: {
    productOfferId?: number;
    subscriptionId?: number;
    fromCheckout?: boolean;
    onPay?: 'CHECKOUT' | 'GO_BACK' | 'POP';
    popCount?: number;
  };
  VerifyForProductOffer: { productOfferId: number; popCount?: number };
  ShowOrderItem: { orderId: number; orderItemId: number; userProductId?: number; allowNavigation?: boolean };
  GetVerified: object | undefined;
  GetVerifiedInformation: object | undefined;
  EntityUserProducts: { entityType: string; entityId: number; name?: string };
  ZelClub: OfClub;
  MultipleZelClubs: { institutionId: number; name?: string };
  Followers: OfClub;
  Members: OfClub;
  MemberRequests: OfClub;
  MembershipStatusChange:
    | { zelMemberId?: number | string; notificationObject?: { entityId?: number | string } }
    | undefined;
  UpdateClubRole: OfClub;
  SingleZelEvent: OfEvent & { scrollToTickets?: boolean };
  MultipleZelEvents: OfClub;
  RequiredMembershipOffers: ApplicationFor;
  MembershipOffers: OfClub & {
    /** Shows only these, whatever their sales dates: something else demands one of them. */
    requiredIds?: number[];
    requiredIdsType?: 'TICKET' | 'PRODUCT_GROUP';
  };
  EnterMemberParameter: Application & { type?: 'MEMBER_PARAMETERS_FEEDBACK'; zelClubId?: number };
  EnterLadokInformation: ApplicationFor;
  ZelEventRecommendations: { name?: string } | undefined;
  BecomeMemberSuccess: { memberIds: number[]; popCount?: number };
  PayMembership: { membershipOfferId: number };
  ElectionVote: OfElectionPost & {
    /** What the posts before it got. */
    electionVoteItems?: ElectionVoteItemDTO[];
    isPreview?: boolean;
  };
  ElectionPost: OfElectionPost;
  ElectionCandidate: OfElectionPost;
  /** Without a ballot to look through it shows that one was cast. */
  ElectionVoteTicket: OfEvent & { electionVoteItems?: ElectionVoteItemDTO[] };
  BeginElectionVote: OfElectionPost;
  ElectionVoteSuccess: OfEvent;
  ShareUserProduct: { userProductId: number; productType?: string };
  AddTicketToOrder: {
    productOfferId: number | string;
    /** What the cart is to hold, chosen already: the ticket, and what needs it. */
    selectedProductOffers?: { productOffer: { productOfferId: number }; quantity: number }[];
  };
  AddProductToOrder: {
    productOfferId: number | string;
    /** Opened from a shop or the cart, and not by a link. */
    isModal?: boolean;
    /** The cart holds it already, */
    isUpdate?: boolean;
    quantityInOrder?: number;
    /** and waits underneath. */
    isFromCart?: boolean;
  };
  UpdateCourses: { name?: string } | undefined;
  ZelDeal: { productOfferId: number | string };
  EditProductOffer: { productOfferId: number | string };
  CreateProductOfferTicket: { entityType: string; entityId: number | string };
  EditProductOfferTicket: { productOfferId: number | string };
  EditProductGroup: { productGroupId: number | string };
  SelectRelatedClub: ApplicationFor;
  SelectRelatedMembershipOffer: ApplicationFor & { zelClubId: number };
  ProductOfferTickets: OfEvent;
  ZelEventTicketsList: OfEvent;
  /** Lets in the tickets of these offers. */
  QRCodeScanner: OfEvent & { ticketTypes: number[] };
  /** How a check-in went; a code that is no ticket names none. */
  ShowTicket: OfEvent & { status: string; ticketId?: number; identifier?: string };
  FetchMeritsWithStudentPortal: object | undefined;
  FetchMeritsWithEduId: object | undefined;
  Gallary: { userId?: number | string; initialCollectionId?: number | string; name?: string };
  ZelFactorGallaryScreen: { companyId: number | string; initialCollectionId?: number | string; name?: string };
  Course: { courseId: number | string; name?: string; scrollToRate?: boolean; scrollToQuestion?: boolean };
  /** `type` is what is edited: "zelProfile", "zelBoards", "zelCourses" or "zelPortfolio". */
  EditProfile: { type: string; name?: string };
  University: { universityId: number | string; name?: string };
  Company: { companyId: number | string; name?: string };
  /** `data` are the ids of those to show, where it is not all of the student's buddies. */
  BuddyList: { studentId?: number | null; name?: string; title?: string; data?: number[] } | undefined;
  /** The students of one of the two. */
  SeeAll: { courseId?: number | string; universityId?: number | string };
  /** `subTitle` says who: the "zelPromoters" of an event, the "zelOwners" of a club, or else its members. */
  UserList: Partial<OfClub & OfEvent> & { title?: string; subTitle?: string; header?: string };
  MembershipCard: { zelClubId?: number } | undefined;
  /** With an order one of the cards is to pay it; `returns` where its checkout waits underneath. */
  UserBankCards: { orderId?: number; subscriptionId?: number; popCount?: number; returns?: boolean } | undefined;
  Image: { initialInspirationId: number | string; fetchCollection?: boolean; collectionId?: number | string };
  ZelFactorImage: { initialInspirationId: number | string; fetchCollection?: boolean; collectionId?: number | string };
  PostScreen: { entityType: string; entityId: number | string; initialIdx?: number };
  Comment: { entityType: string; entityId: number | string; commentId?: number | string };
  Like: { entityType: string; entityId: number | string };
  CharacteristicGivers: { studentId: number; name?: string };
  ZelFAQ: object | undefined;
  ZelSettings: object | undefined;
  /** `openedAt` is another one each time that something from outside leads there. */
  Notifications: { openedAt?: number } | undefined;
  JoinZelClub: { hash: string; name?: string };
};

export type RouteName = keyof RouteParams;

export type AppNavigation = StackNavigationProp<RouteParams>;

export interface ScreenProps<Name extends RouteName> {
  route: RouteProp<RouteParams, Name>;
  navigation: AppNavigation;
}

export const useAppNavigation = () => useNavigation<NavigationProp<RouteParams>>() as unknown as AppNavigation;
