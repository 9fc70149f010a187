import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { success } from '#/core/actions';
import { ZELPRODUCT } from '#/core/actionTypes';
import type { Page } from '#/core/hooks';
import { unique } from '#/core/unique';
import { ZelEventActions } from './actions';
import { eventOf, type State, type ZelEventState } from './eventRecords';
import { TicketActions } from './ticketActions';
import type { EventId, TicketTypeDTO } from './types';

/** Whose shop it is. */
interface Seller {
  entityType?: string;
  entityId?: number;
}

interface Offer extends Seller {
  productOfferId: number;
  productBase?: { productType?: string };
}

interface Group extends Seller {
  id: number;
}

const sellerOf = (state: State, { entityType, entityId }: Seller) =>
  entityType === 'ZEL_EVENT' && entityId ? eventOf(state, entityId) : undefined;

function keepGroups(state: State, groups: Group[] | undefined) {
  for (const group of groups ?? []) {
    const event = sellerOf(state, group);
    if (event) event.productGroupIds = unique([...(event.productGroupIds ?? []), group.id]);
  }
}

function keepTicketType({ items }: State, { payload }: { payload: TicketTypeDTO }) {
  const event = items[payload.zelEvent?.id ?? 0];
  if (!event) return;
  const others = event.ticketTypes ?? [];
  event.ticketTypes = others.some(({ id }) => id === payload.id)
    ? others.map((type) => (type.id === payload.id ? payload : type))
    : [...others, payload];
}

function countUsed({ items }: State, { zelEventId }: EventId, typeId: number | undefined, tickets: 1 | -1) {
  const type = items[zelEventId]?.ticketTypes?.find(({ id }) => id === typeId);
  if (type) type.numberOfUsedTickets = (type.numberOfUsedTickets ?? 0) + tickets;
}

function keepLimits({ items }: State, { payload, params }: { payload: object; params: EventId }) {
  if (items[params.zelEventId]) Object.assign(items[params.zelEventId], payload);
}

/** What an event sells, by its ids, and the tickets of the first generation. */
export const handleEventProducts = (builder: ActionReducerMapBuilder<ZelEventState>) =>
  builder
    .addCase(success<Page<Offer>, Seller>(ZELPRODUCT.GET_ENTITY_OFFERS_SUCCESS), (state, { payload, params }) => {
      const event = sellerOf(state, params);
      const offers = payload.content.map(({ productOfferId }) => productOfferId);
      const earlier = payload.number === 0 ? [] : event?.productOfferTicketIds;
      if (event) event.productOfferTicketIds = unique([...(earlier ?? []), ...offers]);
    })
    .addCase(success<Offer>(ZELPRODUCT.CREATE_OFFER_SUCCESS), (state, { payload }) => {
      const event = payload.productBase?.productType === 'TICKET' ? sellerOf(state, payload) : undefined;
      if (event) event.productOfferTicketIds = unique([...(event.productOfferTicketIds ?? []), payload.productOfferId]);
    })
    .addCase(
      success<unknown, { productOfferId: number }>(ZELPRODUCT.DELETE_OFFER_SUCCESS),
      ({ items }, { params: { productOfferId } }) => {
        for (const event of Object.values(items)) {
          event.productOfferTicketIds = event.productOfferTicketIds?.filter((id) => id !== productOfferId);
        }
      },
    )
    .addCase(success<Page<Group>, Seller>(ZELPRODUCT.GET_GROUP_SUCCESS), (state, { payload, params }) => {
      const event = sellerOf(state, params);
      if (event && payload.number === 0) event.productGroupIds = [];
      keepGroups(state, payload.content);
    })
    .addCase(success<Group>(ZELPRODUCT.CREATE_GROUP_SUCCESS), (state, { payload }) => keepGroups(state, [payload]))
    .addCase(
      success<unknown, Seller & { productGroupId: number }>(ZELPRODUCT.DELETE_GROUP_SUCCESS),
      (state, { params }) => {
        const event = sellerOf(state, params);
        if (event) event.productGroupIds = event.productGroupIds?.filter((id) => id !== params.productGroupId);
      },
    )
    .addCase(
      success<{ userProductId: number }[], Seller>(ZELPRODUCT.GET_ENTITY_USER_PRODUCTS_SUCCESS),
      (state, { payload, params }) => {
        const event = sellerOf(state, params);
        if (event) event.userProductIds = payload.map(({ userProductId }) => userProductId);
      },
    )
    .addCase(
      success<{ maxNumberOfAllowedProducts?: number }, Seller>(ZELPRODUCT.GET_CREATE_OFFER_PARAMS_SUCCESS),
      (state, { payload, params }) => {
        const event = sellerOf(state, params);
        if (event) event.maxNumberOfAllowedProducts = payload.maxNumberOfAllowedProducts;
      },
    )

    .addCase(ZelEventActions.onGetZelEventTicketTypesSuccess, (state, { payload, params }) => {
      eventOf(state, params.zelEventId).ticketTypes = payload;
    })
    .addCase(ZelEventActions.onCreateTicketTypeSuccess, keepTicketType)
    .addCase(ZelEventActions.onUpdateTicketTypeSuccess, keepTicketType)
    .addCase(TicketActions.onUseTicketSuccess, (state, { payload: { status, ticket }, params }) => {
      if (status === 'SUCCESS') countUsed(state, params, ticket?.ticketType?.id, 1);
    })
    .addCase(TicketActions.onUnUseTicketSuccess, (state, { payload, params }) =>
      countUsed(state, params, payload.ticketType?.id, -1),
    )
    .addCase(TicketActions.onGetCreateTicketTypeDataSuccess, keepLimits)
    .addCase(TicketActions.onGetEditTicketTypeDataSuccess, keepLimits)
    .addCase(ZelEventActions.onGetUserTicketsSuccess, (state, { payload, params: { zelEventId } }) => {
      if (zelEventId) eventOf(state, zelEventId).loggedInUserTickets = payload;
      else state.userTickets = payload;
    })
    .addCase(ZelEventActions.onShareTicketSuccess, (state, { params: { ticketId, zelEventId } }) => {
      const isLeft = ({ id }: { id: number }) => id !== ticketId;
      state.userTickets = state.userTickets.filter(isLeft);
      const event = state.items[zelEventId ?? 0];
      if (event) event.loggedInUserTickets = event.loggedInUserTickets?.filter(isLeft);
    });
