import { failure, request, success } from '#/core/requests/actions';
import { ZELEVENT } from '#/core/requests/actionTypes';
import type { Page } from '#/core/usePages';
import type { FeedPageParams } from '#/features/feed/types';
import type { StudentSmallDTO } from '#/features/profile/types';
import type { EventFormValues } from './editing/eventForm';
import type {
  ElectionCandidateDTO,
  ElectionPostDTO,
  ElectionVoteDTO,
  ElectionVoteItemDTO,
  EventFeedPage,
  EventId,
  EventTicketDTO,
  TicketTypeDTO,
  TicketTypeFormValues,
  ZelEventDTO,
} from './types';

interface PageParams {
  page?: number;
  size?: number;
}

/** `fromDate` leaves out what was over by then. */
interface ListParams extends PageParams {
  fromDate?: string;
  sort?: string;
}

type ClubEvents = ListParams & { zelClubId: number | string };
type CompanyEvents = ListParams & { companyId: number | string };
export type RecommendationType = 'RECOMMENDATIONS' | 'HAS_PRODUCTS' | 'PROMOTER';
type Recommendations = PageParams & { recommendationType?: RecommendationType; fromFeed?: boolean };
type NewPromoter = { zelEventId: number; studentId: number; userObject?: StudentSmallDTO };
/** Removing oneself says so: one does not run the event any more. */
type Promoter = { zelEventId: number; studentId: number; loggedInUserIsPromoter?: false };
type NewEvent = EventFormValues & { zelClubId: number };
type UpdatedEvent = EventFormValues & { zelEventId: number };
type DeletedEvent = { zelEventId: number; zelClubId?: number };
type ElectionPostId = { electionPostId: number };
type Ballot = { zelEventId: number; electionVoteItems: ElectionVoteItemDTO[] };
type SharedTicket = { ticketId: number; studentId: number; zelEventId?: number };
type NewTicketType = TicketTypeFormValues & { zelEventId: number };
type UpdatedTicketType = TicketTypeFormValues & { ticketTypeId: number };
type WantedTickets = { numberOfRequestedTickets: number; ticketTypeId: number; ticketCode?: string };
type Reservation = { ticketReservationId: number };
/** `ticketId` is the type of the tickets. */
type PaidTickets = Reservation & { zelEventId?: number; ticketId?: number; reservedTickets?: EventTicketDTO[] };

export interface UserEventLists {
  zelEventFollowing?: ZelEventDTO[];
  zelEventAttending?: ZelEventDTO[];
  zelEventPromoting?: ZelEventDTO[];
  zelEventsRecommendation?: ZelEventDTO[];
}

