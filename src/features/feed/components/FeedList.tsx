import { useIsFocused } from '@react-navigation/native';
import { type ReactElement, type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { LoadFailed } from '#/components/status/LoadFailed';
import { NotTheNewest } from '#/components/status/NotTheNewest';
import { CustomText } from '#/components/text/CustomText';
import { constant } from '#/components/theme';
import { emitter } from '#/core/emitter';
import { useBottomPadding } from '#/core/navigation/navigateTo';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { type FeedPages, useFeedPages } from '../useFeedPages';
import { FeedPostSkeleton } from './FeedPostSkeleton';

interface Props extends FeedPages {
  /** A card for each post that the store holds, in order and with a `key`. */
  rows: ReactElement[];
  /** Stands above the posts and scrolls with them; they keep `SCREEN_PADDING` at both sides. */
  header?: ReactElement | null;
  /** What else is to be asked for anew when the list is pulled, such as the club above its posts. */
  onRefresh?: () => void;
  /** Told with every scroll whether there are posts above. */
  onReading?: (isReading: boolean) => void;
  /** For screens that scroll by themselves. */
  ref?: RefObject<FlatList | null>;
}

const drawRow = ({ item }: { item: ReactElement }) => item;

/**
 * A screen of posts that come in pages: everybody's, or those of a club, an event or an employer. It asks for the first
 * page when it shows, so it stands only where the posts may be seen; those of another club need a list with another
 * `key`.
 */
export function FeedList({ rows, header, onRefresh, onReading, ref, ...pages }: Props) {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const { useScreenPadding, addedPadding } = useBottomPadding(useAppNavigation());
  const ownRef = useRef<FlatList>(null);
  const scroller = ref ?? ownRef;
  const { isLoading, isRefreshing, refreshFailure, moreFailure, refresh, loadMore } = useFeedPages(pages, rows.length);
  const isEmpty = rows.length === 0;
  const [isReading, setReading] = useState(false);
  /** Stands above the posts, so it comes and goes only while nobody reads them. */
  const [warning, setWarning] = useState(refreshFailure);
  if (!isReading && warning !== refreshFailure) setWarning(refreshFailure);

  // biome-ignore lint/correctness/useExhaustiveDependencies: at each return to posts that did not load
  useEffect(() => {
    if (isFocused && refreshFailure && isEmpty) refresh();
  }, [isFocused]);

  useEffect(() => {
    if (!isFocused) return;
    return emitter.on('scrollToTop', () => scroller.current?.scrollToOffset({ offset: 0 }));
  }, [isFocused, scroller]);

  const renew = useEffectEvent(refresh);
  useEffect(() => emitter.on('languageTold', () => renew()), []);

  const refreshAll = () => {
    // At once: what is said of a failure stands above everything.
    scroller.current?.scrollToOffset({ offset: 0, animated: false });
    refresh();
    onRefresh?.();
  };

  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={useScreenPadding}>
      <FlatList
        ref={scroller}
        data={rows}
        renderItem={drawRow}
        initialNumToRender={2}
        maxToRenderPerBatch={5}
        windowSize={14}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onScroll={({ nativeEvent }) => {
          const reads = !isEmpty && nativeEvent.contentOffset.y > 0;
          setReading(reads);
          onReading?.(reads);
        }}
        contentContainerStyle={styles.list}
        onEndReachedThreshold={0.5}
        // A page that failed is asked for by hand, or the list would ask without end.
        onEndReached={moreFailure || isEmpty ? undefined : loadMore}
        refreshControl={
          <RefreshControl tintColor="black" refreshing={isRefreshing && !isEmpty} onRefresh={refreshAll} />
        }
        ListHeaderComponent={
          <>
            {warning && !isEmpty && <NotTheNewest state={warning} onRetry={refreshAll} />}
            {header}
          </>
        }
        ListEmptyComponent={
          isLoading ? (
            <View>
              {[1, 2, 3].map((place) => (
                <FeedPostSkeleton key={place} />
              ))}
            </View>
          ) : (
            <View style={styles.message}>
              {refreshFailure ? (
                <LoadFailed state={refreshFailure} onRetry={refresh} />
              ) : (
                <CustomText textAlign="center">{t('feed.empty')}</CustomText>
              )}
            </View>
          )
        }
        ListFooterComponent={
          <View style={[styles.footer, { marginBottom: addedPadding }]}>
            {isLoading && !isRefreshing && <ActivityIndicator />}
            {moreFailure && <LoadFailed state={moreFailure} onRetry={loadMore} />}
          </View>
        }
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: constant.SCREEN_PADDING },
  message: { alignItems: 'center', padding: 30, paddingTop: 60 },
  footer: { minHeight: 50, alignItems: 'center', justifyContent: 'center' },
});
