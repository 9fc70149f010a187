import { apiClient } from '#/core/requests/apiClient';
import { ZelEventActions } from './actions';
import type { ZelEventState } from './eventRecords';
import { TicketActions } from './ticketActions';
import { ticketReducer } from './ticketSlice';
import { ticketWorkers } from './ticketWorkers';
import { zelEventReducer } from './zelEventSlice';

test('a ticket that is let in counts once, and a refused one not at all', () => {
  const event = { zelEventId: 5 };
  const use = (status: string, id: number) =>
    TicketActions.onUseTicketSuccess({ status, ticket: { id, ticketType: { id: 2 } } }, { ...event, identifier: 'x' });
  const actions = [
    ZelEventActions.onGetZelEventTicketTypesSuccess([{ id: 1 }, { id: 2, numberOfUsedTickets: 3 }], event),
    use('SUCCESS', 70),
    use('WRONG_TICKET_STATUS', 71),
  ];
  const { items } = actions.reduce(zelEventReducer, undefined as unknown as ZelEventState);
  expect(items[5].ticketTypes).toEqual([{ id: 1 }, { id: 2, numberOfUsedTickets: 4 }]);
  expect(Object.keys(actions.reduce(ticketReducer, { items: {} }).items)).toEqual(['70']);
});

test("what was reserved and is being paid is the buyer's, and counts as sold", () => {
  const ticketTypes = [{ id: 1 }, { id: 2, numberOfSoldTickets: 3, loggedInUserTicketsLeft: 4 }];
  const paid = { zelEventId: 5, ticketReservationId: 9, ticketId: 2, reservedTickets: [{ id: 70 }, { id: 71 }] };
  const actions = [
    ZelEventActions.onGetZelEventTicketTypesSuccess(ticketTypes, { zelEventId: 5 }),
    ZelEventActions.onPayTicketRequest(paid),
  ];
  const { items } = actions.reduce(zelEventReducer, undefined as unknown as ZelEventState);
  expect(items[5].ticketTypes).toEqual([{ id: 1 }, { id: 2, numberOfSoldTickets: 5, loggedInUserTicketsLeft: 2 }]);
  expect(items[5].loggedInUserTickets).toEqual(paid.reservedTickets);
});

test.each([
  [{ searchValue: '' }, 'size=20&page=0&ticketStatuses=PAID,USED'],
  [
    { searchValue: 'Åsa & co', size: 5, page: 2, ticketTypeIds: [3, 4] },
    'q=%C3%85sa%20%26%20co&size=5&page=2&ticketTypeIds=3,4&ticketStatuses=PAID,USED',
  ],
])('%j', (wanted, query) => {
  const get = jest.spyOn(apiClient, 'get').mockResolvedValue({ status: 200, data: {} } as never);
  const route = ticketWorkers.find(({ type }) => type === TicketActions.onSearchTicketsRequest.type);
  const params = { zelEventId: 5, ticketStatuses: ['PAID', 'USED'], ...wanted };
  void route?.send(params, { signal: new AbortController().signal });
  expect(get).toHaveBeenLastCalledWith(`/api/ticket/searchTickets?${query}`, expect.anything());
});
