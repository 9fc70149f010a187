import type { Ask } from '#/core/requests/askTogether';
import { dispatch } from '#/core/store';
import { ZelProductActions } from '#/features/shop/actions';

/** Every change gives a ticket's questions another number, so the ticket is asked for it first. */
export const askForQuestions =
  (productOfferId: number): Ask =>
  (cb) =>
    ZelProductActions.onGetProductOfferEditRequest({ productOfferId }, (error, offer) => {
      const dynamicInfoId = offer?.dynamicInfo?.dynamicInfoId;
      if (dynamicInfoId) dispatch(ZelProductActions.onGetDynamicInfoRequest({ dynamicInfoId, productOfferId }, cb));
      else cb(error);
    });
