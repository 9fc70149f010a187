/*
 * Shows the buddy requests above a paged list of notifications, under headings for new and earlier
 * ones. Each time the screen comes into focus it asks for the student's own record and, from the
 * second time on, for the pages again. Since a refreshed page can bring back as seen what was new
 * a moment ago, the ids of unseen rows are remembered in `news` until the student leaves the tab
 * or the app.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type FlatList, StyleSheet } from 'react-native';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { PagedList } from '#/components/lists/PagedList';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { emitter } from '#/core/emitter';
import { useAppSelector } from '#/core/hooks';
import { type ScreenProps, useAppNavigation } from '#/core/navigation/routes';
import { dispatch } from '#/core/store';
import { unique } from '#/core/unique';
import { usePages } from '#/core/usePages';
import { UserActions } from '#/features/profile/actions';
import { BuddyList } from '#/features/profile/components/BuddyList';
import { type TextKey, useTranslation } from '#/i18n';
import { onAppState } from '#/platform/appState';
import { NotificationRow } from '../components/NotificationRow';
import { NotificationActions } from '../notificationActions';
import type { StudentZelNotificationDTO } from '../notificationTypes';

const PAGE_SIZE = 12;

/** Who wants to be a buddy, and what others did: the new first, each opening what it speaks of. */
export function NotificationsScreen({ route }: ScreenProps<'Notifications'>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const list = useRef<FlatList<StudentZelNotificationDTO>>(null);
  // A ref rather than state, because changing it must not draw the screen again.
  const wasShown = useRef(false);
  const pages = usePages(NotificationActions.onGetNotificationRequest, { size: PAGE_SIZE });
  const requests = useAppSelector((state) => state.user.current.notApprovedBuddiesResponses) ?? [];
  // The service counts what it has sent as seen, though the student may come back to it for the rest.
  const [news, setNews] = useState<readonly number[]>([]);
  const isNew = ({ id, seen }: StudentZelNotificationDTO) => !seen || news.includes(id);
  // The rows up to the last new one count as new, even a seen one between them. With new, seen,
  // new, seen the last new index is 2, so `newRows` is 3 and the fourth row starts the earlier
  // ones. Without a new row -1 + 1 gives 0.
  const newRows = pages.items.findLastIndex(isNew) + 1;
  useEffect(() => {
    const unseen = pages.items.filter(({ seen }) => !seen).map(({ id }) => id);
    // Ids are only added here, so a row stays new after it comes back as seen. Returning the same
    // `known` when nothing is added spares a needless render.
    setNews((known) => (unseen.every((id) => known.includes(id)) ? known : unique([...known, ...unseen])));
  }, [pages.items]);
  // Once the app is no longer in front, what was new has had its turn, and only rows still unseen
  // count as new afterwards.
  useEffect(() => onAppState((isInFront) => !isInFront && setNews([])), []);
  useEffect(() => {
    const tab = navigation.getParent();
    return tab?.addListener('blur', () => {
      // The state is read when the blur happens, to tell a change of tab from a screen opened on
      // top. In the second case this tab is still the chosen one and `news` is kept.
      const { routes, index } = tab.getState();
      // A notification may have opened a chat, which lies above the tabs.
      if (routes[index].name !== 'NotificationsTab') setNews([]);
    });
  }, [navigation]);

  // The first time `usePages` asks by itself.
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever something leads to the list
  useEffect(() => {
    // While out of focus the effect loads nothing and listens to nothing. The cleanup of the last
    // focused run has then removed the `scrollToTop` listener.
    if (!isFocused) return;
    // The own record holds the buddy requests.
    dispatch(UserActions.onGetCurrentUserRequest());
    // Skipped on the first run, where a refresh would ask for the same page twice. A changed
    // `openedAt` runs the effect again even if the screen was in focus all along.
    if (wasShown.current) pages.refresh();
    wasShown.current = true;
    return emitter.on('scrollToTop', () => list.current?.scrollToOffset({ offset: 0 }));
  }, [isFocused, route.params?.openedAt]);

  const heading = (key: TextKey) => (
    <CustomText bold size="mega" accessibilityRole="header" style={styles.heading}>
      {t(key)}
    </CustomText>
  );
  const headingOver = (index: number) => {
    // With nothing new, a heading is needed only to part the notifications from the buddy requests
    // above them.
    if (newRows === 0) return index === 0 && requests.length > 0 ? heading('notifications.title') : null;
    if (index === 0) return heading('notifications.new');
    // With 3 new rows this heading stands over index 3; if every loaded row is new, no index
    // matches and it is left out.
    return index === newRows ? heading('notifications.earlier') : null;
  };

  return (
    <ScreenContainer paddingHorizontal={0} style={styles.screen}>
      <PagedList
        listRef={list}
        pages={pages}
        renderItem={({ item, index }) => (
          <>
            {headingOver(index)}
            <NotificationRow item={item} />
          </>
        )}
        separator
        pageSize={PAGE_SIZE}
        endText={t('notifications.emptyList')}
        empty={t('notifications.emptyList')}
        header={
          requests.length > 0 ? (
            <>
              {heading('notifications.buddyRequests')}
              <BuddyList vertical pictureSize={53} studentList={requests.map(({ requester }) => requester)} />
            </>
          ) : null
        }
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: color.white, alignItems: 'stretch' },
  heading: { paddingHorizontal: 12, paddingVertical: 10 },
});
