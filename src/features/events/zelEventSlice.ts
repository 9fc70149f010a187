/*
 * Keeps all known events in one record by id, so that lists, pages and cards read the same entry
 * whichever request brought it. Answers with events go through `keep`, while smaller changes write
 * to the entry itself, which Redux Toolkit allows because reducers work on an Immer draft. Changes
 * of promoters and follows already show on the request, before the server has answered. Handlers
 * that look up `items` directly must expect a missing event; ballots and election posts go through
 * `eventOf` instead.
 */
import { createReducer } from '@reduxjs/toolkit';
import { success } from '#/core/requests/actions';
import { UNIVERSITY, ZELCLUB } from '#/core/requests/actionTypes';
import { counter } from '#/core/requests/counter';
import { FollowActions } from '#/features/feed/actions';
import { handleGone } from '#/features/feed/handleGone';
import { handlePlacePosts } from '#/features/feed/placePosts';
import type { EntityTarget } from '#/features/feed/types';
import { dropGroup } from '#/features/shop/groupsOfShop';
import { type UserEventLists, ZelEventActions } from './actions';
import { dropOffer, handleEventProducts } from './eventProducts';
import { eventOf, keep, type State, type ZelEventState } from './eventRecords';
import type { ElectionVoteDTO, EventId, ZelEventDTO, ZelEventPromoterDTO } from './types';

declare module '#/core/rootState' {
  // Merged by TypeScript into the app's root state, which gives selectors such as the one in
  // `useEvent` their type. The key must match the name under which the reducer is mounted.
  interface RootState {
    zelEvent: ZelEventState;
  }
}

const INITIAL_STATE: ZelEventState = { items: {}, userTickets: [] };

/**
 * For answers about a single event: they are wrapped in a list of one and set the third argument
 * of `keep`, which lists leave out.
 */
const keepOwn = (state: State, { payload }: { payload: ZelEventDTO }) => keep(state, [payload], true);

const keepPage = (state: State, { payload }: { payload: { content?: ZelEventDTO[] } }) => keep(state, payload.content);

/**
 * Puts up to four lists into one, a missing one counting as empty. An event that is both followed
 * and attended is passed on twice, in this order.
 */
const keepLists = (state: State, { payload }: { payload: UserEventLists }) =>
  keep(state, [
    ...(payload.zelEventFollowing ?? []),
    ...(payload.zelEventAttending ?? []),
    ...(payload.zelEventPromoting ?? []),
    ...(payload.zelEventsRecommendation ?? []),
  ]);

/**
 * An entry without a student matches nobody, as undefined equals no id.
 */
const isPromoter =
  (studentId: number) =>
  ({ student }: ZelEventPromoterDTO) =>
    student?.studentId === studentId;

const follow =
  (follows: boolean) =>
  ({ items }: State, { params: { entityType, entityId } }: { params: EntityTarget }) => {
    // Follows of clubs arrive here too and are ignored, as are those of events that are not
    // loaded.
    if (entityType === 'ZEL_EVENT' && items[entityId]) items[entityId].loggedInUserFollows = follows;
  };

const countVoters = counter('numberOfVoters');

/** Who has not voted gets an answer without a number. */
function keepBallot(state: State, { payload, params }: { payload: ElectionVoteDTO; params: EventId }) {
  const { electionVoteId, electionVoteItems } = payload;
  if (!electionVoteId) return;
  // Asked for only once a ballot is certain, so an empty answer does not touch the event.
  const event = eventOf(state, params.zelEventId);
  event.userElectionVote = { electionVoteId, electionVoteItems };
  event.loggedInUserHasVoted = true;
}

