/*
 * Maps each event request to the HTTP call that serves it. An entry is either a bare function from
 * the action's params to a promise, or an object whose `send` makes the call, while `payload`
 * reshapes the answer with the params at hand and `target` gives the key of what is changed. Reads
 * hand on the `signal` or the whole context, so that they can be aborted. Writes go through the
 * helpers for lost answers instead, along with whatever tells whether the change has already
 * arrived. The payloads made here are what zelEventSlice stores.
 */
import { nowAsServerText } from '#/core/dateTimeUtils';
import { apiClient } from '#/core/requests/apiClient';
import { getWhole } from '#/core/requests/getWhole';
import { listOf } from '#/core/requests/listOf';
import { createOnce, deleteOnce, orAgain, orFailed, orFound, sendOnce } from '#/core/requests/lostAnswers';
import { url } from '#/core/requests/url';
import { workers } from '#/core/requests/workers';
import type { Page } from '#/core/usePages';
import { ZelEventActions } from './actions';
import type { EventFormValues } from './editing/eventForm';
import { buildEventFormData, buildTicketTypeBody } from './editing/formBodies';
import type {
  ElectionCandidateDTO,
  ElectionPostDTO,
  ElectionVoteDTO,
  EventTicketDTO,
  TicketTypeDTO,
  ZelEventDTO,
} from './types';

/**
 * Keeps the ten characters of the day and sets the time to midnight, so that the search after a
 * creation also covers events from earlier today. It is a function because a constant would keep
 * the day on which the app was started.
 */
const startOfToday = () => `${nowAsServerText().slice(0, 10)} 00:00:00`;

/**
 * Adds the one field in which the two uses differ: a new event names its club (`zelClubId`), an
 * update the event itself (`zelEventId`). Callers must await it before they post.
 */
async function eventForm(values: EventFormValues, idField: string, id: number) {
  const form = await buildEventFormData(values);
  form.append(idField, String(id));
  return form;
}

/**
 * Takes the id first, so that the result fits `some` on the tickets both before and after sharing.
 */
const isTicket = (ticketId: number) => (ticket: EventTicketDTO) => ticket.id === ticketId;