export const ZelEventActions = {
  onGetZelEventRequest: request<EventId, ZelEventDTO>(ZELEVENT.GET_REQUEST),
  onGetZelEventSuccess: success<ZelEventDTO, EventId>(ZELEVENT.GET_SUCCESS),
  onGetZelEventFailure: failure<EventId>(ZELEVENT.GET_FAILURE),

  onGetClubEventsRequest: request<ClubEvents, Page<ZelEventDTO>>(ZELEVENT.GET_CLUB_REQUEST),
  onGetClubEventsSuccess: success<Page<ZelEventDTO>, ClubEvents>(ZELEVENT.GET_CLUB_SUCCESS),
  onGetClubEventsFailure: failure<ClubEvents>(ZELEVENT.GET_CLUB_FAILURE),

  onGetCompanyEventsRequest: request<CompanyEvents, Page<ZelEventDTO>>(ZELEVENT.GET_COMPANY_REQUEST),
  onGetCompanyEventsSuccess: success<Page<ZelEventDTO>, CompanyEvents>(ZELEVENT.GET_COMPANY_SUCCESS),
  onGetCompanyEventsFailure: failure<CompanyEvents>(ZELEVENT.GET_COMPANY_FAILURE),

  onGetUserEventsRequest: request<Record<string, never>, UserEventLists>(ZELEVENT.GET_USER_REQUEST),
  onGetUserEventsSuccess: success<UserEventLists>(ZELEVENT.GET_USER_SUCCESS),
  onGetUserEventsFailure: failure(ZELEVENT.GET_USER_FAILURE),

  onGetEventRecommendationsRequest: request<Recommendations, Page<ZelEventDTO>>(ZELEVENT.GET_RECOMMENDATIONS_REQUEST),
  onGetEventRecommendationsSuccess: success<Page<ZelEventDTO>, Recommendations>(ZELEVENT.GET_RECOMMENDATIONS_SUCCESS),
  onGetEventRecommendationsFailure: failure<Recommendations>(ZELEVENT.GET_RECOMMENDATIONS_FAILURE),

  onGetZelEventFeedRequest: request<EventId & FeedPageParams, EventFeedPage>(ZELEVENT.GET_FEED_REQUEST),
  onGetZelEventFeedSuccess: success<EventFeedPage, EventId & PageParams>(ZELEVENT.GET_FEED_SUCCESS),
  onGetZelEventFeedFailure: failure<EventId & PageParams>(ZELEVENT.GET_FEED_FAILURE),

  onCreateZelEventRequest: request<NewEvent, ZelEventDTO>(ZELEVENT.CREATE_REQUEST),
  onCreateZelEventSuccess: success<ZelEventDTO, NewEvent>(ZELEVENT.CREATE_SUCCESS),
  onCreateZelEventFailure: failure<NewEvent>(ZELEVENT.CREATE_FAILURE),

  onUpdateZelEventRequest: request<UpdatedEvent, ZelEventDTO>(ZELEVENT.UPDATE_REQUEST),
  onUpdateZelEventSuccess: success<ZelEventDTO, UpdatedEvent>(ZELEVENT.UPDATE_SUCCESS),
  onUpdateZelEventFailure: failure<UpdatedEvent>(ZELEVENT.UPDATE_FAILURE),

  onDeleteZelEventRequest: request<DeletedEvent, DeletedEvent>(ZELEVENT.DELETE_REQUEST),
  onDeleteZelEventSuccess: success<DeletedEvent, DeletedEvent>(ZELEVENT.DELETE_SUCCESS),
  onDeleteZelEventFailure: failure<DeletedEvent>(ZELEVENT.DELETE_FAILURE),

  /** What the event's form may not go below. */
  onGetEditZelEventDataRequest: request<EventId, { minNumberOfAllowedTickets?: number }>(
    ZELEVENT.GET_EDIT_DATA_REQUEST,
  ),
  onGetEditZelEventDataSuccess: success<{ minNumberOfAllowedTickets?: number }, EventId>(
    ZELEVENT.GET_EDIT_DATA_SUCCESS,
  ),
  onGetEditZelEventDataFailure: failure<EventId>(ZELEVENT.GET_EDIT_DATA_FAILURE),

  onAddZelEventPromoterRequest: request<NewPromoter, ZelEventDTO>(ZELEVENT.ADD_PROMOTER_REQUEST),
  onAddZelEventPromoterSuccess: success<ZelEventDTO, NewPromoter>(ZELEVENT.ADD_PROMOTER_SUCCESS),
  onAddZelEventPromoterFailure: failure<NewPromoter>(ZELEVENT.ADD_PROMOTER_FAILURE),

  onRemoveZelEventPromoterRequest: request<Promoter, unknown>(ZELEVENT.REMOVE_PROMOTER_REQUEST),
  onRemoveZelEventPromoterSuccess: success<unknown, Promoter>(ZELEVENT.REMOVE_PROMOTER_SUCCESS),
  onRemoveZelEventPromoterFailure: failure<Promoter>(ZELEVENT.REMOVE_PROMOTER_FAILURE),

  onGetEventElectionPostsRequest: request<EventId, ElectionPostDTO[]>(ZELEVENT.GET_ELECTION_POSTS_REQUEST),
  onGetEventElectionPostsSuccess: success<ElectionPostDTO[], EventId>(ZELEVENT.GET_ELECTION_POSTS_SUCCESS),
  onGetEventElectionPostsFailure: failure<EventId>(ZELEVENT.GET_ELECTION_POSTS_FAILURE),

  onGetElectionPostCandidatesRequest: request<ElectionPostId, ElectionCandidateDTO[]>(
    ZELEVENT.GET_ELECTION_POST_CANDIDATES_REQUEST,
  ),
  onGetElectionPostCandidatesSuccess: success<ElectionCandidateDTO[], ElectionPostId>(
    ZELEVENT.GET_ELECTION_POST_CANDIDATES_SUCCESS,
  ),
  onGetElectionPostCandidatesFailure: failure<ElectionPostId>(ZELEVENT.GET_ELECTION_POST_CANDIDATES_FAILURE),

  onVoteElectionRequest: request<Ballot, ElectionVoteDTO>(ZELEVENT.VOTE_ELECTION_REQUEST),
  onVoteElectionSuccess: success<ElectionVoteDTO, Ballot>(ZELEVENT.VOTE_ELECTION_SUCCESS),
  onVoteElectionFailure: failure<Ballot>(ZELEVENT.VOTE_ELECTION_FAILURE),

  /** The ballot that the student has cast; without one the answer is empty. */
  onGetElectionVoteTicketRequest: request<EventId, ElectionVoteDTO>(ZELEVENT.GET_ELECTION_VOTE_TICKET_REQUEST),
  onGetElectionVoteTicketSuccess: success<ElectionVoteDTO, EventId>(ZELEVENT.GET_ELECTION_VOTE_TICKET_SUCCESS),
  onGetElectionVoteTicketFailure: failure<EventId>(ZELEVENT.GET_ELECTION_VOTE_TICKET_FAILURE),

  // Tickets of the first generation.

  onGetZelEventTicketTypesRequest: request<EventId, TicketTypeDTO[]>(ZELEVENT.GET_TICKETTYPES_REQUEST),
  onGetZelEventTicketTypesSuccess: success<TicketTypeDTO[], EventId>(ZELEVENT.GET_TICKETTYPES_SUCCESS),
  onGetZelEventTicketTypesFailure: failure<EventId>(ZELEVENT.GET_TICKETTYPES_FAILURE),

  onCreateTicketTypeRequest: request<NewTicketType, TicketTypeDTO>(ZELEVENT.CREATE_TICKET_TYPE_REQUEST),
  onCreateTicketTypeSuccess: success<TicketTypeDTO, NewTicketType>(ZELEVENT.CREATE_TICKET_TYPE_SUCCESS),
  onCreateTicketTypeFailure: failure<NewTicketType>(ZELEVENT.CREATE_TICKET_TYPE_FAILURE),

  onUpdateTicketTypeRequest: request<UpdatedTicketType, TicketTypeDTO>(ZELEVENT.UPDATE_TICKET_TYPE_REQUEST),
  onUpdateTicketTypeSuccess: success<TicketTypeDTO, UpdatedTicketType>(ZELEVENT.UPDATE_TICKET_TYPE_SUCCESS),
  onUpdateTicketTypeFailure: failure<UpdatedTicketType>(ZELEVENT.UPDATE_TICKET_TYPE_FAILURE),

  onGetUserTicketsRequest: request<Partial<EventId>, EventTicketDTO[]>(ZELEVENT.GET_USER_TICKETS_REQUEST),
  onGetUserTicketsSuccess: success<EventTicketDTO[], Partial<EventId>>(ZELEVENT.GET_USER_TICKETS_SUCCESS),
  onGetUserTicketsFailure: failure<Partial<EventId>>(ZELEVENT.GET_USER_TICKETS_FAILURE),

  onShareTicketRequest: request<SharedTicket, SharedTicket>(ZELEVENT.SHARE_TICKET_REQUEST),
  onShareTicketSuccess: success<SharedTicket, SharedTicket>(ZELEVENT.SHARE_TICKET_SUCCESS),
  onShareTicketFailure: failure<SharedTicket>(ZELEVENT.SHARE_TICKET_FAILURE),

  onReserveTicketRequest: request<WantedTickets, unknown>(ZELEVENT.RESERVE_TICKET_REQUEST),
  onReserveTicketSuccess: success<unknown, WantedTickets>(ZELEVENT.RESERVE_TICKET_SUCCESS),
  onReserveTicketFailure: failure<WantedTickets>(ZELEVENT.RESERVE_TICKET_FAILURE),

  onGetTicketReservationRequest: request<Reservation, unknown>(ZELEVENT.GET_TICKET_RESERVATION_REQUEST),
  onGetTicketReservationSuccess: success<unknown, Reservation>(ZELEVENT.GET_TICKET_RESERVATION_SUCCESS),
  onGetTicketReservationFailure: failure<Reservation>(ZELEVENT.GET_TICKET_RESERVATION_FAILURE),

  onUpdateTicketReservationStartedRequest: request<Reservation>(ZELEVENT.UPDATE_TICKET_RESERVATION_STARTED_REQUEST),

  onPayTicketRequest: request<PaidTickets, unknown>(ZELEVENT.PAY_TICKET_REQUEST),
  onPayTicketSuccess: success<unknown, PaidTickets>(ZELEVENT.PAY_TICKET_SUCCESS),
  onPayTicketFailure: failure<PaidTickets>(ZELEVENT.PAY_TICKET_FAILURE),

  onSubmitTicketFormRequest: request<object, unknown>(ZELEVENT.SUBMIT_TICKET_FORM_REQUEST),
  onSubmitTicketFormSuccess: success<unknown, object>(ZELEVENT.SUBMIT_TICKET_FORM_SUCCESS),
  onSubmitTicketFormFailure: failure<object>(ZELEVENT.SUBMIT_TICKET_FORM_FAILURE),
};
