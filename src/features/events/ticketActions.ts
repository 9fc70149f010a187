/*
 * Declares the actions for reading, using and searching tickets of the first generation. A request
 * is typed with what is sent and then what is answered; a success turns the two round, and a
 * failure keeps just what was sent. Nothing is sent or stored here: `ticketWorkers` makes the
 * calls, and `ticketReducer` keeps the tickets that some of the successes bring. The search for
 * receivers has no success action, so its answer never reaches that reducer.
 */
import { failure, request, success } from '#/core/requests/actions';
import { TICKET } from '#/core/requests/actionTypes';
import type { Page } from '#/core/usePages';
import type { StudentSmallDTO } from '#/features/profile/types';
import type { EventId, EventTicketDTO } from './types';

/**
 * Either limit may be missing, as the worker turns an empty answer into `{}`. A form must manage
 * without them.
 */
interface TicketLimits {
  maxNumberOfAllowedTickets?: number;
  minNumberOfAllowedTickets?: number;
}

/** Anything but "SUCCESS" says why the guest was not let in. */
export interface TicketUse {
  status: string;
  /**
   * Optional even beside "SUCCESS", which is why the reducer checks both before it stores
   * anything.
   */
  ticket?: EventTicketDTO;
}

/**
 * Names one ticket by its code. The event id travels with the action, but the workers send the
 * code without it.
 */
type TicketCode = EventId & { identifier: string };
/**
 * The address is built from `ticketTypeId` alone; here too the event id just goes along with the
 * action.
 */
type TypeOfEvent = EventId & { ticketTypeId: number };
/**
 * A search without `page` and `size` gets page 0 with 20 tickets from the worker. Statuses must be
 * given, while the ticket types may be left out.
 */
type TicketSearch = EventId & {
  searchValue: string;
  size?: number;
  page?: number;
  ticketTypeIds?: number[];
  ticketStatuses: string[];
};
/**
 * Has no page or size, because the worker fixes them: the first 40 matches are what one can get.
 */
type ReceiverSearch = { ticketTypeId: number; q: string };

/** The door of the first generation of tickets. Today's are what a shop sells, and have a door of their own. */
export const TicketActions = {
  onGetTicketsRequest: request<EventId, EventTicketDTO[]>(TICKET.GET_TICKETS_REQUEST),
  onGetTicketsSuccess: success<EventTicketDTO[], EventId>(TICKET.GET_TICKETS_SUCCESS),
  onGetTicketsFailure: failure<EventId>(TICKET.GET_TICKETS_FAILURE),

  /** How many tickets the form of a type may ask for. */
  onGetCreateTicketTypeDataRequest: request<EventId, TicketLimits>(TICKET.GET_CREATE_TYPE_DATA_REQUEST),
  onGetCreateTicketTypeDataSuccess: success<TicketLimits, EventId>(TICKET.GET_CREATE_TYPE_DATA_SUCCESS),
  onGetCreateTicketTypeDataFailure: failure<EventId>(TICKET.GET_CREATE_TYPE_DATA_FAILURE),

  onGetEditTicketTypeDataRequest: request<TypeOfEvent, TicketLimits>(TICKET.GET_EDIT_TYPE_DATA_REQUEST),
  onGetEditTicketTypeDataSuccess: success<TicketLimits, TypeOfEvent>(TICKET.GET_EDIT_TYPE_DATA_SUCCESS),
  onGetEditTicketTypeDataFailure: failure<TypeOfEvent>(TICKET.GET_EDIT_TYPE_DATA_FAILURE),

  onUseTicketRequest: request<TicketCode & { ticketTypeIds: number[] }, TicketUse>(TICKET.USE_TICKET_REQUEST),
  onUseTicketSuccess: success<TicketUse, TicketCode>(TICKET.USE_TICKET_SUCCESS),
  onUseTicketFailure: failure<TicketCode>(TICKET.USE_TICKET_FAILURE),

  onUnUseTicketRequest: request<TicketCode, EventTicketDTO>(TICKET.UNUSE_TICKET_REQUEST),
  onUnUseTicketSuccess: success<EventTicketDTO, TicketCode>(TICKET.UNUSE_TICKET_SUCCESS),
  onUnUseTicketFailure: failure<TicketCode>(TICKET.UNUSE_TICKET_FAILURE),

  onSearchTicketsRequest: request<TicketSearch, Page<EventTicketDTO>>(TICKET.SEARCH_REQUEST),
  onSearchTicketsSuccess: success<Page<EventTicketDTO>, TicketSearch>(TICKET.SEARCH_SUCCESS),
  onSearchTicketsFailure: failure<TicketSearch>(TICKET.SEARCH_FAILURE),

  /** Who may be given a ticket of the type. */
  onSearchReceiversRequest: request<ReceiverSearch, Page<StudentSmallDTO>>(TICKET.SEARCH_RECEIVERS_REQUEST),
  onSearchReceiversFailure: failure<ReceiverSearch>(TICKET.SEARCH_RECEIVERS_FAILURE),
};
