import type { Draft } from '@reduxjs/toolkit';
import { mergeRecord } from '#/core/mergeRecord';
import { unique } from '#/core/unique';
import type { MembershipOfferDTO, ZelMemberDTO } from '#/features/memberships/types';
import type { StoredClub, UserClubs, UserEvents, ZelClubDTO } from './types';

type IdLists<Records> = { [List in keyof Records]?: number[] };

export interface ZelClubState {
  /** Every club that has reached the app, by its id. */
  items: Record<string, StoredClub>;
  /** The account that the next card payment goes to; "None" without one. */
  currentStripeAccountId?: string;
  /** The ids of what the clubs tab shows; nothing until it has been loaded. */
  tabData: IdLists<UserClubs & UserEvents>;
}

export type State = Draft<ZelClubState>;
type Clubs = (ZelClubDTO | null | undefined)[] | null | undefined;

export const idOf = (club: ZelClubDTO) => club.zelClubId ?? club.id;

/** Lists that an answer leaves out are no part of the result either, so that the known ones stay. */
function normalizeClub({ underClubs, zelEvents, ...club }: ZelClubDTO): StoredClub {
  return {
    ...club,
    ...(underClubs && { underClubs: unique(underClubs.map(idOf)) }),
    ...(zelEvents && { zelEvents: zelEvents.map(({ id, zelEventId }) => zelEventId ?? id) }),
  };
}

export function keep(state: State, clubs: Clubs, isOwn = false) {
  for (const club of clubs ?? []) {
    const id = club && idOf(club);
    if (!id) continue;
    keep(state, club.underClubs);
    state.items[id] = mergeRecord(state.items[id], normalizeClub(club), isOwn);
  }
}

/** An offer's club, and those whose members alone may have it. */
export const clubsOf = (offer: MembershipOfferDTO | null | undefined): Clubs & object => [
  ...(offer?.onlyForAssociatedMembershipOffers ?? []).flatMap(clubsOf),
  ...(offer?.onlyForMembershipOffers ?? []).flatMap(clubsOf),
  ...(offer?.andOnlyForMembershipOffers ?? []).flatMap(clubsOf),
  offer?.zelClub,
];

export const clubsOfMembers = (members: ZelMemberDTO[] | null | undefined): Clubs =>
  members?.flatMap(({ zelClub, membershipOffer }) => [...clubsOf(membershipOffer), zelClub]);

/** For answers about a club's events, posts and groups, which may come before the club itself. */
export const clubOf = (state: State, id: number | string) => {
  state.items[id] ??= { id: Number(id), zelClubId: Number(id) };
  return state.items[id];
};

export function showOnTab(state: State, lists: UserClubs & UserEvents) {
  for (const [name, records] of Object.entries(lists) as [keyof typeof lists, { id: number }[] | null][]) {
    if (Array.isArray(records)) state.tabData[name] = records.map(({ id }) => id);
  }
}
