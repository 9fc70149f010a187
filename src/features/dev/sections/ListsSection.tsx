import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilterButton } from '#/components/buttons/FilterButton';
import { PagedList } from '#/components/lists/PagedList';
import { Separator } from '#/components/lists/Separator';
import { ErrorBoundary } from '#/components/status/ErrorBoundary';
import { LoadFailed } from '#/components/status/LoadFailed';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { RequestError } from '#/core/requests/RequestError';
import type { Pages } from '#/core/usePages';
import { Shelf } from './Shelf';

const nothing = () => {};
const error = new RequestError('No answer');
const pages: Pages<string> = {
  items: Array.from({ length: 25 }, (_, index) => `Åsa-Märta Öberg ${index + 1}`),
  loading: false,
  refreshing: false,
  loadingMore: false,
  error: null,
  isLast: true,
  total: 25,
  loadMore: nothing,
  refresh: nothing,
  setItems: nothing,
};

const STATES: Record<string, Partial<Pages<string>>> = {
  whole: {},
  'next page': { isLast: false, loadingMore: true },
  'next page failed': { isLast: false, error },
  'refresh failed': { isOld: true, error },
  'first page': { items: [], loading: true, refreshing: true },
  failed: { items: [], error },
  empty: { items: [] },
};

const Broken = (): never => {
  throw new Error('Drawn to be caught');
};

export function ListsSection() {
  const [state, setState] = useState('whole');
  return (
    <>
      <Shelf title="PagedList">
        {Object.keys(STATES).map((name) => (
          <FilterButton key={name} text={name} active={name === state} onPress={() => setState(name)} />
        ))}
      </Shelf>
      <View style={styles.list}>
        <PagedList
          key={state}
          pages={{ ...pages, ...STATES[state] }}
          renderItem={({ item }) => <CustomText style={styles.row}>{item}</CustomText>}
          separator
          empty="Inga studenter än"
          endText="Inga fler studenter"
        />
      </View>
      <Shelf title="LoadStatus" column>
        <LoadStatus state="loading" onRetry={nothing} />
        <Separator margin={10} />
        <LoadStatus state="failed" onRetry={nothing} />
        <Separator margin={10} />
        <LoadStatus state="gone" onRetry={nothing} />
        <Separator margin={10} />
        <LoadStatus state="forbidden" onRetry={nothing} />
      </Shelf>
      <Shelf title="LoadStatus, dark" column dark>
        <LoadStatus color={color.slateLight} state="failed" onRetry={nothing} />
      </Shelf>
      <Shelf title="ErrorBoundary" column>
        <ErrorBoundary instead={(retry) => <LoadFailed text="Det gick inte att visa kortet" onRetry={retry} />}>
          <Broken />
        </ErrorBoundary>
      </Shelf>
    </>
  );
}

const styles = StyleSheet.create({
  list: { height: 420, marginVertical: 5, backgroundColor: color.white },
  row: { padding: 10 },
});
