import { t } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { settings } from '#/platform/settings';
import { shareText } from '#/platform/share';

/** Some tickets are sold on a page of their own, also to those who have no app. */
export async function shareTicketLink(productOfferId: number, name = '') {
  const link = `${settings.ticketPaymentHost}/ticket/?id=${productOfferId}`;
  try {
    await shareText({ message: t('zelTicket.shareTicketBody', { name, link }) });
  } catch (error) {
    showAlert(error instanceof Error ? error.message : String(error));
  }
}
