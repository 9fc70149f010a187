import type { ElectionVoteItemDTO } from '#/core/navigation/routes';
import type { ZelClubDTO } from '#/features/clubs/types';
import type { CompanySummary, FeedItemOf } from '#/features/feed/types';
import type { MembershipOfferDTO } from '#/features/memberships/types';
import type { StudentSmallDTO } from '#/features/profile/types';
import type { AnswerDTO } from '#/features/shop/types';

export type { ElectionVoteItemDTO };

/** Ids from links arrive as texts. */
export type EventId = { zelEventId: number | string };

interface EventImage {
  small?: string;
  medium?: string;
  large?: string;
  default?: string;
}

/** Somebody who arranges an event. */
export interface ZelEventPromoterDTO {
  student?: StudentSmallDTO | null;
  role?: string;
}

/** An event, or as much of one as an answer tells. Times are Stockholm's, without a zone. */
export interface ZelEventDTO {
  /** The same number as `zelEventId`. */
  id: number;
  zelEventId?: number;
  name?: string;
  description?: string;
  eventImage?: EventImage | null;
  eventDate?: string;
  eventEndDate?: string;
  eventPlaceDescription?: string;
  zelEventType?: 'SOCIAL' | 'ELECTION';
  /** It is published. */
  visible?: boolean;
  /** Only members of its club may see it. */
  membersExclusive?: boolean;
  /** Who arranges it: a club or a company. */
  zelClub?: ZelClubDTO | null;
  company?: (CompanySummary & { chargesEnabled?: boolean }) | null;
  additionalZelClubs?: ZelClubDTO[];
  additionalCompanies?: CompanySummary[];
  zelEventPromoters?: ZelEventPromoterDTO[];
  hobbies?: { id: number }[];
  totalNumberOfTickets?: number;
  numberOfSoldTickets?: number;
  ticketsHandledByZeltora?: boolean;
  hasTickets?: boolean;
  soldOut?: boolean;
  /** The ticket sale opens, and closes. */
  newestTicketDate?: string;
  latestTicketDate?: string;
  electionDate?: string;
  electionEndDate?: string;
  numberOfVoters?: number;
  loggedInUserIsPromoter?: boolean;
  loggedInUserFollows?: boolean;
  /** The student holds tickets or products of it. */
  loggedInUserHasUserProducts?: boolean;
  loggedInUserHasVoted?: boolean;
  hasOnlyForMembershipOffers?: boolean;
  onlyForMembershipOffers?: MembershipOfferDTO[];
  onlyForZelClubs?: ZelClubDTO[];
  loggedInUserHasRequiredMembership?: boolean;
  zelProducts?: object[];
  ticketTypes?: TicketTypeDTO[];
}

/** An event as the store holds it, with the ids of what belongs to it. */
export interface StoredEvent extends ZelEventDTO {
  /** By kind and number, the pinned ones first. */
  zelEventPosts?: string[];
  zelEventPostsCanLoad?: boolean;
  zelEventPostsPage?: number;
  numberOfPinnedPosts?: number;
  loggedInUserTickets?: EventTicketDTO[];
  productOfferTicketIds?: number[];
  productGroupIds?: number[];
  userProductIds?: number[];
  /** What the forms of tickets and of the event itself may ask for. */
  maxNumberOfAllowedProducts?: number;
  maxNumberOfAllowedTickets?: number;
  minNumberOfAllowedTickets?: number;
  electionPostIds?: number[];
  userElectionVote?: Pick<ElectionVoteDTO, 'electionVoteId' | 'electionVoteItems'>;
}

interface TicketQuestion {
  questionText: string;
  questionType: string;
  mandatory: boolean;
  choices?: { value: string }[];
}

/** A kind of ticket of the first generation; today's are product offers. */
export interface TicketTypeDTO {
  id: number;
  zelEvent?: { id: number };
  name?: string;
  description?: string;
  ticketDate?: string;
  ticketEndDate?: string;
  ticketHasAPrice?: boolean;
  ticketPrice?: number;
  /** With a quota of its own, or sharing what is left of the event's. */
  ticketTypeType?: 'FIXED' | 'FLOATING';
  totalNumberOfTickets?: number;
  maxTicketsPerUser?: number;
  numberOfSoldTickets?: number;
  numberOfUsedTickets?: number;
  loggedInUserTicketsLeft?: number;
  onlyForZelClubs?: ZelClubDTO[];
  onlyForMembershipOffers?: MembershipOfferDTO[];
  ticketCodeNeeded?: boolean;
  ticketCode?: string;
  hasCustomStripe?: boolean;
  stripeText?: string;
  stripeColor?: string;
  dynamicInfo?: { description?: string; questions?: TicketQuestion[] } | null;
}

/** A ticket of the first generation that somebody holds. */
export interface EventTicketDTO {
  id: number;
  /** "USED" once used. */
  ticketStatus?: string;
  /** A PNG picture in base64. */
  qrCode?: string;
  student?: StudentSmallDTO;
  ticketType?: Omit<TicketTypeDTO, 'zelEvent'> & { zelEvent?: ZelEventDTO };
  studentDynamicInfo?: { answers?: AnswerDTO[] } | null;
}

/** The form of a ticket type of the first generation; its price is typed as a text. */
export interface TicketTypeFormValues
  extends Omit<
    TicketTypeDTO,
    'id' | 'zelEvent' | 'ticketPrice' | 'onlyForMembershipOffers' | 'onlyForZelClubs' | 'dynamicInfo'
  > {
  ticketPrice?: string | number;
  onlyForMembershipOffers?: number[];
  dynamicInfo?: {
    description?: string;
    questions?: (Omit<TicketQuestion, 'choices'> & { choices?: string[] })[];
  } | null;
}

export interface EventFeedPage {
  zelEventPosts: FeedItemOf<'studentPost' | 'instagramPost'>[];
  zelEventId: number | string;
  size: number;
  page: number;
}

export interface ElectionPostDTO {
  electionPostId: number;
  title?: string;
  description?: string;
  /** How a ballot votes on it; a kind that the app does not know is left blank. */
  voteType?: 'ONE' | 'MULTI' | 'RANKED' | (string & {});
  numberOfMultiVotes?: number;
  /** Stands for the others where there is room for one. */
  randomCandidate?: { name?: string; logoUrl?: string } | null;
}

/** A candidacy, of one person or of several. */
export interface ElectionCandidateDTO {
  candidateId: number;
  name?: string;
  text?: string;
  logoUrl?: string;
  students?: StudentSmallDTO[];
}

export interface ElectionVoteDTO {
  /** Shown to the voter; the vote itself stays secret. */
  electionVoteId?: string | number;
  zelEvent?: { zelEventId: number };
  electionVoteItems?: ElectionVoteItemDTO[];
}
