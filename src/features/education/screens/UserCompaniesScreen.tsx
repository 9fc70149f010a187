/*
 * Shows the stored companies of the student in two tabs, one for those followed and one for those
 * marked with genuine interest. The ids and the records come from the company part of the store,
 * so a change made there on a company's page shows here too. A load fills the store, and the same
 * function serves the retry button and the pull to refresh. Changing the tab picks another
 * filtered list without a new request, and pressing a card opens that company's page.
 */
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { TabButtons } from '#/components/buttons/TabButtons';
import { Card } from '#/components/cards/Card';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';

/** The employers that the student follows, and those that interest them for real. */
export function UserCompaniesScreen({ navigation }: ScreenProps<'UserCompanies'>) {
  const { t } = useTranslation();
  const [tab, setTab] = useState<'follows' | 'interested'>('follows');
  const { list, userCompanyIds } = useAppSelector(({ company }) => company);
  // An id whose record is not in the store gives an empty list, which flatMap drops. With ids 1
  // and 2 and a record for 1 alone, the result holds one company and no undefined gap.
  const companies = userCompanyIds.flatMap((id) => list[id] ?? []);
  const { state, load } = useLoad(
    'companies',
    (cb) => UserActions.onGetUserCompaniesRequest({}, cb),
    companies.length > 0,
  );
  // The status takes the whole screen just while there is nothing to list and the load is not
  // done. Once it is done with no companies, the code goes on to the tabs, where the list shows
  // its own empty text. Companies already stored stay in sight during a reload.
  if (companies.length === 0 && state !== 'done') {
    return (
      <ScreenContainer>
        <LoadStatus state={state} onRetry={load} />
      </ScreenContainer>
    );
  }
  // The two lists are filtered apart from each other, so a company with both flags stands in both
  // tabs, and one with neither flag in none. Both are needed on each render, because the tab
  // titles show both counts.
  const inTab = {
    follows: companies.filter(({ loggedInStudentFollowing }) => loggedInStudentFollowing),
    interested: companies.filter(({ loggedInStudentGenuineInterest }) => loggedInStudentGenuineInterest),
  };

  return (
    <ScreenContainer paddingHorizontal={0}>
      <TabButtons
        tabs={{
          follows: t('general.info.followsWithCount', { count: inTab.follows.length }),
          interested: t('general.info.showsInterestWithCount', { count: inTab.interested.length }),
        }}
        selected={tab}
        onSelect={setTab}
      />
      <FlatList
        data={inTab[tab]}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: { id: companyId, companyName: name, pictureUrl } }) => (
          <Pressable
            accessibilityRole="link"
            accessibilityLabel={name}
            onPress={() => navigation.push('Company', { companyId, name })}
          >
            <Card style={styles.card} contentStyle={styles.row}>
              <Avatar pictureUrl={pictureUrl} size={60} />
              <View style={styles.divider} />
              <CustomText bold style={styles.name}>
                {name}
              </CustomText>
            </Card>
          </Pressable>
        )}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        refreshControl={<RefreshControl refreshing={state === 'loading'} onRefresh={load} />}
        ListEmptyComponent={
          <CustomText textAlign="center" style={styles.empty}>
            {t('companyScreen.noneYet')}
          </CustomText>
        }
      />
    </ScreenContainer>
  );
}

/**
 * With flexGrow the content fills the list's height even when there are few cards. The card's own
 * vertical margin is set to 0, so that the gap of 10 alone sets the distance between cards.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: 10, padding: 10 },
  card: { marginVertical: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  divider: { width: 1, alignSelf: 'stretch', backgroundColor: color.slateLight },
  name: { flex: 1 },
  empty: { padding: 30 },
});
