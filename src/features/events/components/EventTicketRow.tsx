import { CustomButton } from '#/components/buttons/CustomButton';
import { CustomText } from '#/components/text/CustomText';
import { getTicketReleaseShortFromDTString } from '#/core/dateTimeUtils';
import { useAppNavigation } from '#/core/navigation/routes';
import { useClock } from '#/core/useClock';
import { useTranslation } from '#/i18n';
import { ticketSale } from '../eventRules';
import { useEvent } from '../useEvent';
import { EventFact } from './EventFact';

/** How the tickets sell, and the way to them. */
export function EventTicketRow({ zelEventId }: { zelEventId: number }) {
  const { t } = useTranslation();
  const { push } = useAppNavigation();
  const event = useEvent(zelEventId);
  const { name, loggedInUserIsPromoter, newestTicketDate, latestTicketDate } = event;
  const sale = useClock(() => ticketSale(event));

  const dateOf = (date?: string) => ({ date: getTicketReleaseShortFromDTString(date ?? '') });
  const text = {
    none: () => t(loggedInUserIsPromoter ? 'zelTicket.noTicketsCreated' : 'zelTicket.eventMissingTickets'),
    soldOut: () => t('zelTicket.soldOut'),
    closed: () => t('zelTicket.releaseClosed', dateOf(latestTicketDate)),
    ahead: () => newestTicketDate && t('zelTicket.releaseShort', dateOf(newestTicketDate)),
    open: () => t('zelTicket.releaseOngoing'),
  }[sale]();
  const create = () => push('CreateProductOfferTicket', { entityId: zelEventId, entityType: 'ZEL_EVENT' });
  const show = () => push('ProductOfferTickets', { zelEventId, name });
  const action =
    sale === 'none' && loggedInUserIsPromoter
      ? { text: t('ticket.createTicket'), onPress: create }
      : (sale === 'ahead' || sale === 'open') && {
          text: t(sale === 'open' ? 'ticket.buyTicket' : 'ticket.showTickets'),
          onPress: show,
        };

  return (
    <EventFact icon="confirmation-number" end={action && <CustomButton type="blue" size="large" {...action} />}>
      <CustomText>{text}</CustomText>
    </EventFact>
  );
}
