import { isEqual } from '#/core/isEqual';
import { type ApiResponse, apiClient } from '#/core/requests/apiClient';
import { listOf } from '#/core/requests/listOf';
import { createOnce, deleteOnce, orAgain, orFailed, orFound } from '#/core/requests/lostAnswers';
import { untilAnswered, untilDone } from '#/core/requests/untilAnswered';
import { url } from '#/core/requests/url';
import { type WorkerContext, workers } from '#/core/requests/workers';
import type { Page } from '#/core/usePages';
import { formatDynamicInfoValues, getDynamicInfoDefaultValues } from '#/features/organiser/questions/questionForm';
import { type NewOfferForm, ZelProductActions } from './actions';
import { lookUpOrder } from './orders/lookUpOrder';
import { isPaid } from './orders/productOrderSlice';
import { checkInOnce, checkOutOnce, forgetOpenTries } from './owned/checkInOnce';
import type {
  CheckInResult,
  DynamicInfoDTO,
  LoadedOrderForm,
  NewHolder,
  OrderDTO,
  OrderForm,
  ProductBaseDTO,
  ProductGroupDTO,
  ProductOfferDTO,
  Seller,
  UserProductDTO,
} from './types';

/** An answer without a body must not be stored under no number at all. */
const orderOf = (order: OrderDTO | '', { orderId }: { orderId: number }) => ({
  ...(order || {}),
  orderId,
});

const sellerOf = ({ entityType, entityId }: Partial<Seller>) => ({ entityType, entityId });

async function loadForms(forms: OrderForm[], { signal }: WorkerContext): Promise<ApiResponse<LoadedOrderForm[]>> {
  const loaded: LoadedOrderForm[] = [];
  for (const { dynamicInfoId, userProductIds, entity } of forms) {
    const { data: dynamicInfo } = await untilAnswered(
      () => apiClient.get<DynamicInfoDTO>(url`/api/dynamicInfo2/${dynamicInfoId}`, { signal }),
      signal,
    );
    loaded.push({ entity, data: userProductIds.map((userProductId) => ({ userProductId, dynamicInfo })) });
  }
  return { status: 200, data: loaded };
}

/**
 * Makes somebody the holder. Where the answer was lost, what the giver has from there tells it: its buyer reads who
 * holds it now, and whoever had it from a friend finds it gone. Any other try is refused.
 */
const share = ({ userProductId, studentId, entityType, entityId }: NewHolder) =>
  orFound<unknown>(
    () => apiClient.post('/api/product/shareProduct', { userProductId, studentId }),
    async ({ isFinal }) => {
      if (!entityId) return undefined;
      const { data } = await apiClient.get<UserProductDTO[] | ''>(
        url`/api/product/userProduct/current?${{ entityId, entityType }}`,
      );
      const known = listOf(data).find((product) => product.userProductId === userProductId);
      const isPassedOn = known ? known.student?.studentId === studentId : !isFinal;
      return isPassedOn ? null : undefined;
    },
  );

const offerWorkers = workers(ZelProductActions, {
  onGetProductOfferRequest: ({ productOfferId }, { signal }) =>
    apiClient.get(url`/api/product/offer/${productOfferId}`, { signal }),
  onGetProductOfferRecommendationsRequest: ({ size = 10, page = 0 }, { signal }) =>
    apiClient.get(url`/api/product/offer/recommendations?${{ size, page }}`, { signal }),
  onGetProductOfferRelatedOffersRequest: {
    send: ({ productOfferId }, { signal }) =>
      apiClient.get(url`/api/order/offer/${productOfferId}/getRelatedProducts`, { signal }),
    payload: (offers: [] | '') => listOf(offers),
  },
  onGetProductOfferEditRequest: ({ productOfferId }, { signal }) =>
    apiClient.get(url`/api/product/offer/${productOfferId}/edit`, { signal }),
  onGetEntityProductOffersRequest: ({ size = 20, page = 0, entityType, entityId, productType }, { signal }) =>
    apiClient.get(url`/api/product/offer/search?${{ size, page, entityType, entityId, productType }}`, { signal }),
  onGetCreateProductOfferParamsRequest: ({ entityType, entityId }, { signal }) =>
    apiClient.get(url`/api/product/createProductOfferData?${{ entityType, entityId }}`, { signal }),
  onCreateProductOfferRequest: (offer) =>
    createOnce<ProductOfferDTO>(offer, {
      send: () => apiClient.post('/api/product/createProductOffer', offer),
      place: url`/api/product/offer/search?${{ size: 100, ...sellerOf(offer) }}`,
      id: 'productOfferId',
      name: 'label',
    }),
  onUpdateProductOfferRequest: (offer) => orAgain(() => apiClient.post('/api/product/updateProductOffer', offer)),
  onDeleteProductOfferRequest: {
    send: ({ productOfferId }) => deleteOnce(() => apiClient.post('/api/product/offer/delete', { productOfferId })),
    payload: (_, deleted) => deleted,
  },

  onGetProductGroupsRequest: ({ entityType, entityId, size = 20, page = 0 }, { signal }) =>
    apiClient.get(url`/api/product/group?${{ entityType, entityId, size, page }}`, { signal }),
  onGetProductGroupEditRequest: ({ productGroupId }, { signal }) =>
    apiClient.get(url`/api/product/group/${productGroupId}/edit`, { signal }),
  onGetProductGroupOffersRequest: ({ productGroupId, size = 20, page = 0 }, { signal }) =>
    apiClient.get(url`/api/product/offer/productGroup/${productGroupId}?size=${size}&page=${page}`, { signal }),
  onCreateZelProductGroupRequest: (group) =>
    createOnce<ProductGroupDTO>(group, {
      send: () => apiClient.post('/api/product/createProductGroup', group),
      place: url`/api/product/group?${{ size: 100, ...sellerOf(group) }}`,
      id: 'id',
      name: 'label',
    }),
  onUpdateProductGroupRequest: (group) => orAgain(() => apiClient.post('/api/product/updateProductGroup', group)),
  onDeleteProductGroupRequest: {
    send: ({ productGroupId }) => deleteOnce(() => apiClient.post('/api/product/group/delete', { productGroupId })),
    payload: (_, deleted) => deleted,
  },
  onSearchProductBaseRequest: {
    send: ({ zelClubId, searchValue = '', page = 0 }, { signal }) =>
      apiClient.get<Page<ProductBaseDTO>>(
        url`/api/product/base/search?entityType=ZEL_CLUB&productPortfolio=true&productType=PRODUCT&${{
          entityId: zelClubId,
          size: 20,
          page,
          q: searchValue.trim(),
        }}`,
        { signal },
      ),
    policy: 'search',
  },
});

