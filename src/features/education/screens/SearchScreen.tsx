import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { SearchField } from '#/components/inputs/SearchField';
import { color } from '#/components/theme';
import { useBottomPadding } from '#/core/navigation/navigateTo';
import type { ScreenProps } from '#/core/navigation/routes';
import { type SearchCategory, SearchCategoryButtons } from '../search/SearchCategoryButtons';
import { SearchEmptyList } from '../search/SearchEmptyList';
import { SearchResultList } from '../search/SearchResultList';
import { useSearchResults } from '../search/useSearchResults';

/** One search for everything on campus. */
export function SearchScreen({ navigation }: ScreenProps<'SearchScreen'>) {
  const { useScreenPadding, addedPadding } = useBottomPadding(navigation);
  const [text, setText] = useState('');
  const [category, setCategory] = useState<SearchCategory>('');
  const wanted = text.trim();
  const found = useSearchResults(wanted, category);
  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={useScreenPadding} style={styles.screen}>
      <View style={styles.field}>
        <SearchField searchValue={text} setSearchValue={setText} containerColor={color.slateLight} />
      </View>
      {wanted ? (
        <>
          <SearchCategoryButtons selected={category} onSelect={setCategory} />
          <SearchResultList found={found} />
        </>
      ) : (
        <SearchEmptyList />
      )}
      <View style={{ height: addedPadding }} />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: color.white },
  field: { flexDirection: 'row', paddingHorizontal: 10, paddingVertical: 8 },
});
