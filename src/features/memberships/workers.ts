import { apiClient } from '#/core/requests/apiClient';
import { listOf } from '#/core/requests/listOf';
import { url } from '#/core/requests/url';
import { workers } from '#/core/requests/workers';
import { untilAnswered } from '#/features/payments/untilAnswered';
import { UserActions } from '#/features/profile/actions';
import { MembershipActions } from './actions';
import type { MembershipOfferDTO, ZelMemberDTO } from './types';

const offerWorkers = workers(MembershipActions, {
  onGetMembershipOfferRequest: ({ membershipOfferId }, { signal }) =>
    apiClient.get<MembershipOfferDTO>(url`/api/membership/${membershipOfferId}/getFull`, { signal }),
  onConfirmPaymentRequest: ({ zelMemberPaymentId }) =>
    untilAnswered(() => apiClient.post('/api/membership/zelMemberPayment/paid', { zelMemberPaymentId })),
});

const ownWorkers = workers(UserActions, {
  onGetCurrentMembershipsRequest: (_, { signal }) => apiClient.get('/api/membership/zelCardAndMembers', { signal }),
  onGetZelCardInfoRequest: (_, { signal }) => apiClient.get('/api/membership/zelCard', { signal }),
  onGetCurrentUserMembershipsRequest: {
    send: (_, { signal }) => apiClient.get('/api/zelClub/loggedInZelMembers', { signal }),
    payload: (members: ZelMemberDTO[] | '') => listOf(members),
  },
  onGetCurrentUserClubMembershipRequest: {
    send: ({ zelClubId }, { signal }) => apiClient.get(url`/api/zelClub/${zelClubId}/loggedInZelMember`, { signal }),
    payload: (member: ZelMemberDTO | '') => member || {},
  },
});

export const membershipWorkers = [...offerWorkers, ...ownWorkers];
