/*
 * Keeps tickets by id from three answers: a use, its undoing and a search. A later answer replaces
 * the stored ticket whole.
 */
import { createReducer } from '@reduxjs/toolkit';
import { TicketActions } from './ticketActions';
import type { EventTicketDTO } from './types';

interface TicketState {
  /** Tickets of the first generation that were met at a door. */
  items: Record<string, EventTicketDTO>;
}

declare module '#/core/rootState' {
  interface RootState {
    ticket: TicketState;
  }
}

export const ticketReducer = createReducer<TicketState>({ items: {} }, (builder) =>
  builder
    .addCase(TicketActions.onUseTicketSuccess, ({ items }, { payload: { status, ticket } }) => {
      // A use that was turned down leaves the store as it was, even if its answer carries a
      // ticket.
      if (status === 'SUCCESS' && ticket) items[ticket.id] = ticket;
    })
    .addCase(TicketActions.onUnUseTicketSuccess, ({ items }, { payload }) => {
      items[payload.id] = payload;
    })
    .addCase(TicketActions.onSearchTicketsSuccess, ({ items }, { payload }) => {
      // Adds to the tickets of earlier searches; a page without `content` adds nothing.
      for (const ticket of payload.content ?? []) items[ticket.id] = ticket;
    }),
);
