import { apiClient } from '#/core/apiClient';
import { nowAsServerText } from '#/core/dateTimeUtils';
import { getWhole } from '#/core/getWhole';
import type { Page } from '#/core/hooks';
import { listOf } from '#/core/listOf';
import { createOnce, deleteOnce } from '#/core/lostAnswers';
import { url } from '#/core/url';
import { workers } from '#/core/workers';
import { ZelEventActions } from './actions';
import { buildEventFormData, buildTicketTypeBody } from './eventForms';
import type { ElectionCandidateDTO, ElectionPostDTO, EventFormValues, TicketTypeDTO, ZelEventDTO } from './types';

const startOfToday = () => `${nowAsServerText().slice(0, 10)} 00:00:00`;

async function eventForm(values: EventFormValues, idField: string, id: number) {
  const form = await buildEventFormData(values);
  form.append(idField, String(id));
  return form;
}

export const eventWorkers = workers(ZelEventActions, {
  onGetZelEventRequest: ({ zelEventId }, { signal }) =>
    apiClient.get<ZelEventDTO>(url`/api/zelEvent/${zelEventId}`, { signal }),
  onGetClubEventsRequest: ({ zelClubId, page = 0, size = 10, ...query }, { signal }) =>
    apiClient.get<Page<ZelEventDTO>>(url`/api/zelClub/${zelClubId}/allZelEvents?${{ page, size, ...query }}`, {
      signal,
    }),
  onGetCompanyEventsRequest: ({ companyId, page = 0, size = 10, ...query }, { signal }) =>
    apiClient.get<Page<ZelEventDTO>>(url`/api/company/${companyId}/allZelEvents?${{ page, size, ...query }}`, {
      signal,
    }),
  onGetUserEventsRequest: (_, { signal }) => apiClient.get('/api/zelClub/userZelEvents', { signal }),
  onGetEventRecommendationsRequest: ({ size = 5, page = 0, recommendationType }, { signal }) =>
    apiClient.get<Page<ZelEventDTO>>(url`/api/zelEvent/recommendations?${{ size, page, recommendationType }}`, {
      signal,
    }),
  onGetZelEventFeedRequest: {
    send: ({ zelEventId, size = 20, page = 0 }, { signal }) =>
      apiClient.get(url`/api/zelClub/feed/posts/zelEvent/${zelEventId}?size=${size}&page=${page}`, { signal }),
    payload: (posts: [] | '', { zelEventId, size = 20, page = 0 }) => ({
      zelEventPosts: listOf(posts),
      zelEventId,
      size,
      page,
    }),
  },

  onCreateZelEventRequest: {
    send: ({ zelClubId, ...values }) =>
      createOnce<ZelEventDTO>(values, {
        send: async () =>
          apiClient.post('/api/zelClub/v2/createZelEvent', await eventForm(values, 'zelClubId', zelClubId)),
        place: url`/api/zelClub/${zelClubId}/allZelEvents?${{ size: 100, fromDate: startOfToday() }}`,
        id: 'id',
        name: 'name',
      }),
    target: () => 'new event',
  },
  onUpdateZelEventRequest: {
    send: async ({ zelEventId, ...values }) =>
      apiClient.post<ZelEventDTO>('/api/zelClub/v2/updateZelEvent', await eventForm(values, 'zelEventId', zelEventId)),
    target: ({ zelEventId }) => zelEventId,
  },
  onDeleteZelEventRequest: {
    send: ({ zelEventId }) =>
      deleteOnce(() => apiClient.delete('/api/zelClub/deleteZelEvent', { data: { zelEventId } })),
    payload: (_, deleted) => deleted,
  },
  onGetEditZelEventDataRequest: ({ zelEventId }, { signal }) =>
    apiClient.get(url`/api/zelClub/editZelEventData/${zelEventId}`, { signal }),
  onAddZelEventPromoterRequest: {
    send: ({ zelEventId, studentId }) =>
      apiClient.post<ZelEventDTO>(url`/api/zelClub/zelEvent/${zelEventId}/addPromoters`, [{ studentId }]),
    // The answer holds all promoters, so it must not overtake that of another change.
    target: ({ zelEventId }) => zelEventId,
  },
  onRemoveZelEventPromoterRequest: {
    send: ({ zelEventId, studentId, loggedInUserIsPromoter: stays = true }) =>
      deleteOnce(
        () => apiClient.delete(url`/api/zelClub/zelEvent/${zelEventId}/deletePromoters`, { data: [{ studentId }] }),
        !stays,
      ),
    target: ({ zelEventId }) => zelEventId,
  },

  onGetEventElectionPostsRequest: ({ zelEventId }, context) =>
    getWhole<ElectionPostDTO>(url`/api/election/zelEvent/electionPosts/${zelEventId}`, context),
  onGetElectionPostCandidatesRequest: ({ electionPostId }, context) =>
    getWhole<ElectionCandidateDTO>(url`/api/election/electionPost/candidates/${electionPostId}`, context),
  onVoteElectionRequest: ({ zelEventId, electionVoteItems }) =>
    apiClient.post('/api/election/vote', { zelEvent: { zelEventId }, electionVoteItems }),
  onGetElectionVoteTicketRequest: {
    send: ({ zelEventId }, { signal }) => apiClient.get(url`/api/election/zelEvent/${zelEventId}/getVote`, { signal }),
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
      list: (place) => apiClient.get(place),
      id: 'id',
      name: 'name',
    }),
  onUpdateTicketTypeRequest: ({ ticketTypeId, ...values }) =>
    apiClient.post('/api/zelClub/v2/updateTicketType', { ...buildTicketTypeBody(values), ticketTypeId }),
  onGetUserTicketsRequest: {
    send: ({ zelEventId }, { signal }) => apiClient.get(url`/api/ticket/current?${{ zelEventId }}`, { signal }),
    payload: (tickets: [] | '') => listOf(tickets),
  },
  onShareTicketRequest: {
    send: ({ ticketId, studentId }) => apiClient.post('/api/ticket/shareTicket', { ticketId, studentId }),
    payload: (_, shared) => shared,
  },
  onReserveTicketRequest: ({ numberOfTickets, ticketTypeId, ticketCode }) =>
    apiClient.post('/api/ticket/reserveTickets', {
      numberOfRequestedTickets: numberOfTickets,
      ticketType: { ticketTypeId, ticketCode },
    }),
  onGetTicketReservationRequest: ({ ticketReservationId }, { signal }) =>
    apiClient.get(url`/api/ticket/ticketReservationRequest/${ticketReservationId}`, { signal }),
  onPayTicketRequest: ({ ticketReservationId }) =>
    apiClient.post('/api/ticket/ticketsPaid', { ticketReservationRequestId: ticketReservationId }),
  onSubmitTicketFormRequest: (answers) => apiClient.post('/api/dynamicInfo/createForTickets', answers),
});
