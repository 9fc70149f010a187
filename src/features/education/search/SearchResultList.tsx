import { useState } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';
import { PagedList } from '#/components/lists/PagedList';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { usePages } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { SearchActions } from '../actions';
import type { SearchResultDTO } from '../types';
import type { SearchCategory } from './SearchCategoryButtons';
import { SearchResult } from './SearchResult';

const PAGE_SIZE = 12;

const keyOf = ({ id, entityType }: SearchResultDTO) => `${id}-${entityType}`;

interface Props {
  /** Not empty. */
  text: string;
  category: SearchCategory;
}

/** Everything by that name. */
export function SearchResultList({ text, category }: Props) {
  const { t } = useTranslation();
  const found = usePages(
    SearchActions.onSearchRequest,
    { searchValue: text, entityTypes: category ? [category] : [], size: PAGE_SIZE },
    keyOf,
  );
  // What was found last narrows as the student types on, before the service answers.
  const [last, setLast] = useState(found.items);
  if (!found.loading && !found.error && found.items !== last) setLast(found.items);
  const isFitting = ({ name, entityType }: SearchResultDTO) =>
    (!category || entityType === category) && name?.toLowerCase().includes(text.toLowerCase());
  const shown = found.loading ? last.filter(isFitting) : found.items;

  return (
    <PagedList
      pages={found}
      items={shown}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <Animated.View entering={FadeIn.duration(100).delay(100 * Math.floor((index % PAGE_SIZE) / 3))}>
          <SearchResult result={item} />
        </Animated.View>
      )}
      separator
      pageSize={0}
      header={found.loading && shown.length > 0 ? <ActivityIndicator style={{ padding: 10 }} /> : null}
      empty={t('searchScreen.noSearchResult')}
      endText={t('searchScreen.emptyText')}
    />
  );
}
