/*
 * Splits the subscriptions held in the store over two tabs and draws the chosen one as a list. The
 * load goes through an action, while the rows are read from the store and not from the answer.
 * `hasExpired` makes the cut, so an entry stands under one tab or the other, never under both. A
 * row is handed only the id of its subscription.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';
import { TabButtons } from '#/components/buttons/TabButtons';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { useAppSelector } from '#/core/hooks';
import { useLoad } from '#/core/useLoad';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { UserSubscription } from '../components/UserSubscription';
import { hasExpired } from '../subscriptionStatus';

/** All of the student's subscriptions: those that are good, or can be made so, and those that have ended. */
export function UserSubscriptionsScreen() {
  const { t } = useTranslation();
  const [tab, setTab] = useState<'active' | 'inactive'>('active');
  const subscriptions = useAppSelector(({ user }) => user.subscriptions);
  const { state, load } = useLoad(
    'subscriptions',
    (cb) => UserActions.onGetUserSubscriptionsRequest({}, cb),
    subscriptions.length > 0,
  );
  // The status takes the whole screen only while there is nothing to list. With entries in the
  // store a running or failed reload leaves them in sight, and an empty store after 'done' goes on
  // to the list and its empty text.
  if (subscriptions.length === 0 && state !== 'done') {
    return (
      <ScreenContainer>
        <LoadStatus state={state} onRetry={load} />
      </ScreenContainer>
    );
  }
  // Both lists are needed at each render, since each tab shows its count. A failed payment alone
  // moves nothing to the inactive tab: the subscription must also be cancelled and past its date.
  const inTab = {
    active: subscriptions.filter((entry) => !hasExpired(entry)),
    inactive: subscriptions.filter(hasExpired),
  };

  return (
    <ScreenContainer paddingHorizontal={0}>
      <TabButtons
        tabs={{
          active: t('subscription.active', { count: inTab.active.length }),
          inactive: t('subscription.inactive', { count: inTab.inactive.length }),
        }}
        selected={tab}
        onSelect={setTab}
      />
      <FlatList
        data={inTab[tab]}
        keyExtractor={({ subscriptionId }) => String(subscriptionId)}
        renderItem={({ item }) => <UserSubscription subscriptionId={item.subscriptionId} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1, gap: 10, paddingVertical: 10 }}
        refreshControl={<RefreshControl refreshing={state === 'loading'} onRefresh={load} />}
        ListEmptyComponent={
          <CustomText textAlign="center" style={{ padding: 30 }}>
            {t('subscriptions.none')}
          </CustomText>
        }
      />
    </ScreenContainer>
  );
}
