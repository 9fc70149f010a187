import { createReducer } from '@reduxjs/toolkit';
import { mergeRecord } from '#/core/mergeRecord';
import { success } from '#/core/requests/actions';
import { ZELPRODUCT } from '#/core/requests/actionTypes';
import { ZelClubActions } from '#/features/clubs/actions';
import { UserActions } from '#/features/profile/actions';
import { MembershipActions } from './actions';
import type { MembershipOfferDTO } from './types';

export interface MembershipState {
  /** Every offer that has reached the app, by its id. */
  items: Record<string, MembershipOfferDTO>;
  /** An application is on its way: until it is answered nothing else leads on. */
  isApplying: boolean;
}

declare module '#/core/rootState' {
  interface RootState {
    membership: MembershipState;
  }
}

const INITIAL_STATE: MembershipState = { items: {}, isApplying: false };

type Offer = MembershipOfferDTO | null | undefined;

/** An offer after those that an applicant may need first, which tell less of themselves there than on their own. */
const withRequired = (offer: Offer): Offer[] => [
  ...(offer?.onlyForAssociatedMembershipOffers ?? []).flatMap(withRequired),
  ...(offer?.onlyForMembershipOffers ?? []).flatMap(withRequired),
  ...(offer?.andOnlyForMembershipOffers ?? []).flatMap(withRequired),
  offer,
];

/**
 * Many answers carry a copy of an offer that leaves out what it demands. What is known of that must stay, or an
 * application would go out incomplete.
 */
function keep({ items }: MembershipState, offers: Offer[] | null | undefined, isOwn = false) {
  for (const offer of [...(offers ?? []).flatMap(withRequired), ...(offers ?? [])]) {
    const id = offer?.membershipOfferId ?? offer?.id;
    if (offer && id) items[id] = mergeRecord(items[id], offer, isOwn && offers?.includes(offer));
  }
}

export const membershipReducer = createReducer(INITIAL_STATE, (builder) => {
  builder
    .addCase(MembershipActions.onGetMembershipOfferSuccess, (state, { payload }) => keep(state, [payload], true))
    .addCase(ZelClubActions.onGetClubMembershipOffersSuccess, (state, { payload }) => keep(state, payload))
    .addCase(ZelClubActions.onGetZelClubSuccess, (state, { payload }) => keep(state, payload.membershipOffers))
    .addCase(ZelClubActions.onBecomeZelClubMemberSuccess, (state, { payload }) =>
      keep(state, [payload.membershipOffer]),
    )
    .addCase(ZelClubActions.onBecomeClubMembersRequest, (state) => {
      state.isApplying = true;
    })
    .addCase(ZelClubActions.onBecomeClubMembersFailure, (state) => {
      state.isApplying = false;
    })
    .addCase(ZelClubActions.onBecomeClubMembersSuccess, (state, { payload }) => {
      state.isApplying = false;
      keep(
        state,
        payload.map(({ membershipOffer }) => membershipOffer),
      );
    })
    .addCase(UserActions.onGetCurrentMembershipsSuccess, (state, { payload }) =>
      keep(
        state,
        payload.zelMembers?.map(({ membershipOffer }) => membershipOffer),
      ),
    )
    .addCase(
      success<{ onlyForMembershipOffers?: MembershipOfferDTO[] }>(ZELPRODUCT.GET_OFFER_SUCCESS),
      (state, { payload }) => keep(state, payload.onlyForMembershipOffers),
    );
});
