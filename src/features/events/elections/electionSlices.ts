/*
 * Keeps posts and candidates in two maps by id, filled from the answers of two requests. The
 * answer with a post's candidates goes to both reducers: the post gets their ids and the other map
 * the candidates themselves, so components join the two by id.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ZelEventActions } from '../actions';
import type { ElectionCandidateDTO, ElectionPostDTO } from '../types';

/** A post with its candidates, once they are known. */
export interface StoredElectionPost extends ElectionPostDTO {
  candidateIds?: number[];
}

interface ElectionPostState {
  items: Record<string, StoredElectionPost>;
}

interface ElectionCandidateState {
  items: Record<string, ElectionCandidateDTO>;
}

declare module '#/core/rootState' {
  interface RootState {
    electionPost: ElectionPostState;
    electionCandidate: ElectionCandidateState;
  }
}

export const electionPostReducer = createReducer<ElectionPostState>({ items: {} }, (builder) =>
  builder
    .addCase(ZelEventActions.onGetEventElectionPostsSuccess, ({ items }, { payload }) => {
      // Laid over the stored post, so that a newer list of posts doesn't drop the candidateIds
      // that came with another answer.
      for (const post of payload) items[post.electionPostId] = { ...items[post.electionPostId], ...post };
    })
    .addCase(
      ZelEventActions.onGetElectionPostCandidatesSuccess,
      ({ items }, { payload, params: { electionPostId } }) => {
        const candidateIds = payload.map(({ candidateId }) => candidateId);
        // Works before the post itself is stored; until then the entry has no title or voteType.
        // The ids are replaced and not merged, so whoever is gone from the answer is gone from the
        // post.
        items[electionPostId] = { ...items[electionPostId], electionPostId, candidateIds };
      },
    ),
);

export const electionCandidateReducer = createReducer<ElectionCandidateState>({ items: {} }, (builder) =>
  builder.addCase(ZelEventActions.onGetElectionPostCandidatesSuccess, ({ items }, { payload }) => {
    for (const candidate of payload) items[candidate.candidateId] = { ...items[candidate.candidateId], ...candidate };
  }),
);
