/*
 * Draws the pages of found results, with each row fading in. The parent passes in what
 * useSearchResults returns; just the name of the answered search is read from the store here.
 */
import Animated, { FadeIn } from 'react-native-reanimated';
import { PagedList } from '#/components/lists/PagedList';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { keyOf } from './keyOf';
import { SearchResult } from './SearchResult';
import type { useSearchResults } from './useSearchResults';

/**
 * Sets the rhythm of the fade and equals the default size in the search worker. Rows appear in
 * groups of three: index 7 waits 200 ms, index 11 waits 300 ms, and index 12 starts again at 0.
 */
const PAGE_SIZE = 12;

/** What was found last stays until the service has answered to what is typed now. */
export function SearchResultList({ found }: { found: ReturnType<typeof useSearchResults> }) {
  const { t } = useTranslation();
  // This name stays the same while further pages of one search arrive, so the list is not mounted
  // anew and keeps its scroll position.
  const answered = useAppSelector(({ search }) => search.answered);
  return (
    <PagedList
      // Other results begin at their top.
      key={answered}
      pages={found}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <Animated.View entering={FadeIn.duration(100).delay(100 * Math.floor((index % PAGE_SIZE) / 3))}>
          <SearchResult result={item} />
        </Animated.View>
      )}
      separator
      pageSize={0}
      header={found.loading && found.items.length > 0 ? <ActivityIndicator style={{ padding: 10 }} /> : null}
      empty={t('searchScreen.noSearchResult')}
      endText={t('searchScreen.emptyText')}
    />
  );
}
