import { type Ref, useEffect, useRef, useState } from 'react';
import { FlatList, Keyboard, StyleSheet } from 'react-native';
import { useWebPage } from '#/components/sheets/useWebPage';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { LoadFailed } from '#/components/status/LoadFailed';
import { LoadStatus } from '#/components/status/LoadStatus';
import { NotTheNewest } from '#/components/status/NotTheNewest';
import { useAppSelector } from '#/core/hooks';
import { CHAT_ID } from '#/core/requests/actionTypes';
import { dispatch, getState } from '#/core/store';
import { ChatActions } from '../actions';
import { sendAgain } from '../sendMessage';
import type { ChatMessageDTO } from '../types';
import { ChatMessageBubble } from './ChatMessageBubble';
import { ChatMessageLoading } from './ChatMessageLoading';

const NO_MESSAGES: ChatMessageDTO[] = [];

/** Whoever has scrolled no further than about a message is still at the newest. */
const NEWEST = 50;
/** Whoever sends a message is at the newest when it comes in, though the list may not know yet: so it is shown. */
const HELD = { minIndexForVisible: 0, autoscrollToTopThreshold: 0 };

/** One page further back. Much may have been written meanwhile: a page that holds nothing new is followed by the next. */
function loadOlder(chatGroupId: number) {
  const key = CHAT_ID({ chatGroupId });
  const { chatGroups, messageLoads } = getState().chat;
  const { isLastPage, messagesPage = 0, chatMessages = [] } = chatGroups[key] ?? {};
  if (isLastPage !== false || messageLoads[key]?.page !== undefined) return;
  dispatch(
    ChatActions.onGetChatMessagesRequest({ chatGroupId, page: messagesPage + 1 }, (_, page) => {
      const held = getState().chat.chatGroups[key]?.chatMessages ?? [];
      if (page?.length && held.length === chatMessages.length) loadOlder(chatGroupId);
    }),
  );
}

interface Props {
  listRef?: Ref<FlatList<ChatMessageDTO>>;
  chatGroupId: number;
  /** Asks anew for messages that did not come. */
  onRetry: () => void;
}

/** A chat's messages, the newest at the bottom. */
export function ChatMessagesList({ listRef, chatGroupId, onRetry }: Props) {
  const key = CHAT_ID({ chatGroupId });
  const messages = useAppSelector((state) => state.chat.chatGroups[key]?.chatMessages ?? NO_MESSAGES);
  const typing = useAppSelector((state) => state.chat.chatGroups[key]?.usersTyping);
  const wasLoaded = useAppSelector((state) => state.chat.chatGroups[key]?.isLastPage !== undefined);
  const { page, hasNewest, lacksOlder } = useAppSelector((state) => state.chat.messageLoads[key]) ?? {};
  const isLoading = page !== undefined;
  const isOld = hasNewest === false;
  const ownId = useAppSelector((state) => state.authentication.instance?.studentId);
  const { openUrl, webPage } = useWebPage();
  const [isScrolledUp, setScrolledUp] = useState(false);

  // The list says only once that its end is in sight, and another page may be on its way then.
  const wantsOlder = useRef(false);
  useEffect(() => {
    if (isLoading || !wantsOlder.current) return;
    wantsOlder.current = false;
    if (!lacksOlder) loadOlder(chatGroupId);
  }, [isLoading, lacksOlder, chatGroupId]);

  if (messages.length === 0 && !wasLoaded)
    return <LoadStatus state={isLoading ? 'loading' : 'failed'} onRetry={onRetry} />;
  return (
    <>
      <FlatList
        ref={listRef}
        inverted
        data={messages}
        keyExtractor={({ chatMessageHash, chatMessageId }) => String(chatMessageHash ?? chatMessageId)}
        renderItem={({ item }) => (
          <ChatMessageBubble
            item={item}
            isOwn={item.student?.studentId === ownId}
            openUrl={openUrl}
            onResend={sendAgain}
          />
        )}
        initialNumToRender={12}
        maxToRenderPerBatch={10}
        windowSize={9}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onScrollBeginDrag={Keyboard.dismiss}
        // Browsers keep the place by themselves when a message comes in below, phones have to be told.
        maintainVisibleContentPosition={isScrolledUp ? HELD : undefined}
        onScroll={({ nativeEvent }) => setScrolledUp(nativeEvent.contentOffset.y > NEWEST)}
        onEndReachedThreshold={0.5}
        // A page that failed is asked for by hand, or the list would ask without end.
        onEndReached={() => {
          wantsOlder.current = isLoading;
          if (!lacksOlder) loadOlder(chatGroupId);
        }}
        style={styles.list}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          isOld || typing?.length ? (
            <>
              {isOld && <NotTheNewest state="failed" onRetry={onRetry} />}
              {typing?.length ? <ChatMessageLoading usersTyping={typing} /> : null}
            </>
          ) : null
        }
        ListFooterComponent={
          isLoading ? (
            <ActivityIndicator size="large" style={styles.loading} />
          ) : lacksOlder ? (
            <LoadFailed onRetry={() => loadOlder(chatGroupId)} />
          ) : null
        }
      />
      {webPage}
    </>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 }, content: { paddingVertical: 10 }, loading: { margin: 15 } });