export const eventWorkers = workers(ZelEventActions, {
  onGetZelEventRequest: ({ zelEventId }, { signal }) =>
    apiClient.get<ZelEventDTO>(url`/api/zelEvent/${zelEventId}`, { signal }),
  // The club's id is taken out for the path and everything else goes into the query. With only `{
  // zelClubId: 7 }` that is page 0 and size 10; filters that the caller adds follow them
  // unchanged.
  onGetClubEventsRequest: ({ zelClubId, page = 0, size = 10, ...query }, { signal }) =>
    apiClient.get<Page<ZelEventDTO>>(url`/api/zelClub/${zelClubId}/allZelEvents?${{ page, size, ...query }}`, {
      signal,
    }),
  onGetCompanyEventsRequest: ({ companyId, page = 0, size = 10, ...query }, { signal }) =>
    apiClient.get<Page<ZelEventDTO>>(url`/api/company/${companyId}/allZelEvents?${{ page, size, ...query }}`, {
      signal,
    }),
  onGetUserEventsRequest: (_, { signal }) => apiClient.get('/api/zelClub/userZelEvents', { signal }),
  // Asks for 5 events by default, not the 10 of the lists above.
  onGetEventRecommendationsRequest: ({ size = 5, page = 0, recommendationType }, { signal }) =>
    apiClient.get<Page<ZelEventDTO>>(url`/api/zelEvent/recommendations?${{ size, page, recommendationType }}`, {
      signal,
    }),
  onGetZelEventFeedRequest: {
    send: ({ zelEventId, size = 20, page = 0 }, { signal }) =>
      apiClient.get(url`/api/zelClub/feed/posts/zelEvent/${zelEventId}?size=${size}&page=${page}`, { signal }),
    // The params come as they were dispatched, without the defaults of `send`, so these are
    // repeated here. Both places must agree, or the stored page would differ from the one asked
    // for. An empty text in place of the posts goes through `listOf`.
    payload: (posts: [] | '', { zelEventId, size = 20, page = 0 }) => ({
      zelEventPosts: listOf(posts),
      zelEventId,
      size,
      page,
    }),
  },

  onCreateZelEventRequest: {
    // The club is split from the values because it belongs to the address and the form. `place`
    // lists up to 100 of the club's events from today on, and `id` and `name` say which fields
    // identify an entry there.
    send: ({ zelClubId, ...values }) =>
      createOnce<ZelEventDTO>(values, {
        // The form is built inside `send`, so each call posts one of its own.
        send: async () =>
          apiClient.post('/api/zelClub/v2/createZelEvent', await eventForm(values, 'zelClubId', zelClubId)),
        place: url`/api/zelClub/${zelClubId}/allZelEvents?${{ size: 100, fromDate: startOfToday() }}`,
        id: 'id',
        name: 'name',
      }),
    // A new event has no id yet, so all creations share this one text.
    target: () => 'new event',
  },
  onUpdateZelEventRequest: {
    send: ({ zelEventId, ...values }) =>
      orAgain<ZelEventDTO>(async () =>
        apiClient.post('/api/zelClub/v2/updateZelEvent', await eventForm(values, 'zelEventId', zelEventId)),
      ),
    // The same key as for changes of promoters, since this answer is stored on the same event.
    target: ({ zelEventId }) => zelEventId,
  },
  onDeleteZelEventRequest: {
    send: ({ zelEventId }) =>
      deleteOnce(() => apiClient.delete('/api/zelClub/deleteZelEvent', { data: { zelEventId } })),
    // Drops the server's answer and passes on the params, which name the deleted event.
    payload: (_, deleted) => deleted,
  },
  onGetEditZelEventDataRequest: ({ zelEventId }, { signal }) =>
    apiClient.get(url`/api/zelClub/editZelEventData/${zelEventId}`, { signal }),
  onAddZelEventPromoterRequest: {
    // Promoters are posted as a list, here of one. The second function reads the event again and
    // gives it back only if the student is among its promoters, otherwise undefined. Either way
    // the payload is a whole event, from which the reducer takes the new list.
    send: ({ zelEventId, studentId }) =>
      orFound<ZelEventDTO>(
        () => apiClient.post(url`/api/zelClub/zelEvent/${zelEventId}/addPromoters`, [{ studentId }]),
        async () => {
          const { data } = await apiClient.get<ZelEventDTO>(url`/api/zelEvent/${zelEventId}`);
          return data.zelEventPromoters?.some(({ student }) => student?.studentId === studentId) ? data : undefined;
        },
      ),
    // The answer holds all promoters, so it must not overtake that of another change.
    target: ({ zelEventId }) => zelEventId,
  },
  onRemoveZelEventPromoterRequest: {
    // `stays` is true unless the caller passes `loggedInUserIsPromoter: false`, which says that
    // the user gives up the role. Only then is the second argument of `deleteOnce` true.
    send: ({ zelEventId, studentId, loggedInUserIsPromoter: stays = true }) =>
      deleteOnce(
        () => apiClient.delete(url`/api/zelClub/zelEvent/${zelEventId}/deletePromoters`, { data: [{ studentId }] }),
        !stays,
      ),
    target: ({ zelEventId }) => zelEventId,
  },

  // Takes the whole context instead of the signal, and gives a plain list rather than a page: the
  // reducer maps over it directly.
  onGetEventElectionPostsRequest: ({ zelEventId }, context) =>
    getWhole<ElectionPostDTO>(url`/api/election/zelEvent/electionPosts/${zelEventId}`, context),
  onGetElectionPostCandidatesRequest: ({ electionPostId }, context) =>
    getWhole<ElectionCandidateDTO>(url`/api/election/electionPost/candidates/${electionPostId}`, context),
  /** A student has one ballot: the answer is the one that counts, which may have been cast on another phone. */
  onVoteElectionRequest: ({ zelEventId, electionVoteItems }) =>
    orFound<ElectionVoteDTO>(
      () => apiClient.post('/api/election/vote', { zelEvent: { zelEventId }, electionVoteItems }),
      async () => {
        const { data } = await apiClient.get<ElectionVoteDTO>(url`/api/election/zelEvent/${zelEventId}/getVote`);
        // Who has not voted gets an empty record.
        return data?.electionVoteId ? data : undefined;
      },
    ),
  onGetElectionVoteTicketRequest: {
    send: ({ zelEventId }, { signal }) => apiClient.get(url`/api/election/zelEvent/${zelEventId}/getVote`, { signal }),
    // An empty text becomes an empty object. It has no `electionVoteId`, so the reducer leaves the
    // ballot as it is.
    payload: (vote: object | '') => vote || {},
  },

  onGetZelEventTicketTypesRequest: {
    send: ({ zelEventId }, { signal }) => apiClient.get(url`/api/zelEvent/${zelEventId}/ticketTypes`, { signal }),
    payload: (types: [] | '') => listOf(types),
  },
  onCreateTicketTypeRequest: ({ zelEventId, ...values }) =>
    createOnce<TicketTypeDTO>(values, {
      send: () =>
        apiClient.post('/api/zelClub/v2/createTicketType', {
          ...buildTicketTypeBody(values),
          zelEvent: { zelEventId },
        }),
      place: url`/api/zelEvent/${zelEventId}/ticketTypes`,
      // This address answers with the ticket types themselves and needs no paging or dates, unlike
      // the list of a club's events.
      list: (place) => apiClient.get(place),
      id: 'id',
      name: 'name',
    }),
  // The id stands after the spread, so no field of the body can replace it.
  onUpdateTicketTypeRequest: ({ ticketTypeId, ...values }) =>
    orAgain(() => apiClient.post('/api/zelClub/v2/updateTicketType', { ...buildTicketTypeBody(values), ticketTypeId })),
  onGetUserTicketsRequest: {
    send: ({ zelEventId }, { signal }) => apiClient.get(url`/api/ticket/current?${{ zelEventId }}`, { signal }),
    payload: (tickets: [] | '') => listOf(tickets),
  },
  onShareTicketRequest: {
    // The key names both ticket and receiver, such as "ticket 12 to 34", so handing the same
    // ticket to somebody else counts as another action.
    send: ({ ticketId, studentId }) =>
      sendOnce<unknown, EventTicketDTO[]>({
        key: `ticket ${ticketId} to ${studentId}`,
        send: () => apiClient.post('/api/ticket/shareTicket', { ticketId, studentId }),
        // Looks at the user's tickets of all events, as the params name no event. With tickets 4
        // and 9 before and only 4 now, sharing 9 is found to be done. If 9 was not there before,
        // its absence proves nothing and `find` gives undefined.
        look: async () => listOf((await apiClient.get<EventTicketDTO[]>('/api/ticket/current')).data),
        // Who has handed it on has it no longer.
        find: (now, before) => (before.some(isTicket(ticketId)) && !now.some(isTicket(ticketId))) || undefined,
      }),
    payload: (_, shared) => shared,
  },
  // A reservation that nobody pays runs out.
  onReserveTicketRequest: ({ numberOfRequestedTickets, ticketTypeId, ticketCode }) =>
    orFailed(() =>
      apiClient.post('/api/ticket/reserveTickets', {
        numberOfRequestedTickets,
        ticketType: { ticketTypeId, ticketCode },
      }),
    ),
  onGetTicketReservationRequest: ({ ticketReservationId }, { signal }) =>
    apiClient.get(url`/api/ticket/ticketReservationRequest/${ticketReservationId}`, { signal }),
  // The server calls the reservation's id `ticketReservationRequestId`, so it is renamed here.
  onPayTicketRequest: ({ ticketReservationId }) =>
    orAgain(() => apiClient.post('/api/ticket/ticketsPaid', { ticketReservationRequestId: ticketReservationId })),
  onSubmitTicketFormRequest: (answers) => orAgain(() => apiClient.post('/api/dynamicInfo/createForTickets', answers)),
});
