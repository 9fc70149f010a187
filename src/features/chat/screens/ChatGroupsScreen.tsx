import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { SearchField } from '#/components/inputs/SearchField';
import { PagesFooter } from '#/components/lists/PagesFooter';
import { LoadStatus } from '#/components/status/LoadStatus';
import { NotTheNewest } from '#/components/status/NotTheNewest';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { ask } from '#/core/requests/ask';
import { useSearch } from '#/core/useSearch';
import { useTranslation } from '#/i18n';
import { ChatActions } from '../actions';
import { ChatGroupsSkeleton } from '../components/ChatGroupsSkeleton';
import { ChatListItem } from '../components/ChatListItem';
import { CreateChatModal } from '../components/CreateChatModal';
import type { ChatGroupDTO } from '../types';

const PAGE_SIZE = 10;

type Row = ChatGroupDTO | { heading: string };

/** Unseen chats first, in the service's order; then the others, the latest first. */
function sections(groups: ChatGroupDTO[], headings: { unseen: string; earlier: string }): Row[] {
  const unseen = groups.filter(({ seen }) => seen === false);
  const earlier = groups
    .filter(({ seen }) => seen !== false)
    .sort((a, b) => (b.updated ?? '').localeCompare(a.updated ?? ''));
  if (unseen.length === 0) return earlier;
  const rest = earlier.length > 0 ? [{ heading: headings.earlier }, ...earlier] : [];
  return [{ heading: headings.unseen }, ...unseen, ...rest];
}

/** The student's chats. */
export function ChatGroupsScreen({ navigation }: ScreenProps<'ChatGroups'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { bottom } = useSafeAreaInsets();
  const chat = useAppSelector((state) => state.chat);
  const ownId = useAppSelector((state) => state.authentication.instance?.studentId);
  const search = useSearch(
    (searchValue) => ask(ChatActions.onSearchChatGroupRequest, { searchValue }),
    () => dispatch(ChatActions.onResetSearchChatGroupRequest()),
  );
  const [isCreating, setCreating] = useState(false);
  const [awaited, setAwaited] = useState(0);
  const groups = Object.values(chat.chatGroups);
  const isSearching = search.result !== null || search.failed;

  const load = (page: number) => {
    setAwaited(page);
    dispatch(ChatActions.onGetCurrentChatGroupsRequest({ page, size: PAGE_SIZE }));
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: at each return to the list
  useEffect(() => {
    if (!isFocused) return;
    search.setText('');
    load(0);
  }, [isFocused]);

  const found = search.result ? chat.searchedChatGroups : [];
  const rows = isSearching
    ? found
    : sections(groups, { unseen: t('chat.chatGroupScreen.newMessagesText'), earlier: t('notifications.earlier') });
  const open = ({ chatGroupId, name }: ChatGroupDTO) =>
    navigation.push('Chat', { chatGroupId, name: name ?? '', fetchedChatMessages: false });
  const pages = {
    refreshing: chat.isLoading && awaited === 0 && groups.length > 0,
    loadingMore: chat.isLoading && awaited > 0,
    error: chat.failed,
    isLast: chat.last,
    loadMore: () => load(chat.failed ? awaited : chat.page + 1),
    refresh: () => load(0),
  };

  return (
    <ScreenContainer bottomPadding={false} paddingHorizontal={0} style={styles.screen}>
      <View style={styles.top}>
        <SearchField searchValue={search.text} setSearchValue={search.setText} containerColor={color.slateLight} />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('chat.newChat')}
          onPress={() => setCreating(true)}
          style={styles.compose}
        >
          <MaterialCommunityIcons name="square-edit-outline" size={25} color={color.white} />
        </Pressable>
      </View>
      <FlatList
        data={rows}
        keyExtractor={(row) => ('heading' in row ? row.heading : String(row.chatGroupId))}
        renderItem={({ item }) =>
          'heading' in item ? (
            <CustomText bold size="mega" accessibilityRole="header" style={styles.heading}>
              {item.heading}
            </CustomText>
          ) : (
            <ChatListItem item={item} userId={ownId} onPressItem={open} />
          )
        }
        ItemSeparatorComponent={({ leadingItem }) => ('heading' in leadingItem ? null : <View style={styles.line} />)}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom }}
        refreshControl={<RefreshControl refreshing={pages.refreshing} onRefresh={pages.refresh} />}
        // The first page is to be more than what is drawn at once: only then does the list ask for the next by itself.
        initialNumToRender={5}
        onEndReachedThreshold={0.2}
        onEndReached={() => {
          if (!isSearching && !chat.isLoading && !chat.failed && !chat.last && groups.length > 0) pages.loadMore();
        }}
        ListHeaderComponent={
          chat.failed && !chat.isLoading && awaited === 0 && !isSearching && groups.length > 0 ? (
            <NotTheNewest state="failed" onRetry={pages.refresh} />
          ) : null
        }
        ListEmptyComponent={
          search.failed ? (
            <LoadStatus state="failed" onRetry={() => search.setText(search.text)} />
          ) : !isSearching && chat.isLoading ? (
            <ChatGroupsSkeleton />
          ) : !isSearching && chat.failed ? (
            <LoadStatus state="failed" onRetry={pages.refresh} />
          ) : (
            <CustomText size="large" textAlign="center" style={styles.empty}>
              {isSearching ? t('general.emptyListMessage.search') : t('chat.chatGroupScreen.emptyMessage')}
            </CustomText>
          )
        }
        ListFooterComponent={
          isSearching || groups.length === 0 ? null : (
            <PagesFooter
              pages={pages}
              count={groups.length}
              pageSize={PAGE_SIZE}
              endText={t('chat.chatGroupScreen.noMoreChatsAvailable')}
            />
          )
        }
      />
      <CreateChatModal visible={isCreating} closeModal={() => setCreating(false)} />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: color.white },
  top: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 12, paddingVertical: 8 },
  compose: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.azureBlue,
  },
  heading: { paddingHorizontal: 15, paddingVertical: 10 },
  line: { height: 1.5, marginHorizontal: 20, backgroundColor: color.slateLight },
  empty: { marginTop: 100, paddingHorizontal: 30 },
});