const userProductWorkers = workers(ZelProductActions, {
  onGetUserProductsRequest: ({ productTypes, userProductStatuses }, { signal }) =>
    apiClient.get(url`/api/product/userProducts?${{ productTypes, userProductStatuses }}`, { signal }),
  onGetEntityUserProductsRequest: {
    send: ({ entityId, entityType }, { signal }) =>
      apiClient.get(url`/api/product/userProduct/current?${{ entityId, entityType }}`, { signal }),
    payload: (products: UserProductDTO[] | '') => listOf(products),
  },
  onGetUserTicketsRequest: ({ userProductStatuses, minEventDate, maxEventDate, page = 0, size = 20 }, { signal }) =>
    apiClient.get(
      url`/api/product/userTickets?${{
        userProductStatuses,
        ...(minEventDate ? { minEventDate } : { maxEventDate }),
        page,
        size,
      }}`,
      { signal },
    ),
  onSearchProductItemRequest: async ({ productOfferIds, userProductStatuses, q, page = 0, size = 10 }, { signal }) => {
    const query = { productOfferIds, userProductStatuses, q, page, size };
    const guests = await apiClient.get<Page<UserProductDTO>>(url`/api/product/searchUserProducts?${query}`, { signal });
    forgetOpenTries();
    return guests;
  },
  onUseProductRequest: {
    send: ({ identifier, productOfferIds }) =>
      checkInOnce(identifier, () =>
        apiClient.post<CheckInResult>(
          '/api/product/useProduct',
          { identifier, productOfferIds },
          // More guests are waiting.
          { timeLimit: 10_000 },
        ),
      ),
    target: ({ identifier }) => identifier,
  },
  onUnUseProductRequest: {
    send: ({ identifier }) =>
      checkOutOnce(() => apiClient.post<CheckInResult>('/api/product/v2/unUseProduct', { identifier })),
    target: ({ identifier }) => identifier,
  },
  onSearchReceiversRequest: {
    send: ({ productOfferId, q }, { signal }) =>
      apiClient.get(url`/api/student/search/productOffer/${productOfferId}?q=${q}&page=0&size=20`, { signal }),
    policy: 'search',
  },
  onShareProductRequest: {
    send: share,
    payload: (_, holder) => holder,
    target: ({ userProductId }) => userProductId,
  },
});

/** One after the other: a card that was just chosen is the one that pays. */
const inTurn = { target: ({ orderId }: { orderId: number }) => orderId };

/** A try whose answer was lost, or another device, may have done it. */
const untilOrder = (
  isDone: (order: OrderDTO) => boolean,
  orderId: number,
  send: () => Promise<ApiResponse<OrderDTO>>,
) => untilDone(send, () => lookUpOrder(orderId), isDone);

const isReserving = (order: OrderDTO) =>
  order.orderStatus === 'VALIDATED' || order.orderStatus === 'ACCEPTED' || isPaid(order);

