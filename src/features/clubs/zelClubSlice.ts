import { createReducer } from '@reduxjs/toolkit';
import { success } from '#/core/requests/actions';
import { ZELPRODUCT } from '#/core/requests/actionTypes';
import { counter } from '#/core/requests/counter';
import { unique } from '#/core/unique';
import { UniversityActions } from '#/features/education/actions';
import { FeedActions } from '#/features/feed/actions';
import { handleGone } from '#/features/feed/handleGone';
import { handlePlacePosts } from '#/features/feed/placePosts';
import { MembershipActions } from '#/features/memberships/actions';
import type { MembershipOfferDTO } from '#/features/memberships/types';
import { UserActions } from '#/features/profile/actions';
import { dropGroup } from '#/features/shop/groupsOfShop';
import { ZelClubActions } from './actions';
import { handleClubEvents } from './clubEvents';
import { clubOf, clubsOf, clubsOfMembers, idOf, keep, type State, showOnTab, type ZelClubState } from './clubRecords';
import { handleClubUsers } from './clubUsers';
import type { ZelClubDTO } from './types';

declare module '#/core/rootState' {
  interface RootState {
    zelClub: ZelClubState;
  }
}

const INITIAL_STATE: ZelClubState = { items: {}, currentStripeAccountId: 'None', tabData: {} };

const countMembers = counter('numberOfMembers');

const keepOwn = (state: State, { payload }: { payload: ZelClubDTO }) => keep(state, [payload], true);

export const zelClubReducer = createReducer(INITIAL_STATE, (builder) => {
  builder
    .addCase(ZelClubActions.onGetZelClubSuccess, keepOwn)
    .addCase(ZelClubActions.onJoinZelClubSuccess, (state, { payload }) => keep(state, [payload]))
    .addCase(ZelClubActions.onUpdateZelClubSuccess, keepOwn)
    .addCase(ZelClubActions.onCreateZelClubSuccess, (state, { payload }) => {
      keep(state, [payload]);
      const parent = payload.parentClub && state.items[idOf(payload.parentClub) ?? 0];
      if (parent) parent.underClubs = unique([idOf(payload), ...(parent.underClubs ?? [])]);
      const { zelClubOwner } = state.tabData;
      if (zelClubOwner && payload.loggedInUserIsZelClubUser)
        state.tabData.zelClubOwner = unique([idOf(payload), ...zelClubOwner]);
    })
    .addCase(ZelClubActions.onGetUserClubsSuccess, (state, { payload }) => {
      keep(state, Object.values(payload).flat());
      showOnTab(state, payload);
    })
    .addCase(ZelClubActions.onGetClubsAndEventsDataSuccess, (state, { payload }) => {
      const { zelClubOwner, zelClubMemberAndFollowing, zelClubRecommendation } = payload;
      keep(state, [zelClubMemberAndFollowing, zelClubOwner, zelClubRecommendation].flat());
      showOnTab(state, payload);
    })
    .addCase(ZelClubActions.onGetRecommendedClubsSuccess, (state, { payload }) => keep(state, payload.content))
    .addCase(UniversityActions.onGetUniversityClubsSuccess, (state, { payload }) => keep(state, payload.content))
    .addCase(FeedActions.onGetFeedSuccess, (state, { payload }) => {
      const clubs = payload.list.flatMap((entry) =>
        entry.feedPostType === 'relatedZelClubs' ? (entry.objects ?? []) : [],
      );
      keep(state, payload.fromCache ? clubs.filter((club) => !state.items[idOf(club) ?? 0]) : clubs);
    });

  builder
    .addCase(ZelClubActions.onBecomeClubMembersSuccess, (state, { payload }) => keep(state, clubsOfMembers(payload)))
    .addCase(UserActions.onGetCurrentMembershipsSuccess, (state, { payload }) =>
      keep(state, clubsOfMembers(payload.zelMembers)),
    )
    .addCase(ZelClubActions.onBecomeZelClubMemberSuccess, ({ items }, { payload }) => {
      const club = items[payload.zelClub?.id ?? 0];
      if (club && payload.zelMemberStatus === 'MEMBER') countMembers(club, 1);
    })
    .addCase(ZelClubActions.onGetClubMembershipOffersSuccess, (state, { payload, params: { zelClubId } }) => {
      keep(state, payload.flatMap(clubsOf));
      clubOf(state, zelClubId).membershipOffers = payload;
    })
    .addCase(MembershipActions.onGetMembershipOfferSuccess, (state, { payload }) => keep(state, clubsOf(payload)))
    .addCase(
      success<{ onlyForMembershipOffers?: MembershipOfferDTO[] }>(ZELPRODUCT.GET_OFFER_SUCCESS),
      (state, { payload }) => keep(state, payload.onlyForMembershipOffers?.flatMap(clubsOf)),
    )
    .addCase(success<{ onlyForZelClubs?: ZelClubDTO[] }>(ZELPRODUCT.GET_GROUP_EDIT_SUCCESS), (state, { payload }) =>
      keep(state, payload.onlyForZelClubs),
    )
    .addCase(ZelClubActions.onSetCurrentStripeAccountIdSuccess, (state, { payload }) => {
      state.currentStripeAccountId = payload.stripeAccountId;
    });

  handleClubUsers(builder);
  handlePlacePosts(builder, 'zelClub', clubOf);
  handleClubEvents(builder);
  handleGone(builder, ({ items }, { entityType, entityId }) => {
    if (entityType === 'ZEL_CLUB') delete items[entityId];
    if (entityType === 'PRODUCT_GROUP') dropGroup(items, Number(entityId));
  });
});
