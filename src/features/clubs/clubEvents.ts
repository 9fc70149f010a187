/*
 * Keeps the ids of each club's events, and of the events on the clubs tab, in step with what is
 * loaded, created and deleted. The events themselves aren't stored here, only their ids. Answers
 * about a given club may create its record through `clubOf`, while a created or deleted event
 * changes only a club that is already known. The shop's groups are handled by the same builder,
 * with `shopOf` to find the club that sells.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { success } from '#/core/requests/actions';
import { ZELEVENT } from '#/core/requests/actionTypes';
import { counter } from '#/core/requests/counter';
import { isNewList } from '#/core/requests/isNewList';
import { unique } from '#/core/unique';
import type { Page } from '#/core/usePages';
import { handleGroupsOfShop } from '#/features/shop/groupsOfShop';
import type { Seller } from '#/features/shop/types';
import { clubOf, idOf, keep, type State, showOnTab, type ZelClubState } from './clubRecords';
import type { UserEvents, ZelClubDTO } from './types';

/**
 * A deleted event has to leave all of these lists; one that is missing here would go on showing
 * it.
 */
const USER_EVENT_LISTS = [
  'zelEventFollowing',
  'zelEventAttending',
  'zelEventPromoting',
  'zelEventsRecommendation',
] as const;

const countEvents = counter('numberOfUpcomingZelEvents');

/**
 * Sellers that aren't clubs give undefined, and so does a club without an id.
 */
const shopOf = (state: State, { entityType, entityId }: Partial<Seller>) =>
  entityType === 'ZEL_CLUB' && entityId ? clubOf(state, entityId) : undefined;

/** What a club puts on and sells, by its ids. */
export const handleClubEvents = (builder: ActionReducerMapBuilder<ZelClubState>) => {
  builder
    .addCase(success<UserEvents>(ZELEVENT.GET_USER_SUCCESS), (state, { payload }) => showOnTab(state, payload))
    .addCase(success<{ zelClub?: ZelClubDTO }>(ZELEVENT.GET_SUCCESS), (state, { payload }) =>
      keep(state, [payload.zelClub]),
    )
    .addCase(
      success<Page<{ id: number }>, { zelClubId: number }>(ZELEVENT.GET_CLUB_SUCCESS),
      (state, { payload, params }) => {
        const club = clubOf(state, params.zelClubId);
        // A new list replaces the old one and a further page is added to it: 3, 4 and then 4, 5
        // give 3, 4, 5.
        const earlier = isNewList({ payload, params }) ? [] : (club.zelEvents ?? []);
        club.zelEvents = unique([...earlier, ...payload.content.map(({ id }) => id)]);
      },
    )
    .addCase(
      success<{ id: number; zelClub?: ZelClubDTO }>(ZELEVENT.CREATE_SUCCESS),
      ({ items, tabData }, { payload: { id, zelClub } }) => {
        // `keep` stores nothing under 0, so a club without an id finds no record.
        const club = zelClub && items[idOf(zelClub) ?? 0];
        if (!club) return;
        club.zelEvents = unique([id, ...(club.zelEvents ?? [])]);
        countEvents(club, 1);
        tabData.zelEventPromoting = unique([id, ...(tabData.zelEventPromoting ?? [])]);
      },
    )
    .addCase(
      success<unknown, { zelEventId: number; zelClubId?: number }>(ZELEVENT.DELETE_SUCCESS),
      ({ items, tabData }, { params: { zelEventId, zelClubId } }) => {
        const isLeft = (id: number) => id !== zelEventId;
        // A list that hasn't been loaded stays undefined instead of turning into an empty one.
        for (const list of USER_EVENT_LISTS) tabData[list] = tabData[list]?.filter(isLeft);
        const club = items[zelClubId ?? 0];
        if (!club) return;
        club.zelEvents = club.zelEvents?.filter(isLeft);
        countEvents(club, -1);
      },
    );
  handleGroupsOfShop(builder, shopOf);
};
