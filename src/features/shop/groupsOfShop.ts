/*
 * Adds to a reducer the cases that keep a shop's group ids and its purchase flag up to date. The
 * reducer's owner supplies `shopOf`, and a case changes nothing when that finds no shop.
 * `dropGroup` stands apart, for when only the group's id is known.
 */
import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import { success } from '#/core/requests/actions';
import { ZELPRODUCT } from '#/core/requests/actionTypes';
import { unique } from '#/core/unique';
import type { Page } from '#/core/usePages';
import type { Seller } from './types';

interface Shop {
  productGroupIds?: number[];
  loggedInUserHasUserProducts?: boolean;
}

type Group = Partial<Seller> & { id: number };

/** For one that others have deleted. */
export function dropGroup(shops: Record<string, Shop>, productGroupId: number) {
  // The seller is not given, so every shop is gone through. Ids that were never loaded stay
  // undefined.
  for (const shop of Object.values(shops)) {
    shop.productGroupIds = shop.productGroupIds?.filter((id) => id !== productGroupId);
  }
}

/**
 * The groups in the shop of a club or an event, and whether the student has bought anything there: its record tells
 * both, `shopOf` finds it.
 */
export const handleGroupsOfShop = <State>(
  builder: ActionReducerMapBuilder<State>,
  shopOf: (state: Draft<State>, seller: Partial<Seller>) => Shop | undefined,
) =>
  builder
    .addCase(success<Page<Group>, Partial<Seller>>(ZELPRODUCT.GET_GROUP_SUCCESS), (state, { payload, params }) => {
      const shop = shopOf(state, params);
      // Page 0 starts the list afresh; later pages are added without repeats, so [1, 2] followed
      // by [2, 3] becomes [1, 2, 3].
      const earlier = payload.number === 0 ? [] : (shop?.productGroupIds ?? []);
      if (shop) shop.productGroupIds = unique([...earlier, ...(payload.content ?? []).map(({ id }) => id)]);
    })
    .addCase(success<Group>(ZELPRODUCT.CREATE_GROUP_SUCCESS), (state, { payload }) => {
      // A new group names its seller itself, so the payload serves to find the shop.
      const shop = shopOf(state, payload);
      if (shop) shop.productGroupIds = unique([...(shop.productGroupIds ?? []), payload.id]);
    })
    .addCase(
      success<unknown, Partial<Seller> & { productGroupId: number }>(ZELPRODUCT.DELETE_GROUP_SUCCESS),
      (state, { params }) => {
        const shop = shopOf(state, params);
        if (shop) shop.productGroupIds = shop.productGroupIds?.filter((id) => id !== params.productGroupId);
      },
    )
    .addCase(success<Partial<Seller>>(ZELPRODUCT.SET_ORDER_PAID_SUCCESS), (state, { payload }) => {
      const shop = shopOf(state, payload);
      if (shop) shop.loggedInUserHasUserProducts = true;
    });
