import { apiClient } from '#/core/apiClient';
import { url } from '#/core/url';
import { workers } from '#/core/workers';
import { MembershipActions } from './actions';
import type { MembershipOfferDTO } from './types';

export const membershipWorkers = workers(MembershipActions, {
  onGetMembershipOfferRequest: ({ membershipOfferId }, { signal }) =>
    apiClient.get<MembershipOfferDTO>(url`/api/membership/${membershipOfferId}/getFull`, { signal }),
  onConfirmPaymentRequest: ({ zelMemberPaymentId }) =>
    apiClient.post('/api/membership/zelMemberPayment/paid', { zelMemberPaymentId }),
});
