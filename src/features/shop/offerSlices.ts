/*
 * Keeps the offers, what the buyer has chosen, and the product groups, in two reducers. Answers
 * that carry offers pass through `keepOffers`, which merges each into the record under its id;
 * recommendations, required offers, related offers and groups then refer to them by id. Creating,
 * listing or deleting an offer also concerns the groups, so the group reducer listens to those
 * actions too. The selection has its own request actions and is not touched by answers about
 * offers.
 */
import { createReducer, type Draft } from '@reduxjs/toolkit';
import { mergeRecord } from '#/core/mergeRecord';
import { isNewList } from '#/core/requests/isNewList';
import { unique } from '#/core/unique';
import { handleGone } from '#/features/feed/handleGone';
import { ZelProductActions } from './actions';
import type { OfferSelection, ProductGroupDTO, ProductOfferDTO, StoredGroup, StoredOffer } from './types';

/**
 * `items` and `selection` are both keyed by `productOfferId`.
 */
interface ProductOfferState {
  items: Record<string, StoredOffer>;
  /** The latest recommended deals. */
  recommendations: number[];
  /** What the buyer has chosen and not sent yet. */
  selection: Record<string, OfferSelection>;
}

/**
 * Keyed by `productGroupId`; the offer ids in a group point into `productOffer.items`.
 */
interface ProductGroupState {
  items: Record<string, StoredGroup>;
}

/**
 * Adds the two slices to the type of the root state; it registers no reducer.
 */
declare module '#/core/rootState' {
  interface RootState {
    productOffer: ProductOfferState;
    productGroup: ProductGroupState;
  }
}

type Offers = Draft<ProductOfferState>;
type Groups = Draft<ProductGroupState>;

const idsOf = (offers: ProductOfferDTO[] | undefined) => (offers ?? []).map(({ productOfferId }) => productOfferId);

/** Lists of offers tell as much of each as its own answer does. */
function keepOffers({ items }: Offers, offers: ProductOfferDTO[] | undefined, isOwn = true) {
  // `isOwn` is handed on to `mergeRecord`; it is false just for required offers that come nested
  // in another offer's answer.
  for (const offer of offers ?? []) {
    const { productOfferId, dynamicInfo } = offer;
    // Without an id the record would land under the key "undefined".
    if (!productOfferId) continue;
    // Read before the record is replaced, because the comparison of forms below needs the earlier
    // one.
    const held = items[productOfferId];
    items[productOfferId] = mergeRecord(held, offer, isOwn);
    // An offer names its form, whose questions come on their own.
    if (dynamicInfo && dynamicInfo.dynamicInfoId === held?.dynamicInfo?.dynamicInfoId) {
      // For the same form the earlier and the new fields are merged, so questions already loaded
      // survive an answer that only names the form. A form with another id does not get the old
      // questions.
      items[productOfferId].dynamicInfo = mergeRecord(held.dynamicInfo, dynamicInfo);
    }
  }
}

/**
 * The nested offers are stored first and the offer itself after them, so its own answer has the
 * last word.
 */
function keepOffer(state: Offers, { payload }: { payload: ProductOfferDTO }) {
  keepOffers(state, payload.requiredProductOffers, false);
  keepOffers(state, [payload]);
  // The ids are written once the record is there to take them. An answer without required offers
  // gives an empty list, which clears earlier ids.
  const offer = state.items[payload.productOfferId];
  if (offer) offer.requiredProductOfferIds = idsOf(payload.requiredProductOffers);
}

const keepPage = (state: Offers, { payload }: { payload: { content?: ProductOfferDTO[] } }) =>
  keepOffers(state, payload.content);

