import { createReducer, type Draft } from '@reduxjs/toolkit';
import { isNewList } from '#/core/requests/isNewList';
import { unique } from '#/core/unique';
import { ZelProductActions } from '../actions';
import type { OrderDTO, OrderStatus, Seller, StoredOrder, TicketAnswer, UserProductDTO } from '../types';

export interface ProductOrderState {
  items: Record<string, StoredOrder>;
  cartOrderIds: number[];
  paidOrderIds: number[];
  /** Given on the way to the cart; the form at the till starts with them. */
  ticketAnswers: TicketAnswer[];
}

declare module '#/core/rootState' {
  interface RootState {
    productOrder: ProductOrderState;
  }
}

const INITIAL_STATE: ProductOrderState = { items: {}, cartOrderIds: [], paidOrderIds: [], ticketAnswers: [] };

const CART_STATUSES: OrderStatus[] = ['OPEN', 'ACCEPTED', 'DECLINED', 'ERROR', 'VALIDATED'];
const PAID_STATUSES: OrderStatus[] = ['PAID', 'PAID_NOT_CONFIRMED'];
/** What the cart, and the list of paid orders, ask for: their answers are the whole list. */
export const CART_ORDERS = CART_STATUSES.join();
export const PAID_ORDERS = PAID_STATUSES.join();

type State = Draft<ProductOrderState>;

export const isPaid = ({ orderStatus }: Partial<OrderDTO>) => PAID_STATUSES.includes(orderStatus as OrderStatus);

export const isFrom = (seller: Partial<Seller>, order: Partial<OrderDTO> | undefined) =>
  order?.entityType === seller.entityType && String(order?.entityId) === String(seller.entityId);

/**
 * Lists of orders lack the single tickets. Those that were bought have to show without a connection too, while a
 * reservation has others each time.
 */
function withTickets(order: OrderDTO, held: StoredOrder | undefined): OrderDTO {
  if (!held || !isPaid(held)) return order;
  const ticketsOf = (id: number) => held.orderItems?.find(({ orderItemId }) => orderItemId === id)?.userProducts;
  const orderItems = order.orderItems?.map((line) => ({ userProducts: ticketsOf(line.orderItemId), ...line }));
  return { ...order, orderItems };
}

/** Without a connection the student's tickets are looked for in their orders, which may never have been opened here. */
function keepTicket({ items }: State, { order, orderItem, productOffer, ...ticket }: UserProductDTO) {
  if (!order || !orderItem) return;
  items[order.orderId] ??= { orderStatus: 'PAID', ...order };
  items[order.orderId].orderItems ??= [];
  const lines = items[order.orderId].orderItems ?? [];
  const line = lines.find(({ orderItemId }) => orderItemId === orderItem.orderItemId);
  if (!line) lines.push({ ...orderItem, productOffer, userProducts: [ticket] });
  else if (!line.userProducts?.some(({ userProductId }) => userProductId === ticket.userProductId))
    line.userProducts = [...(line.userProducts ?? []), ticket];
}

/** The newest first; one without a date has just been bought. */
function listPaid(state: State, ids: number[]) {
  const dateOf = (id: number) => state.items[id]?.orderPaidDate ?? '9';
  state.paidOrderIds = unique(ids).sort((a, b) => dateOf(b).localeCompare(dateOf(a)));
}

function merge({ items }: State, order: OrderDTO) {
  const held = items[order.orderId];
  // The end of a reservation goes with its status.
  const expireDate = order.orderStatus ? order.expireDate : held?.expireDate;
  if (order.orderId) items[order.orderId] = { ...held, ...order, expireDate };
}

function addToCart(state: State, { payload }: { payload: OrderDTO }) {
  // An answer without lines says that the last one was taken out.
  merge(state, { orderItems: [], ...payload });
  if (payload.orderId) state.cartOrderIds = unique([...state.cartOrderIds, payload.orderId]);
}

function forgetAnswers(state: State, dynamicInfoIds: number[]) {
  state.ticketAnswers = state.ticketAnswers.filter(({ dynamicInfoId }) => !dynamicInfoIds.includes(dynamicInfoId));
}

interface ItemPlace {
  orderId?: number;
  orderItemId?: number;
  userProductId: number;
}

function changeUserProduct(
  { items }: State,
  { orderId = 0, orderItemId, userProductId }: ItemPlace,
  change: (product: UserProductDTO) => UserProductDTO,
) {
  const line = items[orderId]?.orderItems?.find((item) => item.orderItemId === orderItemId);
  if (!line) return;
  line.userProducts = line.userProducts?.map((product) =>
    product.userProductId === userProductId ? change(product) : product,
  );
}

