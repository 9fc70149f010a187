import type { ComponentType, ReactElement, Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { LoadStatus } from '#/components/status/LoadStatus';
import { NotTheNewest } from '#/components/status/NotTheNewest';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { outcomeOf } from '#/core/requests/RequestError';
import type { Pages } from '#/core/usePages';
import { useHoldOnLoss } from '#/platform/window/secondTap';
import { PagesFooter } from './PagesFooter';
import { Separator } from './Separator';

interface Props<Item>
  extends Pick<
    FlatListProps<Item>,
    | 'renderItem'
    | 'keyExtractor'
    | 'getItemLayout'
    | 'numColumns'
    | 'columnWrapperStyle'
    | 'contentContainerStyle'
    | 'style'
    | 'onScrollToIndexFailed'
  > {
  listRef?: Ref<FlatList<Item>>;
  pages: Omit<Pages<Item>, 'setItems'>;
  /** Where the store keeps the entries: what it holds of them now, in place of what the pages brought. */
  items?: Item[];
  /** Stands above the entries, and is there before they are. */
  header?: ReactElement | null;
  /** The same for one that counts the entries: it comes with them. */
  countHeader?: ReactElement | null;
  footer?: ReactElement | null;
  /** What stands there when there is nothing to show. */
  empty?: string | ReactElement;
  endText?: string;
  pageSize?: number;
  /** A line between the entries. */
  separator?: ComponentType | boolean;
  darkMode?: boolean;
}

const keyOf = (item: unknown, index: number) =>
  typeof item === 'object' && item !== null && 'id' in item ? String(item.id) : String(index);

/**
 * A list that comes in pages, with all that can happen to one: the first load, a failure with another try, nothing to
 * show, more at its end, a pull to refresh.
 */
export function PagedList<Item>({
  listRef,
  pages,
  items = pages.items,
  header,
  countHeader,
  footer,
  empty,
  endText,
  pageSize,
  separator = false,
  darkMode = false,
  keyExtractor = keyOf,
  contentContainerStyle,
  ...list
}: Props<Item>) {
  const { loading, refreshing, error, isOld, refresh, loadMore } = pages;
  useHoldOnLoss(items.length);
  const isEmpty = items.length === 0;
  const isWaiting = isEmpty && (loading || refreshing);
  const isUnknown = isWaiting || (isEmpty && error !== null);
  const statusColor = darkMode ? color.slateLight : undefined;
  const top = isUnknown ? header : (countHeader ?? header);
  const warning = isOld && !isEmpty && <NotTheNewest state={outcomeOf(error)} color={statusColor} onRetry={refresh} />;
  return (
    <FlatList
      {...list}
      ref={listRef}
      data={items}
      keyExtractor={keyExtractor}
      // What stands in for the entries stands in the middle.
      contentContainerStyle={[isEmpty && { flexGrow: 1 }, contentContainerStyle]}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      ItemSeparatorComponent={separator === true ? Separator : separator || null}
      refreshControl={<RefreshControl refreshing={refreshing && !isWaiting} onRefresh={refresh} />}
      // The first page is to be more than what is drawn at once: only then does the list ask for the next by itself.
      initialNumToRender={5}
      onEndReachedThreshold={0.5}
      // A page that failed is asked for by hand, or the list would ask without end.
      onEndReached={error ? undefined : loadMore}
      ListHeaderComponent={
        warning || top ? (
          <>
            {warning}
            {top}
          </>
        ) : null
      }
      ListEmptyComponent={
        isUnknown ? (
          <LoadStatus color={statusColor} state={isWaiting ? 'loading' : outcomeOf(error)} onRetry={refresh} />
        ) : typeof empty === 'string' ? (
          <CustomText textAlign="center" color={statusColor} style={{ padding: 30 }}>
            {empty}
          </CustomText>
        ) : (
          empty
        )
      }
      ListFooterComponent={
        <>
          {!isEmpty && <PagesFooter pages={pages} count={items.length} endText={endText} pageSize={pageSize} />}
          {footer}
        </>
      }
    />
  );
}
