/*
 * Tells where one of the student's lists comes from: the address to fetch, how to pick the list
 * out of the record, and what the store already has. `known` is read once, when `ownList` is
 * called, so later changes in the store do not show in it.
 */
import { apiClient } from '#/core/requests/apiClient';
import { listOf } from '#/core/requests/listOf';
import { getState } from '#/core/store';
import type { StudentDTO } from './types';

type ListName = 'workExperiences' | 'inspirationCollections';

/** A list that comes with the student's own record, for `createOnce`. */
export const ownList = <Item extends object>(name: ListName) => ({
  place: '/api/student/current',
  list: async (place: string) => {
    const { status, data } = await apiClient.get<StudentDTO>(place);
    return { status, data: listOf(data[name]) as object[] as Item[] };
  },
  known: getState().user.current[name] as object[] as Item[] | undefined,
});
