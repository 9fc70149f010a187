/*
 * Keeps opened courses by id and merges what arrives about them from separate requests. A course
 * record and its rounds can come in either order, and each handler spreads the stored entry first
 * so that it keeps what the other brought. A rating is counted when it is requested, before any
 * answer.
 */
import { createReducer } from '@reduxjs/toolkit';
import { CourseActions } from './actions';
import { countRating } from './rating/ratings';
import type { CourseDTO, CourseEventDTO } from './types';

export interface StoredCourse extends Omit<CourseDTO, 'relatedStudents'> {
  /** The students themselves lie with all others. */
  relatedStudents?: number[];
  /**
   * Undefined until the rounds have been loaded.
   */
  courseEvents?: CourseEventDTO[];
}

export interface CourseState {
  /** Every course whose page was opened, by its id. */
  items: Record<string, StoredCourse>;
}

/**
 * Adds this slice to the shared root state type, so that selectors can read course with its type.
 */
declare module '#/core/rootState' {
  interface RootState {
    course: CourseState;
  }
}

const INITIAL_STATE: CourseState = { items: {} };

export const courseReducer = createReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(CourseActions.onGetCourseSuccess, ({ items }, { payload }) => {
      // Without an id there is no key to store the record under, so it is dropped.
      if (!payload.id) return;
      const relatedStudents = (payload.relatedStudents ?? []).map(({ id }) => id);
      // The ids come last, because the payload's own relatedStudents holds whole students and
      // would otherwise replace them.
      items[payload.id] = { ...items[payload.id], ...payload, relatedStudents };
    })
    .addCase(CourseActions.onGetCourseEventsSuccess, ({ items }, { payload, params: { courseId } }) => {
      // The rounds may arrive before the course, in which case this makes an entry with only an id
      // and the rounds. The id is turned into a number because the request may carry it as a
      // string.
      items[courseId] = { ...items[courseId], id: Number(courseId), courseEvents: payload };
    })
    .addCase(CourseActions.onRateCourseRequest, ({ items }, { params }) =>
      countRating('course', items[params.course?.courseId ?? 0], params),
    ),
);
