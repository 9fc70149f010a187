import type { ActionReducerMapBuilder, Draft, UnknownAction } from '@reduxjs/toolkit';
import { COMMENT, LIKE, ZELNOW } from '#/core/requests/actionTypes';
import { counter } from '#/core/requests/counter';
import type { EntityTarget, Reactions } from './types';

type Params = EntityTarget & { parentEntityId: number; parentEntityType: string; important: boolean };
type Reactable = Reactions & { important?: boolean };
type Change = (record: Reactable, params: Params) => void;

const countLikes = counter('numberOfLikes');
const countComments = counter('numberOfComments');

/** A record fetched while the like was under way may show it already. */
const like =
  (liked: boolean): Change =>
  (record) => {
    if (Boolean(record.loggedInUserLiked) === liked) return;
    record.loggedInUserLiked = liked;
    countLikes(record, liked ? 1 : -1);
  };

const CHANGES: Record<string, Change | undefined> = {
  [LIKE.CREATE_REQUEST]: like(true),
  [LIKE.DELETE_REQUEST]: like(false),
  [COMMENT.CREATE_REQUEST]: (record) => countComments(record, 1),
  [COMMENT.DELETE_REQUEST]: (record) => countComments(record, -1),
  [ZELNOW.SET_IMPORTANT_REQUEST]: (record, { important }) => {
    record.important = important;
  },
  [ZELNOW.REPORT_SUCCESS]: (record) => {
    record.loggedInUserHasReported = true;
  },
};

const targetOf = ({ type, params }: { type: string; params: Params }): EntityTarget =>
  type === COMMENT.DELETE_REQUEST
    ? { entityType: params.parentEntityType, entityId: params.parentEntityId }
    : { entityType: params.entityType, entityId: params.entityId };

/**
 * Likes, comment counts, pins and reports on whatever a slice holds. One rule for every slice, so that a record that
 * shows in several places shows the same in all of them. Comes after the slice's own cases.
 */
export function handleReactions<State>(
  builder: ActionReducerMapBuilder<State>,
  recordsOf: (state: Draft<State>, target: EntityTarget) => (Reactable | null | undefined)[],
) {
  builder.addMatcher(
    ({ type }: UnknownAction) => type in CHANGES,
    (state, action) => {
      const reaction = action as unknown as { type: string; params: Params };
      for (const record of recordsOf(state, targetOf(reaction))) {
        if (record) CHANGES[reaction.type]?.(record, reaction.params);
      }
    },
  );
}
