import { askInTurn } from '#/core/requests/askInTurn';
import { ZelProductActions } from '#/features/shop/actions';
import type { ProductOfferDTO } from '#/features/shop/types';

/** Every change gives a ticket's questions another number, so the ticket is asked for it first. */
export const askForQuestions = (productOfferId: number) =>
  askInTurn<ProductOfferDTO>(
    (cb) => ZelProductActions.onGetProductOfferEditRequest({ productOfferId }, cb),
    (offer) => {
      const dynamicInfoId = offer?.dynamicInfo?.dynamicInfoId;
      return dynamicInfoId
        ? (cb) => ZelProductActions.onGetDynamicInfoRequest({ dynamicInfoId, productOfferId }, cb)
        : undefined;
    },
  );
