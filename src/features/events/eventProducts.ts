import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { success } from '#/core/requests/actions';
import { ZELPRODUCT } from '#/core/requests/actionTypes';
import { counter } from '#/core/requests/counter';
import { unique } from '#/core/unique';
import type { Page } from '#/core/usePages';
import { handleGroupsOfShop } from '#/features/shop/groupsOfShop';
import type { ProductOfferDTO, Seller } from '#/features/shop/types';
import { ZelEventActions } from './actions';
import { eventOf, type State, type ZelEventState } from './eventRecords';
import { TicketActions } from './ticketActions';
import type { EventId, TicketTypeDTO } from './types';

type SoldBy = Partial<Seller>;
type Offer = SoldBy & Pick<ProductOfferDTO, 'productOfferId' | 'productBase'>;

const sellerOf = (state: State, { entityType, entityId }: SoldBy) =>
  entityType === 'ZEL_EVENT' && entityId ? eventOf(state, entityId) : undefined;

function keepTicketType({ items }: State, { payload }: { payload: TicketTypeDTO }) {
  const event = items[payload.zelEvent?.id ?? 0];
  if (!event) return;
  const others = event.ticketTypes ?? [];
  event.ticketTypes = others.some(({ id }) => id === payload.id)
    ? others.map((type) => (type.id === payload.id ? payload : type))
    : [...others, payload];
}

const countUsedTickets = counter('numberOfUsedTickets');
const countSoldTickets = counter('numberOfSoldTickets');

function countUsed({ items }: State, { zelEventId }: EventId, typeId: number | undefined, tickets: 1 | -1) {
  const type = items[zelEventId]?.ticketTypes?.find(({ id }) => id === typeId);
  if (type) countUsedTickets(type, tickets);
}

function keepLimits({ items }: State, { payload, params }: { payload: object; params: EventId }) {
  if (items[params.zelEventId]) Object.assign(items[params.zelEventId], payload);
}

/** It is no longer on sale. */
export function dropOffer({ items }: State, productOfferId: number) {
  for (const event of Object.values(items)) {
    event.productOfferTicketIds = event.productOfferTicketIds?.filter((id) => id !== productOfferId);
  }
}

/** What an event sells, by its ids, and the tickets of the first generation. */
export const handleEventProducts = (builder: ActionReducerMapBuilder<ZelEventState>) => {
  handleGroupsOfShop(builder, sellerOf);
  builder
    .addCase(success<Page<Offer>, SoldBy>(ZELPRODUCT.GET_ENTITY_OFFERS_SUCCESS), (state, { payload, params }) => {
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
      (state, { params: { productOfferId } }) => dropOffer(state, productOfferId),
    )
    .addCase(
      success<{ userProductId: number }[], SoldBy>(ZELPRODUCT.GET_ENTITY_USER_PRODUCTS_SUCCESS),
      (state, { payload, params }) => {
        const event = sellerOf(state, params);
        if (event) event.userProductIds = payload.map(({ userProductId }) => userProductId);
      },
    )
    .addCase(
      success<{ maxNumberOfAllowedProducts?: number }, SoldBy>(ZELPRODUCT.GET_CREATE_OFFER_PARAMS_SUCCESS),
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
    .addCase(
      ZelEventActions.onPayTicketRequest,
      (state, { params: { zelEventId, ticketId, reservedTickets = [] } }) => {
        if (!zelEventId) return;
        const event = eventOf(state, zelEventId);
        event.loggedInUserTickets = [...(event.loggedInUserTickets ?? []), ...reservedTickets];
        const type = event.ticketTypes?.find(({ id }) => id === ticketId);
        if (!type) return;
        countSoldTickets(type, reservedTickets.length);
        type.loggedInUserTicketsLeft = (type.loggedInUserTicketsLeft ?? 0) - reservedTickets.length;
      },
    )
    .addCase(ZelEventActions.onShareTicketSuccess, (state, { params: { ticketId, zelEventId } }) => {
      const isLeft = ({ id }: { id: number }) => id !== ticketId;
      state.userTickets = state.userTickets.filter(isLeft);
      const event = state.items[zelEventId ?? 0];
      if (event) event.loggedInUserTickets = event.loggedInUserTickets?.filter(isLeft);
    });
};
