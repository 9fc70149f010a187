/*
 * Tells how each request in `TicketActions` is sent and, where needed, how its answer is put in
 * shape. Reads and searches pass on the `signal`, so they can be aborted. Using a ticket and
 * undoing that take none, as the server may have made the change already.
 */
import { apiClient } from '#/core/requests/apiClient';
import { listOf } from '#/core/requests/listOf';
import { orAgain, orFailed } from '#/core/requests/lostAnswers';
import { url } from '#/core/requests/url';
import { workers } from '#/core/requests/workers';
import type { Page } from '#/core/usePages';
import { TicketActions, type TicketUse } from './ticketActions';
import type { EventTicketDTO } from './types';

export const ticketWorkers = workers(TicketActions, {
  onGetTicketsRequest: {
    send: ({ zelEventId }, { signal }) => apiClient.get(url`/api/ticket/zelEvent/${zelEventId}/tickets`, { signal }),
    // The answer may be an empty text instead of a list, so it goes through `listOf` first.
    payload: (tickets: [] | '') => listOf(tickets),
  },
  onGetCreateTicketTypeDataRequest: {
    send: ({ zelEventId }, { signal }) =>
      apiClient.get(url`/api/zelClub/createTicketTypeData/${zelEventId}`, { signal }),
    // An empty text is falsy and becomes `{}`, so readers get an object with no limits set.
    payload: (limits: object | '') => limits || {},
  },
  onGetEditTicketTypeDataRequest: {
    send: ({ ticketTypeId }, { signal }) =>
      apiClient.get(url`/api/zelClub/editTicketTypeData/${ticketTypeId}`, { signal }),
    payload: (limits: object | '') => limits || {},
  },
  onUseTicketRequest: {
    // Passed as a function, so the wrapper starts the call itself. Undoing a use has another
    // wrapper, `orAgain`; the two aren't interchangeable.
    send: ({ identifier, ticketTypeIds }) =>
      orFailed(() => apiClient.post<TicketUse>('/api/ticket/v2/useTicket', { identifier, ticketTypeIds })),
    // The code, not the event, is the target, so two tickets at one door have different ones.
    target: ({ identifier }) => identifier,
  },
  onUnUseTicketRequest: {
    // The body is the bare code.
    send: ({ identifier }) =>
      orAgain(() => apiClient.post<EventTicketDTO>('/api/ticket/unUseTicket', JSON.stringify(identifier))),
    target: ({ identifier }) => identifier,
  },
  onSearchTicketsRequest: {
    // `searchValue` goes into the address as `q`. A search for "an" with nothing else set asks
    // with `q` "an", `size` 20 and `page` 0.
    send: ({ searchValue: q, size = 20, page = 0, ticketTypeIds, ticketStatuses }, { signal }) =>
      apiClient.get<Page<EventTicketDTO>>(
        url`/api/ticket/searchTickets?${{ q, size, page, ticketTypeIds, ticketStatuses }}`,
        { signal },
      ),
    policy: 'search',
  },
  onSearchReceiversRequest: {
    send: ({ ticketTypeId, q }, { signal }) =>
      apiClient.get(url`/api/student/search/ticketType/${ticketTypeId}?q=${q}&page=0&size=40`, { signal }),
    policy: 'search',
  },
});
