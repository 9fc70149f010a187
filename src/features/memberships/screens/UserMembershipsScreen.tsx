/*
 * Lists the stored memberships under two tabs, divided by status. The list, the counts on the tabs
 * and the rows draw on the user state, so a change made there by another screen appears here
 * without a new request. Loading on arrival can be turned off by the route, and pulling the list
 * down calls the same load.
 */
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { TabButtons } from '#/components/buttons/TabButtons';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { UserMembership } from '../components/UserMembership';
import type { ZelMemberStatus } from '../types';

/**
 * These lists decide both where a membership appears and what is counted. A status in neither,
 * such as DELETED, shows under no tab, so a new status has to be entered here to be seen.
 */
const TABS: Record<'active' | 'inactive', ZelMemberStatus[]> = {
  active: [
    'MEMBER',
    'PENDING_PAYMENT',
    'PENDING_APPROVAL',
    'PENDING_APPROVAL_USER_FEEDBACK',
    'PENDING_USER_FEEDBACK',
    'PENDING_REQUIRED_MEMBERSHIP',
  ],
  inactive: [
    'CANCELLED_DECLINED',
    'CANCELLED_EXPIRED',
    'CANCELLED_TERMINATED',
    'CANCELLED_TERMINATED_BY_ZELCLUB',
    'CANCELLED_TERMINATED_BY_USER',
    'CANCELLED_REQUEST_BY_USER',
    'CANCELLED_REQUEST_BY_ZEL_CLUB',
    'CANCELLED_BANNED',
  ],
};

/** All of the student's memberships: those that are good or under way, and those that have ended. */
export function UserMembershipsScreen({ route }: ScreenProps<'UserMemberships'>) {
  const { t } = useTranslation();
  const [tab, setTab] = useState<keyof typeof TABS>('active');
  const memberships = useAppSelector(({ user }) => user.memberships);
  // Only an explicit false withholds the key; a route without parameters loads as usual.
  const { state, load } = useLoad(route.params?.shouldFetch === false ? null : 'memberships', (cb) =>
    UserActions.onGetCurrentMembershipsRequest({}, cb),
  );
  // Counts and rows come from the same filter, so the number on a tab matches its list.
  const inTab = (name: keyof typeof TABS) =>
    memberships.filter(({ zelMemberStatus }) => TABS[name].includes(zelMemberStatus));

  // The spinner and the load status take turns: with memberships stored, a reload shows the
  // spinner, and with none, the status fills the empty list. A tab that is empty while the other
  // has records stays blank, because the load status speaks for the whole list.
  return (
    <ScreenContainer paddingHorizontal={0}>
      <TabButtons
        tabs={{
          active: t('membershipOffers.active', { count: inTab('active').length }),
          inactive: t('membershipOffers.inactive', { count: inTab('inactive').length }),
        }}
        selected={tab}
        onSelect={setTab}
      />
      <FlatList
        data={inTab(tab)}
        keyExtractor={({ zelMemberId }) => String(zelMemberId)}
        renderItem={({ item }) => <UserMembership zelMemberId={item.zelMemberId} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        refreshControl={
          <RefreshControl
            tintColor="black"
            refreshing={state === 'loading' && memberships.length > 0}
            onRefresh={load}
          />
        }
        ListEmptyComponent={
          memberships.length > 0 || state === 'done' ? null : <LoadStatus state={state} onRetry={load} />
        }
      />
    </ScreenContainer>
  );
}

/**
 * Growing to the full height gives the load status the whole screen when there are no rows.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: 15, paddingHorizontal: 7, paddingVertical: 10 },
});
