/*
 * Binds request actions to the API calls that serve them, in two groups: the offer a buyer looks
 * at together with the confirming of a payment, and the signed-in student's own memberships and
 * card. Most calls are handed the request's `signal`, and the two for offers and payments go
 * through `untilAnswered`. Both groups leave as one list.
 */
import { apiClient } from '#/core/requests/apiClient';
import { listOf } from '#/core/requests/listOf';
import { untilAnswered } from '#/core/requests/untilAnswered';
import { url } from '#/core/requests/url';
import { workers } from '#/core/requests/workers';
import { UserActions } from '#/features/profile/actions';
import { MembershipActions } from './actions';
import type { MembershipOfferDTO, ZelMemberDTO } from './types';

const offerWorkers = workers(MembershipActions, {
  onGetMembershipOfferRequest: ({ membershipOfferId }, { signal }) =>
    untilAnswered(
      () =>
        apiClient.get<MembershipOfferDTO>(url`/api/membership/${membershipOfferId}/getFull`, {
          signal,
          // Buyers wait for it.
          timeLimit: 10_000,
        }),
      signal,
    ),
  // Takes no `signal`, unlike the offer above, so nothing here ties the confirmation to the
  // request being called off.
  onConfirmPaymentRequest: ({ zelMemberPaymentId }) =>
    untilAnswered(() => apiClient.post('/api/membership/zelMemberPayment/paid', { zelMemberPaymentId })),
});

const ownWorkers = workers(UserActions, {
  onGetCurrentMembershipsRequest: (_, { signal }) => apiClient.get('/api/membership/zelCardAndMembers', { signal }),
  onGetZelCardInfoRequest: (_, { signal }) => apiClient.get('/api/membership/zelCard', { signal }),
  onGetCurrentUserMembershipsRequest: {
    send: (_, { signal }) => apiClient.get('/api/zelClub/loggedInZelMembers', { signal }),
    // The service may send an empty string in place of the members, which `listOf` takes in before
    // the reducers see it.
    payload: (members: ZelMemberDTO[] | '') => listOf(members),
  },
  onGetCurrentUserClubMembershipRequest: {
    send: ({ zelClubId }, { signal }) => apiClient.get(url`/api/zelClub/${zelClubId}/loggedInZelMember`, { signal }),
    // An empty string stands for no membership in this club, and becomes a record without fields.
    payload: (member: ZelMemberDTO | '') => member || {},
  },
});

export const membershipWorkers = [...offerWorkers, ...ownWorkers];
