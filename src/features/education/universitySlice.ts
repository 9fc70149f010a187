/*
 * Stores universities by id, merging what separate requests bring about the same one. The page
 * request fills in the details, the club request adds club ids page by page, and a rating is
 * counted as soon as it is sent, without waiting for the answer.
 */
import { createReducer } from '@reduxjs/toolkit';
import { isNewList } from '#/core/requests/isNewList';
import { unique } from '#/core/unique';
import { UniversityActions } from './actions';
import { countRating } from './rating/ratings';
import type { InstitutionDTO } from './types';

/** Students, events and clubs lie with all others; a university only names them. */
export interface StoredInstitution extends Omit<InstitutionDTO, 'relatedStudents' | 'zelEvents'> {
  relatedStudents?: number[];
  zelEvents?: number[];
  /** Those that have been loaded. */
  zelClubIds?: number[];
  /**
   * The service's count, which can be higher than the number of club ids loaded so far.
   */
  totalZelClubsCount?: number;
}

export interface UniversityState {
  /** Every university that was asked for, by its id. */
  items: Record<string, StoredInstitution>;
}

declare module '#/core/rootState' {
  interface RootState {
    university: UniversityState;
  }
}

const INITIAL_STATE: UniversityState = { items: {} };

/**
 * Null or a missing list gives an empty one, and records without an id are dropped: ids 3, none
 * and 5 become [3, 5].
 */
const idsOf = (records: { id?: number }[] | null | undefined) => (records ?? []).flatMap(({ id }) => id ?? []);

export const universityReducer = createReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(UniversityActions.onGetUniversitySuccess, ({ items }, { payload }) => {
      if (!payload.id) return;
      // The stored entry is spread first, so club ids from the other request outlive a reload. The
      // two id lists come last, because they must replace the full records in the payload.
      items[payload.id] = {
        ...items[payload.id],
        ...payload,
        relatedStudents: idsOf(payload.relatedStudents),
        zelEvents: idsOf(payload.zelEvents),
      };
    })
    .addCase(UniversityActions.onGetUniversityClubsSuccess, ({ items }, { payload, params }) => {
      const { institutionId } = params;
      const known = items[institutionId] ?? { id: Number(institutionId), institutionName: '' };
      // A new list starts from nothing; otherwise the page is added to the known ids, and unique
      // deals with a club that turns up on two pages.
      const before = isNewList({ payload, params }) ? [] : (known.zelClubIds ?? []);
      items[institutionId] = {
        ...known,
        zelClubIds: unique([...before, ...idsOf(payload.content)]),
        totalZelClubsCount: payload.totalElements ?? 0,
      };
    })
    .addCase(UniversityActions.onRateUniversityRequest, ({ items }, { params }) =>
      countRating('institution', items[params.institution?.institutionId ?? 0], params),
    ),
);
