import type { TicketTypeDTO, ZelEventDTO } from '#/features/events/types';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { priceOf } from '../price';
import { ticketOrganiser } from '../tickets/ticketOrganiser';
import type { TicketTypeForm } from './ticketTypeForm';

/** Nobody could pay a price where payments aren't open. One that is sold for already may stay. */
export function refusePrice(
  event: Partial<ZelEventDTO>,
  { ticketIsFree, ticketPrice }: TicketTypeForm,
  { ticketHasAPrice, ticketPrice: price }: Partial<TicketTypeDTO> = {},
) {
  const isSold = ticketHasAPrice && price === priceOf(ticketPrice);
  const isSoldElsewhere = event.ticketsHandledByZeltora === false;
  if (ticketIsFree || isSold || isSoldElsewhere || ticketOrganiser(event).chargesEnabled) return false;
  showAlert(t('zelEvent.editZelEvent.errorMessageCreateTitle'), t('zelEvent.editZelEvent.errorMessageBody'));
  return true;
}
