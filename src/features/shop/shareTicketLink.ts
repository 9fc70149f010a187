import { shareMessage } from '#/core/shareMessage';
import { t } from '#/i18n';
import { settings } from '#/platform/settings';

/** Some tickets are sold on a page of their own, also to those who have no app. */
export const shareTicketLink = (productOfferId: number, name = '') =>
  shareMessage(
    t('zelTicket.shareTicketBody', { name, link: `${settings.ticketPaymentHost}/ticket/?id=${productOfferId}` }),
  );