export const zelEventReducer = createReducer(INITIAL_STATE, (builder) => {
  builder
    .addCase(ZelEventActions.onGetZelEventSuccess, keepOwn)
    .addCase(ZelEventActions.onCreateZelEventSuccess, keepOwn)
    .addCase(ZelEventActions.onUpdateZelEventSuccess, keepOwn)
    .addCase(ZelEventActions.onDeleteZelEventSuccess, ({ items }, { params: { zelEventId } }) => {
      // From now on `useEvent` gives its empty record for this id, and `useKnownEvents` drops the
      // event from lists that still hold it.
      delete items[zelEventId];
    })
    .addCase(ZelEventActions.onGetClubEventsSuccess, keepPage)
    .addCase(ZelEventActions.onGetCompanyEventsSuccess, keepPage)
    .addCase(ZelEventActions.onGetEventRecommendationsSuccess, keepPage)
    .addCase(ZelEventActions.onGetUserEventsSuccess, keepLists)
    .addCase(success<UserEventLists>(ZELCLUB.GET_CLUBS_EVENTS_DATA_SUCCESS), keepLists)
    .addCase(success<{ zelEvents?: ZelEventDTO[] }>(UNIVERSITY.GET_SUCCESS), (state, { payload }) =>
      keep(state, payload.zelEvents),
    )
    .addCase(ZelEventActions.onGetEditZelEventDataSuccess, ({ items }, { payload, params: { zelEventId } }) => {
      // Only the minimum is taken from the answer for the edit form.
      if (items[zelEventId]) items[zelEventId].minNumberOfAllowedTickets = payload.minNumberOfAllowedTickets;
    })

    .addCase(ZelEventActions.onAddZelEventPromoterRequest, ({ items }, { params: { zelEventId, studentId } }) => {
      const event = items[zelEventId];
      // Adding the same student twice leaves the list as it is.
      if (!event || event.zelEventPromoters?.some(isPromoter(studentId))) return;
      // The entry holds nothing but the id until the success brings the server's full list.
      event.zelEventPromoters = [...(event.zelEventPromoters ?? []), { student: { id: studentId, studentId } }];
    })
    .addCase(ZelEventActions.onAddZelEventPromoterSuccess, ({ items }, { payload, params: { zelEventId } }) => {
      if (items[zelEventId]) items[zelEventId].zelEventPromoters = payload.zelEventPromoters;
    })
    .addCase(ZelEventActions.onRemoveZelEventPromoterRequest, ({ items }, { params }) => {
      const event = items[params.zelEventId];
      if (event)
        event.zelEventPromoters = event.zelEventPromoters?.filter((user) => !isPromoter(params.studentId)(user));
    })
    .addCase(ZelEventActions.onRemoveZelEventPromoterSuccess, ({ items }, { params }) => {
      const event = items[params.zelEventId];
      // Only an explicit false counts: when it is left out, the user's own role has not changed.
      // It waits for the success, whereas the list is shortened on the request.
      if (event && params.loggedInUserIsPromoter === false) event.loggedInUserIsPromoter = false;
    })
    .addCase(FollowActions.onCreateFollowRequest, follow(true))
    .addCase(FollowActions.onDeleteFollowRequest, follow(false))

    .addCase(ZelEventActions.onGetEventElectionPostsSuccess, (state, { payload, params }) => {
      // Keeps only the ids, in the order of the answer, and replaces those from before.
      eventOf(state, params.zelEventId).electionPostIds = payload.map(({ electionPostId }) => electionPostId);
    })
    .addCase(ZelEventActions.onVoteElectionSuccess, (state, vote) => {
      // Stores the ballot first, then counts the voter: 41 become 42, but an unknown number stays
      // unknown. Merely reading the ballot runs `keepBallot` alone and so counts nobody again.
      keepBallot(state, vote);
      const event = eventOf(state, vote.params.zelEventId);
      if (event.numberOfVoters !== undefined) countVoters(event, 1);
    })
    .addCase(ZelEventActions.onGetElectionVoteTicketSuccess, keepBallot);

  // These add to the same builder. New `addCase` calls belong in the chain above, as Redux Toolkit
  // accepts none after a matcher.
  handlePlacePosts(builder, 'zelEvent', eventOf);
  handleEventProducts(builder);
  handleGone(builder, (state, { entityType, entityId }) => {
    // An id may come as a text, which works as a key of `items` just as well; the two helpers
    // below are given a number.
    if (entityType === 'ZEL_EVENT') delete state.items[entityId];
    if (entityType === 'PRODUCT_OFFER') dropOffer(state, Number(entityId));
    if (entityType === 'PRODUCT_GROUP') dropGroup(state.items, Number(entityId));
  });
});
