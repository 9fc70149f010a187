/*
 * Keeps the signed-in student's memberships and card in the user state in step with what the
 * service answers. The reducers replace the whole list, swap single records in it or change one
 * record's status. Records from an answer pass through toMemberRecord on their way in, so that the
 * ids sit in the same fields whichever answer brought them. Those for which overKnown is used are
 * first merged with the stored record, and the others stand as they came.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { mergeRecord } from '#/core/mergeRecord';
import { ZelClubActions } from '#/features/clubs/actions';
import type { MemberRecord, ZelMemberDTO } from '#/features/memberships/types';
import { UserActions } from '#/features/profile/actions';
import type { UserState } from '#/features/profile/userState';

/** Memberships are looked up by their club, whose id some answers carry only inside the club's record. */
export const toMemberRecord = (member: ZelMemberDTO & Partial<MemberRecord>): MemberRecord => ({
  ...member,
  zelMemberId: member.zelMemberId ?? member.id,
  zelClubId: member.zelClub?.zelClubId ?? member.zelClubId,
  membershipOfferId: member.membershipOffer?.membershipOfferId ?? member.membershipOfferId,
});

/**
 * Taking the old records out before the new ones go in keeps one record per zelMemberId: with 1,
 * 2, 3 stored and a new 2, the callers that append end up with 1, 3, 2.
 */
const without = (memberships: MemberRecord[], members: MemberRecord[]) =>
  memberships.filter(({ zelMemberId }) => !members.some((member) => member.zelMemberId === zelMemberId));

/**
 * The answer is normalised before comparing, so one that carries its number only as `id` still
 * finds its stored record.
 */
const knownAs = ({ memberships }: UserState, member: ZelMemberDTO) =>
  memberships.find(({ zelMemberId }) => zelMemberId === toMemberRecord(member).zelMemberId);

/** Answers to a single question tell less of a membership than the whole list did. */
const overKnown = (state: UserState, member: ZelMemberDTO) =>
  toMemberRecord(mergeRecord<ZelMemberDTO>(knownAs(state, member), member));

export const handleOwnMemberships = (builder: ActionReducerMapBuilder<UserState>) =>
  builder
    .addCase(UserActions.onGetCurrentMembershipsSuccess, (state, { payload }) => {
      state.memberships = (payload.zelMembers ?? []).map(toMemberRecord);
      state.zelCard = payload.zelCard ?? {};
    })
    .addCase(UserActions.onGetCurrentUserMembershipsSuccess, (state, { payload }) => {
      // The list is assigned only after the whole map has run, so each lookup still sees the old
      // records. A membership that the answer leaves out is dropped.
      state.memberships = payload.map((member) => overKnown(state, member));
    })
    .addCase(UserActions.onGetCurrentUserClubMembershipSuccess, (state, { payload }) => {
      // An answer without a status describes no membership, and what is stored stays as it is.
      if (!payload.zelMemberStatus) return;
      const member = overKnown(state, payload as ZelMemberDTO);
      state.memberships = [...without(state.memberships, [member]), member];
    })
    .addCase(UserActions.onGetZelCardInfoSuccess, (state, { payload }) => {
      state.zelCard = payload || {};
    })
    .addCase(ZelClubActions.onBecomeClubMembersSuccess, (state, { payload }) => {
      const members = payload.map(toMemberRecord);
      state.memberships = [...without(state.memberships, members), ...members];
    })
    .addCase(ZelClubActions.onBecomeZelClubMemberSuccess, (state, { payload }) => {
      const member = toMemberRecord(payload);
      state.memberships = [...without(state.memberships, [member]), member];
    })
    .addCase(
      ZelClubActions.onBecomeZelClubMemberActivationCodeSuccess,
      (state, { payload: { newZelMember, existingZelMember } }) => {
        // Either of the two may be missing, and flatMap then leaves no gap in the list.
        const members = [newZelMember, existingZelMember].flatMap((member) => (member ? [toMemberRecord(member)] : []));
        // Unlike the cases above, these go to the front of the list.
        state.memberships = [...members, ...without(state.memberships, members)];
      },
    )
    // Also put by the screen that lets the student choose which of two memberships to keep.
    .addCase(ZelClubActions.onBecomeZelClubMemberActivationCodeFailure, (state, { params: { zelMemberId } }) => {
      if (zelMemberId) state.memberships = state.memberships.filter((member) => member.zelMemberId !== zelMemberId);
    })
    .addCase(ZelClubActions.onDeleteZelClubMemberSuccess, (state, { payload }) => {
      const member = state.memberships.find(({ zelMemberId }) => zelMemberId === payload.zelMemberId);
      if (member) member.zelMemberStatus = payload.zelMemberStatus;
    })
    .addCase(ZelClubActions.onSetZelClubMemberStatusSuccess, (state, { payload: { memberId, memberStatus } }) => {
      const member = state.memberships.find(({ zelMemberId }) => zelMemberId === memberId);
      if (member) member.zelMemberStatus = memberStatus;
    });
