import { apiClient } from '#/core/apiClient';
import { url } from '#/core/url';
import { taken, workers } from '#/core/workers';
import { MembershipActions } from './actions';
import type { MembershipOfferDTO } from './types';

export const membershipWorkers = workers(MembershipActions, {
  onGetMembershipOfferRequest: ({ membershipOfferId }, { signal }) =>
    apiClient.get<MembershipOfferDTO>(url`/api/membership/${membershipOfferId}/getFull`, { signal }),
  onConfirmPaymentRequest: {
    send: ({ zelMemberPaymentId }) => apiClient.post('/api/membership/zelMemberPayment/paid', { zelMemberPaymentId }),
    payload: taken,
  },
});
