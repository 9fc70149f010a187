import { failure, request, success } from '#/core/actions';
import { MEMBERSHIP } from '#/core/actionTypes';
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

  /** A sheet has taken the money for a membership. Without a payment: the service knows of it too. */
  onSetUnconfirmedPaymentSuccess: success<{ zelMemberId: number } & Partial<PaymentId>>(
    MEMBERSHIP.SET_UNCONFIRMED_PAYMENT_SUCCESS,
  ),
};
