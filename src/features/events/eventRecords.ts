import type { Draft } from '@reduxjs/toolkit';
import { mergeRecord } from '#/core/mergeRecord';
import type { EventTicketDTO, StoredEvent, ZelEventDTO } from './types';

export interface ZelEventState {
  /** Every event that has reached the app, by its id. */
  items: Record<string, StoredEvent>;
  /** The student's tickets of the first generation, of all events. */
  userTickets: EventTicketDTO[];
}

export type State = Draft<ZelEventState>;

export const idOf = ({ id, zelEventId }: Partial<ZelEventDTO>) => zelEventId ?? id;

export function keep(state: State, events: (ZelEventDTO | null | undefined)[] | undefined, isOwn = false) {
  for (const event of events ?? []) {
    const id = event && idOf(event);
    if (id) state.items[id] = mergeRecord(state.items[id], event, isOwn);
  }
}

/** For answers about what belongs to an event, which may come before the event itself. */
export const eventOf = (state: State, id: number | string) => {
  state.items[id] ??= { id: Number(id), zelEventId: Number(id) };
  return state.items[id];
};