export const productOfferReducer = createReducer<ProductOfferState>(
  { items: {}, recommendations: [], selection: {} },
  (builder) =>
    builder
      .addCase(ZelProductActions.onCreateProductOfferSuccess, keepOffer)
      .addCase(ZelProductActions.onGetProductOfferSuccess, keepOffer)
      .addCase(ZelProductActions.onGetProductOfferEditSuccess, keepOffer)
      .addCase(ZelProductActions.onUpdateProductOfferSuccess, keepOffer)
      .addCase(ZelProductActions.onGetProductGroupOffersSuccess, keepPage)
      .addCase(ZelProductActions.onGetEntityProductOffersSuccess, keepPage)
      .addCase(ZelProductActions.onGetOrderRelatedProductsSuccess, (state, { payload }) => keepOffers(state, payload))
      .addCase(ZelProductActions.onGetProductOfferRecommendationsSuccess, (state, { payload }) => {
        // The offers themselves are merged, but the list of ids is replaced, so it holds the
        // latest answer alone.
        keepOffers(state, payload.content);
        state.recommendations = idsOf(payload.content);
      })
      .addCase(ZelProductActions.onGetProductOfferRelatedOffersSuccess, (state, { payload, params }) => {
        // An empty answer leaves the related ids found earlier as they are.
        if (payload.length === 0) return;
        const { productOfferId } = params;
        // The offer in question is left out, so its record is not merged with the version in this
        // list.
        keepOffers(
          state,
          payload.filter((offer) => offer.productOfferId !== productOfferId),
        );
        // The offer may not be held yet; writing `productOfferId` gives even such a new record its
        // id.
        state.items[productOfferId] = {
          ...state.items[productOfferId],
          productOfferId,
          relatedProductOfferIds: idsOf(payload),
        };
      })
      .addCase(ZelProductActions.onGetDynamicInfoSuccess, ({ items }, { payload, params: { productOfferId } }) => {
        // Makes a record if there is none, so a form may arrive before its offer. The three cases
        // that follow change only an offer already held.
        items[productOfferId] = { ...items[productOfferId], productOfferId, dynamicInfo: payload };
      })
      .addCase(ZelProductActions.onCreateDynamicInfoSuccess, ({ items }, { payload, params: { productOfferId } }) => {
        if (items[productOfferId]) items[productOfferId].dynamicInfo = payload;
      })
      .addCase(ZelProductActions.onUpdateDynamicInfoSuccess, ({ items }, { payload, params: { productOfferId } }) => {
        if (items[productOfferId]) items[productOfferId].dynamicInfo = payload;
      })
      .addCase(ZelProductActions.onDeleteDynamicInfoSuccess, ({ items }, { params: { productOfferId } }) => {
        if (items[productOfferId]) items[productOfferId].dynamicInfo = undefined;
      })

      .addCase(ZelProductActions.onAddProductOfferSelectionRequest, ({ selection }, { params }) => {
        const { productOfferId, quantity = 0, qrCode, productCode } = params;
        const held = selection[productOfferId];
        // Quantities add up here: 2 held and 1 more gives 3. A new code replaces the earlier one,
        // and a request without a code keeps it.
        selection[productOfferId] = {
          productOfferId,
          quantity: (held?.quantity ?? 0) + quantity,
          qrCode: qrCode || held?.qrCode,
          productCode: productCode || held?.productCode,
        };
      })
      .addCase(ZelProductActions.onUpdateProductOfferSelectionRequest, ({ selection }, { params }) => {
        const { productOfferId, quantityInOrder = 0, quantitySelected = 0, qrCode, productCode } = params;
        const held = selection[productOfferId];
        // `quantitySelected` is a change relative to the cart, and it replaces the earlier value
        // instead of adding to it. With 2 in the cart, a request for -5 is held at -2, which
        // empties the line.
        selection[productOfferId] = {
          productOfferId,
          quantityInOrder,
          // No more can be taken out than the cart holds.
          quantitySelected: Math.max(quantitySelected, 0 - quantityInOrder),
          qrCode: qrCode || held?.qrCode,
          productCode: productCode || held?.productCode,
        };
      })
      .addCase(ZelProductActions.onClearProductOfferSelectionRequest, (state) => {
        // The codes go along with the quantities.
        state.selection = {};
      }),
);

function keepGroups({ items }: Groups, groups: ProductGroupDTO[] | undefined) {
  for (const group of groups ?? []) {
    // Answers name a group by either field; the record is stored under the one found, which is
    // always written back as `productGroupId`. Fields that the answer leaves out keep their
    // earlier values.
    const id = group.productGroupId ?? group.id;
    if (id) items[id] = { ...items[id], ...group, productGroupId: id };
  }
}

const keepGroup = (state: Groups, { payload }: { payload: ProductGroupDTO }) => keepGroups(state, [payload]);

/** It is no longer on sale. */
function dropOffer({ items }: Groups, productOfferId: number) {
  for (const group of Object.values(items)) {
    // Keeps the count right when the same offer is dropped twice, by its deletion and by
    // `handleGone`: a count of 3 becomes 2 the first time, and the second time the id is no longer
    // listed.
    if (!group.productOfferIds?.includes(productOfferId)) continue;
    group.productOfferIds = group.productOfferIds.filter((id) => id !== productOfferId);
    group.numOfProducts = Math.max(0, (group.numOfProducts ?? 0) - 1);
  }
}

export const productGroupReducer = createReducer<ProductGroupState>({ items: {} }, (builder) => {
  builder
    .addCase(ZelProductActions.onCreateZelProductGroupSuccess, keepGroup)
    .addCase(ZelProductActions.onGetProductGroupEditSuccess, keepGroup)
    .addCase(ZelProductActions.onUpdateProductGroupSuccess, keepGroup)
    .addCase(ZelProductActions.onGetProductGroupsSuccess, (state, { payload }) => keepGroups(state, payload.content))
    .addCase(ZelProductActions.onGetProductGroupOffersSuccess, ({ items }, { payload, params }) => {
      const { productGroupId } = params;
      const group = items[productGroupId];
      // A new list discards the earlier ids, any other answer is added to them.
      const earlier = isNewList({ payload, params }) ? [] : (group?.productOfferIds ?? []);
      // The count is the total the service gives, so it can exceed the number of ids while pages
      // remain to be loaded.
      items[productGroupId] = {
        ...group,
        productGroupId,
        productOfferIds: unique([...earlier, ...idsOf(payload.content)]),
        numOfProducts: payload.totalElements,
      };
    })
    .addCase(ZelProductActions.onCreateProductOfferSuccess, ({ items }, { payload }) => {
      // An offer without a group looks under 0, an id that `keepGroups` does not store.
      const group = items[payload.productGroup?.productGroupId ?? 0];
      if (!group) return;
      group.productOfferIds = unique([...(group.productOfferIds ?? []), payload.productOfferId]);
      group.numOfProducts = (group.numOfProducts ?? 0) + 1;
    })
    .addCase(ZelProductActions.onDeleteProductOfferSuccess, (state, { params }) =>
      dropOffer(state, params.productOfferId),
    );
  handleGone(builder, (state, { entityType, entityId }) => {
    // The ids in the groups are numbers and are compared strictly, so "9" would not match 9.
    if (entityType === 'PRODUCT_OFFER') dropOffer(state, Number(entityId));
  });
});
