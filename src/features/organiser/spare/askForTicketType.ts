import { type Ask, askTogether } from '#/core/requests/askTogether';
import { ZelEventActions } from '#/features/events/actions';
import { TicketActions } from '#/features/events/ticketActions';

/** The event with its ticket types, and how many tickets this one may have; without `ticketTypeId` a new one. */
export const askForTicketType = (zelEventId: number, ticketTypeId?: number): Ask =>
  askTogether(
    (cb) => ZelEventActions.onGetZelEventRequest({ zelEventId }, cb),
    (cb) => ZelEventActions.onGetZelEventTicketTypesRequest({ zelEventId }, cb),
    (cb) =>
      ticketTypeId
        ? TicketActions.onGetEditTicketTypeDataRequest({ zelEventId, ticketTypeId }, cb)
        : TicketActions.onGetCreateTicketTypeDataRequest({ zelEventId }, cb),
  );