export const productOrderReducer = createReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(ZelProductActions.onAddProductOfferToOrderSuccess, addToCart)
    .addCase(ZelProductActions.onAddMultipleProductOffersToOrderSuccess, addToCart)
    .addCase(ZelProductActions.onUpdateOrderSuccess, (state, { payload }) => merge(state, payload))
    .addCase(ZelProductActions.onGetOrderSuccess, (state, { payload }) => merge(state, payload))
    .addCase(ZelProductActions.onProcessOrderSuccess, (state, { payload }) => {
      // The socket may have told the outcome before this answer, which only says that it will come.
      const { orderStatus } = state.items[payload.orderId] ?? {};
      const isSettled = orderStatus === 'ACCEPTED' || PAID_STATUSES.includes(orderStatus as OrderStatus);
      if (payload.orderStatus !== 'VALIDATED' || !isSettled) merge(state, payload);
    })
    .addCase(ZelProductActions.onCancelOrderSuccess, (state, { params: { orderId } }) => {
      state.cartOrderIds = state.cartOrderIds.filter((id) => id !== orderId);
    })
    .addCase(ZelProductActions.onSetOrderPaidSuccess, (state, { payload }) => {
      // Until then the form may be asked again, by a start of the app or a new reservation.
      const lines = state.items[payload.orderId]?.orderItems ?? [];
      forgetAnswers(
        state,
        lines.flatMap(({ productOffer }) => productOffer?.dynamicInfo?.dynamicInfoId ?? []),
      );
      state.items[payload.orderId] = payload;
      state.cartOrderIds = state.cartOrderIds.filter((id) => id !== payload.orderId);
      listPaid(state, [payload.orderId, ...state.paidOrderIds]);
    })
    .addCase(ZelProductActions.onGetOrdersSuccess, (state, { payload, params }) => {
      const { orderStatuses, ...seller } = params;
      const orders = (payload.content ?? []).filter(({ orderId }) => orderId);
      for (const order of orders) state.items[order.orderId] = withTickets(order, state.items[order.orderId]);
      const idsOf = (statuses: OrderStatus[]) =>
        orders.filter(({ orderStatus }) => statuses.includes(orderStatus as OrderStatus)).map(({ orderId }) => orderId);
      const kept = orderStatuses === CART_ORDERS ? [] : state.cartOrderIds;
      state.cartOrderIds = unique([...idsOf(CART_STATUSES), ...kept]).filter((id) => !isPaid(state.items[id] ?? {}));
      // One seller's orders say nothing of the others, and a later page nothing of those before it.
      const isWhole = orderStatuses === PAID_ORDERS && isNewList({ payload, params });
      const others = state.paidOrderIds.filter(
        (id) => !isWhole || (seller.entityId && !isFrom(seller, state.items[id])),
      );
      listPaid(state, [...idsOf(PAID_STATUSES), ...others]);
    })
    .addCase(ZelProductActions.onGetUserTicketsSuccess, (state, { payload, params: { minEventDate } }) => {
      if (minEventDate) for (const ticket of payload.content) keepTicket(state, ticket);
    })
    .addCase(ZelProductActions.onGetOrderRelatedProductsSuccess, ({ items }, { payload, params: { orderId } }) => {
      const relatedProductOfferIds = payload.map(({ productOfferId }) => productOfferId);
      items[orderId] = { ...items[orderId], orderId, relatedProductOfferIds };
    })
    .addCase(ZelProductActions.onKeepTicketAnswersRequest, (state, { params: { dynamicInfoId, answers } }) => {
      forgetAnswers(state, [dynamicInfoId]);
      state.ticketAnswers.push(...answers);
    })
    .addCase(ZelProductActions.onUseProductSuccess, (state, { payload: { userProduct } }) => {
      if (!userProduct) return;
      const { userProductId, order, orderItem } = userProduct;
      changeUserProduct(state, { ...order, ...orderItem, userProductId }, () => userProduct);
    })
    .addCase(ZelProductActions.onShareProductSuccess, (state, { params }) => {
      const { studentId, firstName, lastName, pictureUrl } = params;
      const student = { studentId, firstName, lastName, pictureUrl };
      changeUserProduct(state, params, (product) => ({ ...product, student }));
    }),
);
