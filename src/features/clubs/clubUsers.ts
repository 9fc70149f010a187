/*
 * Keeps who runs a club, and whether the signed-in student follows it, up to date in the stored
 * clubs. Adding, removing and following take effect on the request, from its `params`. An added
 * student first stands in the list as a stand-by entry with id 0, until the success brings the
 * club's real users. Clubs that aren't stored are left alone.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { counter } from '#/core/requests/counter';
import { FollowActions } from '#/features/feed/actions';
import type { EntityTarget } from '#/features/feed/types';
import { ZelClubActions } from './actions';
import type { State, ZelClubState } from './clubRecords';
import type { StoredClub, ZelClubUserDTO } from './types';

/**
 * Compares by the student's id, not by the id of the user record.
 */
const isUser =
  (studentId: number) =>
  ({ student }: ZelClubUserDTO) =>
    student?.studentId === studentId;

/** How the signed-in student stands among those who run the club. */
export const ownUserOf = ({ zelClubUsers }: StoredClub, studentId: number | undefined) =>
  studentId === undefined ? undefined : zelClubUsers?.find(isUser(studentId));

const countFollowers = counter('numberOfFollowing');

const follow =
  (follows: boolean) =>
  ({ items }: State, { params: { entityType, entityId } }: { params: EntityTarget }) => {
    const club = entityType === 'ZEL_CLUB' ? items[entityId] : undefined;
    // A repeated request changes nothing, so the followers aren't counted twice.
    if (!club || Boolean(club.loggedInUserFollows) === follows) return;
    club.loggedInUserFollows = follows;
    // An unknown count stays unknown; starting from nothing would show a wrong number.
    if (club.numberOfFollowing !== undefined) countFollowers(club, follows ? 1 : -1);
  };

/** Who runs a club, and whether one follows it, shows at once. */
export const handleClubUsers = (builder: ActionReducerMapBuilder<ZelClubState>) =>
  builder
    .addCase(ZelClubActions.onAddZelClubOwnerRequest, ({ items }, { params: { zelClubId, studentId } }) => {
      const club = items[zelClubId];
      if (!club || club.zelClubUsers?.some(isUser(studentId))) return;
      // Id 0 marks an entry that still waits for its answer; the success case finds it by that.
      club.zelClubUsers = [...(club.zelClubUsers ?? []), { id: 0, student: { id: studentId, studentId } }];
    })
    .addCase(ZelClubActions.onAddZelClubOwnerSuccess, ({ items }, { payload: { zelClubUsers }, params }) => {
      const club = items[params.zelClubId];
      if (!club || !zelClubUsers) return;
      // Others may have been added since.
      const waiting = club.zelClubUsers?.filter(
        ({ id, student }) => !id && !zelClubUsers.some(isUser(student?.id ?? 0)),
      );
      // If 3 and 4 are waiting and the answer holds 3, the real 3 replaces its entry and 4 is
      // kept.
      club.zelClubUsers = [...zelClubUsers, ...(waiting ?? [])];
    })
    .addCase(ZelClubActions.onRemoveZelClubOwnerRequest, (state, { params }) => {
      const club = state.items[params.zelClubId];
      if (!club) return;
      club.zelClubUsers = club.zelClubUsers?.filter((user) => !isUser(params.studentId)(user));
      // Taken from the request, since only the caller knows whether the removed student is the
      // signed-in one.
      club.loggedInUserIsZelClubUser = params.loggedInUserIsZelClubUser;
    })
    .addCase(ZelClubActions.onUpdateZelClubUserSuccess, ({ items }, { payload }) => {
      const club = items[payload.zelClub?.id ?? 0];
      // Replaces the user record with the same id and keeps the order of the list.
      if (club) club.zelClubUsers = club.zelClubUsers?.map((user) => (user.id === payload.id ? payload : user));
    })
    .addCase(FollowActions.onCreateFollowRequest, follow(true))
    .addCase(FollowActions.onDeleteFollowRequest, follow(false));
