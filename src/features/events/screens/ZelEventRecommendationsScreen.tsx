/*
 * Pages through event recommendations under a row of filter chips. The chosen filter is the
 * screen's one piece of state: it goes into the request, marks the active chip, forces the
 * products button on the rows and picks what an empty list says. The student's promoter roles are
 * asked for at mount, and once the store has some, the promoter chip joins the others.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { FilterButton } from '#/components/buttons/FilterButton';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { PagedList } from '#/components/lists/PagedList';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useBottomPadding } from '#/core/navigation/navigateTo';
import type { ScreenProps } from '#/core/navigation/routes';
import { usePages } from '#/core/usePages';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { type RecommendationType, ZelEventActions } from '../actions';
import { EventGap, EventVerticalItem } from '../components/EventVerticalList';
import { useKnownEvents } from '../useKnownEvents';

/**
 * The order here is the order of the chips. Keys go to the server as the recommendation type, save
 * `ALL`; values are translation keys, kept literal by `as const` so that `t` isn't handed a plain
 * string.
 */
const FILTERS = {
  ALL: 'zelEvent.recommendationsAll',
  RECOMMENDATIONS: 'zelEvent.recommendationsOther',
  HAS_PRODUCTS: 'zelEvent.recommendationsHasProducts',
  PROMOTER: 'zelEvent.recommendationsPromoter',
} as const;
/**
 * Leaves just the keys that have a label and are either `ALL` or a type the request knows, so once
 * `ALL` is ruled out `filter` can be sent as it is.
 */
type Filter = keyof typeof FILTERS & ('ALL' | RecommendationType);

/** The student's own events and those that may be of interest, by what they are to the student. */
export function ZelEventRecommendationsScreen({ navigation }: ScreenProps<'ZelEventRecommendations'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { useScreenPadding, addedPadding } = useBottomPadding(navigation);
  // An empty list looks the same whether the roles haven't come yet or the student has none, so
  // the chip may appear a moment after the screen does.
  const isPromoter = useAppSelector(({ user }) => user.promoters.length > 0);
  const [filter, setFilter] = useState<Filter>('ALL');
  // `ALL` exists on this screen alone and is sent as `undefined`, so the request names no type.
  const pages = usePages(ZelEventActions.onGetEventRecommendationsRequest, {
    size: 5,
    recommendationType: filter === 'ALL' ? undefined : filter,
  });

  // Asked without a callback: the events don't wait for the roles, and this screen shows no error
  // if the request fails.
  useEffect(() => {
    dispatch(UserActions.onGetCurrentUserPromotersRequest());
  }, [dispatch]);

  // `Object.keys` is typed as plain strings, hence the cast. Without a promoter role three chips
  // are left, with one there are four.
  const filters = (Object.keys(FILTERS) as Filter[]).filter((key) => key !== 'PROMOTER' || isPromoter);
  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={useScreenPadding}>
      <View style={styles.bar}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
          {filters.map((key) => (
            <FilterButton key={key} text={t(FILTERS[key])} active={key === filter} onPress={() => setFilter(key)} />
          ))}
        </ScrollView>
      </View>
      <PagedList
        pages={pages}
        items={useKnownEvents(pages.items)}
        renderItem={({ item }) => (
          <EventVerticalItem zelEventId={item.id} forceMyProductsButton={filter === 'HAS_PRODUCTS'} />
        )}
        separator={EventGap}
        empty={
          filter === 'HAS_PRODUCTS' ? (
            <View style={styles.hint}>
              <CustomText textAlign="center">{t('zelEvent.recommendationsHasProductsMissingText')}</CustomText>
              <CustomButton
                type="blue"
                size="large"
                text={t('zelEvent.seeMySuggestions')}
                onPress={() => setFilter('RECOMMENDATIONS')}
              />
            </View>
          ) : (
            t('zelEventsCard.emptyText')
          )
        }
        contentContainerStyle={[styles.list, { paddingBottom: addedPadding + 10 }]}
      />
    </ScreenContainer>
  );
}

/**
 * The container's side padding is set to 0 so that the bar and its line reach both edges; `list`
 * gives the events their padding back.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: color.white, borderBottomWidth: 1.5, borderBottomColor: color.slateLightDiff },
  chips: { gap: 10, paddingHorizontal: 10, paddingBottom: 10 },
  list: { paddingTop: 10, paddingHorizontal: constant.SCREEN_PADDING },
  hint: { alignItems: 'center', gap: 20, padding: 20 },
});
