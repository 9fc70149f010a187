import type { TicketTypeDTO, ZelEventDTO } from '#/features/events/types';
import { t } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { ticketOrganiser } from './ticketOrganiser';
import type { TicketTypeForm } from './ticketTypeForm';

/** Nobody could pay a price where payments aren't open. One that is sold for already may stay. */
export function refusePrice(
  event: Partial<ZelEventDTO>,
  { ticketIsFree, ticketPrice }: TicketTypeForm,
  { ticketHasAPrice, ticketPrice: price }: Partial<TicketTypeDTO> = {},
) {
  const isSold = ticketHasAPrice && price === Number.parseInt(ticketPrice, 10);
  const isSoldElsewhere = event.ticketsHandledByZeltora === false;
  if (ticketIsFree || isSold || isSoldElsewhere || ticketOrganiser(event).chargesEnabled) return false;
  showAlert(t('zelEvent.editZelEvent.errorMessageCreateTitle'), t('zelEvent.editZelEvent.errorMessageBody'));
  return true;
}