const orderWorkers = workers(ZelProductActions, {
  onAddProductOfferToOrderRequest: ({ productOfferId, quantity }) =>
    orFailed(() => apiClient.post('/api/order/addToOrder', { productOffer: { productOfferId }, quantity })),
  onAddMultipleProductOffersToOrderRequest: (offers) =>
    untilAnswered(() => apiClient.post<OrderDTO>('/api/order/v3/addToOrder', offers)),
  onUpdateOrderRequest: {
    ...inTurn,
    send: ({ orderId, savedCardId, recipientEmail }) =>
      // One that is paid needs no other change.
      untilOrder(isPaid, orderId, () =>
        apiClient.post('/api/order/updateOrder', {
          orderId,
          ...(savedCardId && { savedCard: { savedCardId } }),
          ...(recipientEmail && { recipientEmail }),
        }),
      ),
    payload: orderOf,
  },
  onProcessOrderRequest: {
    ...inTurn,
    send: ({ orderId }) =>
      untilOrder(isReserving, orderId, () => apiClient.post('/api/order/v1/processOrder', { orderId })),
    payload: orderOf,
  },
  onProcessOrderPollRequest: {
    send: ({ orderId }) => apiClient.post('/api/order/processOrder', { orderId }),
    policy: 'read',
    payload: orderOf,
  },
  onGetOrderRequest: {
    // Buyers wait for it.
    send: ({ orderId }, { signal }) =>
      untilAnswered(() => apiClient.get(url`/api/order/${orderId}`, { signal, timeLimit: 10_000 }), signal),
    payload: orderOf,
  },
  onGetOrdersRequest: {
    send: ({ orderStatuses, entityType, entityId, page }, { signal }) =>
      apiClient.get<Page<OrderDTO>>(
        url`/api/order/orders?${{
          orderStatuses,
          ...(entityType && entityId ? { entityType, entityId } : {}),
          sort: 'orderPaidDate,desc',
          page,
        }}`,
        { signal },
      ),
    // The cart and what was bought are two lists.
    target: ({ orderStatuses, entityType, entityId }) => [orderStatuses, entityType, entityId],
  },
  onCancelOrderRequest: {
    ...inTurn,
    send: ({ orderId }) => deleteOnce(() => apiClient.post('/api/order/cancelOrder', { orderId })),
    payload: (_, order) => order,
  },
  onAbortOrderRequest: {
    ...inTurn,
    send: ({ orderId }) => orFailed(() => apiClient.post('/api/order/abortOrder', { orderId })),
    payload: (_, order) => order,
  },
  onGetOrderRelatedProductsRequest: {
    send: ({ orderId }, { signal }) => apiClient.get(url`/api/order/${orderId}/getRelatedProducts`, { signal }),
    payload: (offers: [] | '') => listOf(offers),
  },
  onSetOrderPaidRequest: {
    ...inTurn,
    send: ({ orderId }) => untilOrder(isPaid, orderId, () => apiClient.post('/api/order/orderPayed', { orderId })),
    payload: orderOf,
  },
});

/** Questions are as they were meant if their form, opened now and left alone, would send the same. */
function areAsSent({ description, questions }: NewOfferForm, dynamicInfo: DynamicInfoDTO) {
  const now = formatDynamicInfoValues({ values: getDynamicInfoDefaultValues({ dynamicInfo }) });
  return isEqual(now, { description, questions });
}

/**
 * Each save gives a ticket's questions another number, and whoever knows only the one before is refused. That can be
 * the second try of a save that had been made.
 */
const saveQuestions = (path: string, form: NewOfferForm) =>
  orFound<DynamicInfoDTO>(
    () => orAgain(() => apiClient.post(path, form)),
    async () => {
      const offer = await apiClient.get<ProductOfferDTO>(url`/api/product/offer/${form.productOfferId}/edit`);
      const { dynamicInfoId = 0 } = offer.data.dynamicInfo ?? {};
      const { data } = await apiClient.get<DynamicInfoDTO>(url`/api/dynamicInfo2/${dynamicInfoId}`);
      return areAsSent(form, data) ? data : undefined;
    },
  );

/** A ticket's questions to its buyers, and their answers. */
const formWorkers = workers(ZelProductActions, {
  onGetDynamicInfoRequest: ({ dynamicInfoId }, { signal }) =>
    apiClient.get(url`/api/dynamicInfo2/${dynamicInfoId}`, { signal }),
  onGetOrderDynamicInfoRequest: {
    send: ({ dynamicInfoIds }, context) => loadForms(dynamicInfoIds, context),
    policy: 'read',
    target: ({ dynamicInfoIds }) => dynamicInfoIds.flatMap(({ userProductIds }) => userProductIds),
  },
  onCreateDynamicInfoRequest: (form) =>
    saveQuestions(url`/api/dynamicInfo2/productOffer/${form.productOfferId}/create`, form),
  onUpdateDynamicInfoRequest: (form) => saveQuestions('/api/dynamicInfo2/update', form),
  onDeleteDynamicInfoRequest: {
    send: ({ productOfferId }) =>
      deleteOnce(() => apiClient.post(url`/api/dynamicInfo2/productOffer/${productOfferId}/delete`)),
    payload: (_, offer) => offer,
  },
  onSubmitProductDynamicInfoRequest: ({ data }) =>
    untilAnswered(() => apiClient.post('/api/dynamicInfo2/submit', data)),
  onGetUserDynamicInfoRequest: ({ studentDynamicInfoId }, { signal }) =>
    apiClient.get(url`/api/dynamicInfo2/getSubmitInfo/${studentDynamicInfoId}`, { signal }),
});

export const productWorkers = [...offerWorkers, ...userProductWorkers, ...orderWorkers, ...formWorkers];
