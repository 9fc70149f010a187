import { failure, request, success } from '#/core/requests/actions';
import { MEMBERSHIP } from '#/core/requests/actionTypes';
import type { MembershipOfferDTO } from './types';

type OfferId = { membershipOfferId: number };
type PaymentId = { zelMemberPaymentId: number };

export const MembershipActions = {
  onGetMembershipOfferRequest: request<OfferId, MembershipOfferDTO>(MEMBERSHIP.GET_OFFER_REQUEST),
  onGetMembershipOfferSuccess: success<MembershipOfferDTO, OfferId>(MEMBERSHIP.GET_OFFER_SUCCESS),
  onGetMembershipOfferFailure: failure<OfferId>(MEMBERSHIP.GET_OFFER_FAILURE),

  onConfirmPaymentRequest: request<PaymentId>(MEMBERSHIP.CONFIRM_PAYMENT_REQUEST),
  onConfirmPaymentSuccess: success<unknown, PaymentId>(MEMBERSHIP.CONFIRM_PAYMENT_SUCCESS),
  onConfirmPaymentFailure: failure<PaymentId>(MEMBERSHIP.CONFIRM_PAYMENT_FAILURE),
};
