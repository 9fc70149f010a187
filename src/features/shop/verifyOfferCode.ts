import { apiClient } from '#/core/requests/apiClient';
import { heard, RequestError } from '#/core/requests/RequestError';
import { tellFailure } from '#/core/requests/tellFailure';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';

const CODES = {
  /** Typed, */
  productCode: { path: '/api/product/verifyProductCode', wrong: 'zelEvent.buyTicket.submitTicketCodeError' },
  /** or scanned. */
  qrCode: { path: '/api/product/verifyQrCode', wrong: 'zelProduct.verifyQrCodeError' },
} as const;

export type OfferCode = Partial<Record<keyof typeof CODES, string>>;

/** Whether the service opens the offer to the code. Why it doesn't is told here. */
export async function verifyOfferCode(productOfferId: number, code: OfferCode) {
  const { path, wrong } = CODES[code.qrCode ? 'qrCode' : 'productCode'];
  const params = { productOfferId, ...code };
  try {
    heard(await apiClient.post(path, params));
    return true;
  } catch (error) {
    if (error instanceof RequestError && error.isRefusal) showAlert(t(wrong));
    else tellFailure(error);
    return false;
  }
}
