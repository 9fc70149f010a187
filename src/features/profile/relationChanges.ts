import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import { UserActions } from './actions';
import type { BuddyRelation, BuddyRelationChange } from './types';

/** `buddies` is how many buddies both students gain by it. */
type Relate<State> = (state: Draft<State>, studentId: number, relation: BuddyRelation, buddies: number) => void;

const gained = ({ currentBuddyRelation, expectedBuddyRelation }: BuddyRelationChange) =>
  Number(expectedBuddyRelation === 'BUDDY') - Number(currentBuddyRelation === 'BUDDY');

/** How two students stand to each other changes at once. */
export function handleRelationChanges<State>(builder: ActionReducerMapBuilder<State>, relate: Relate<State>) {
  const expect = (state: Draft<State>, { params }: { params: BuddyRelationChange }) =>
    relate(state, params.targetStudentId, params.expectedBuddyRelation, gained(params));
  return builder
    .addCase(UserActions.onAddBuddyRequest, expect)
    .addCase(UserActions.onApproveBuddyRequest, expect)
    .addCase(UserActions.onUnBuddyRequest, expect);
}
