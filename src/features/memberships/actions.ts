import { failure, request, success } from '#/core/actions';
import { MEMBERSHIP } from '#/core/actionTypes';
import type { MembershipOfferDTO } from './types';

type OfferId = { membershipOfferId: number };

export const MembershipActions = {
  onGetMembershipOfferRequest: request<OfferId, MembershipOfferDTO>(MEMBERSHIP.GET_OFFER_REQUEST),
  onGetMembershipOfferSuccess: success<MembershipOfferDTO, OfferId>(MEMBERSHIP.GET_OFFER_SUCCESS),
  onGetMembershipOfferFailure: failure<OfferId>(MEMBERSHIP.GET_OFFER_FAILURE),
};
