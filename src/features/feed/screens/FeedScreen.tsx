import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { LoadFailed } from '#/components/status/LoadFailed';
import { CustomText } from '#/components/text/CustomText';
import { constant } from '#/components/theme';
import { emitter } from '#/core/emitter';
import { tellFailure } from '#/core/tellFailure';
import { useTranslation } from '#/i18n';
import { FeedPostSkeleton } from '../components/FeedPostSkeleton';
import { FeedRow } from '../components/FeedRow';
import { feedRows } from '../feedRows';
import { useWebPage } from '../posts/useWebPage';
import { requestStartData } from '../requestStartData';
import { useFeed } from '../useFeed';

/** What the signed-in student sees first: posts, and suggestions between them. */
export function FeedScreen() {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const { list, isLoading, isReady, failed, refresh, loadMore } = useFeed();
  const scroller = useRef<FlatList>(null);
  const { openUrl, webPage } = useWebPage();

  useEffect(requestStartData, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: at each return to a feed that did not load
  useEffect(() => {
    if (isFocused && !isReady && failed) refresh();
  }, [isFocused]);

  useEffect(() => {
    if (!isFocused) return;
    return emitter.on('scrollToTop', () => scroller.current?.scrollToOffset({ offset: 0 }));
  }, [isFocused]);

  if (!isReady) {
    return (
      <ScreenContainer>
        {failed ? (
          <View style={styles.message}>
            <LoadFailed onRetry={() => refresh()} />
          </View>
        ) : (
          // The last run's feed shows at once, so nothing needs to stand in for it.
          list.length === 0 && [1, 2, 3].map((place) => <FeedPostSkeleton key={place} />)
        )}
      </ScreenContainer>
    );
  }
  return (
    <ScreenContainer paddingHorizontal={0}>
      <FlatList
        ref={scroller}
        data={feedRows(list)}
        keyExtractor={({ key }) => key}
        renderItem={({ item: { item } }) => <FeedRow item={item} openUrl={openUrl} />}
        initialNumToRender={3}
        maxToRenderPerBatch={5}
        windowSize={14}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        onEndReachedThreshold={0.5}
        // A page that failed is asked for by hand, or the list would ask without end.
        onEndReached={failed === 'page' ? undefined : loadMore}
        refreshControl={
          <RefreshControl
            tintColor="black"
            refreshing={isLoading && list.length > 0}
            onRefresh={() => refresh(tellFailure)}
          />
        }
        ListEmptyComponent={
          isLoading ? null : (
            <CustomText textAlign="center" style={styles.message}>
              {t('feed.empty')}
            </CustomText>
          )
        }
        ListFooterComponent={
          <View style={styles.footer}>
            {isLoading && <ActivityIndicator />}
            {failed === 'page' && <BasicButton text={t('general.actions.tryAgain')} onPress={loadMore} />}
          </View>
        }
      />
      {webPage}
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: constant.SCREEN_PADDING },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 30 },
  footer: { minHeight: 50, alignItems: 'center', justifyContent: 'center' },
});
