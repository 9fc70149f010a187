/*
 * Lays offers out as a two-column grid from a list of ids, each tile being given only its id. One
 * set of grid props serves both ways of listing: with `pages` they go to a PagedList, without it
 * to a plain FlatList that has the whole of `idList` from the start. `disableNavigation` picks the
 * kind of tile in either case.
 */
import type { ComponentProps, ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { PagedList } from '#/components/lists/PagedList';
import type { Pages } from '#/core/usePages';
import type { ProductOfferDTO } from '../types';
import { TILE_GAP } from './OfferTile';
import { OrderedOfferItem } from './OrderedOfferItem';
import { ProductOfferItem } from './ProductOfferItem';

interface Look {
  idList?: number[];
  /** On the way to the till a tile opens nothing: it changes the order at once. */
  disableNavigation?: boolean;
  /**
   * Reaches only ProductOfferItem, so it has no effect together with `disableNavigation`.
   */
  isEdit?: boolean;
  header?: ReactElement;
  containerStyle?: ComponentProps<typeof FlatList>['contentContainerStyle'];
}

/** The offers come in pages or all at once. */
type Source = { pages: Pages<ProductOfferDTO>; empty?: string } | { pages?: undefined; empty?: ReactElement };

/** Offers, two in a row. */
export function ProductOfferVerticalList({
  idList = [],
  pages,
  disableNavigation = false,
  isEdit = false,
  header,
  empty,
  containerStyle,
}: Look & Source) {
  // The ids themselves serve as keys, so `idList` must not hold the same id twice.
  const grid = {
    keyExtractor: String,
    numColumns: 2,
    columnWrapperStyle: styles.row,
    contentContainerStyle: [styles.list, containerStyle],
    renderItem: ({ item }: { item: number }) =>
      disableNavigation ? (
        <OrderedOfferItem productOfferId={item} />
      ) : (
        <ProductOfferItem productOfferId={item} isEdit={isEdit} />
      ),
  };
  // `idList` takes the place of `pages.items`: without it the paged list stays empty, whatever the
  // pages have loaded.
  if (pages) return <PagedList {...grid} pages={{ ...pages, items: idList }} countHeader={header} empty={empty} />;
  return (
    <FlatList
      {...grid}
      data={idList}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: TILE_GAP, padding: TILE_GAP },
  row: { gap: TILE_GAP },
});
