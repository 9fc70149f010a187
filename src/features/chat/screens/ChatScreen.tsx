/*
 * Joins the live connection of useOpenChat with the message list and the footer. The hook enters
 * the chat, loads its newest messages and listens for more, while the list and footer get the
 * chat's id and the connection state. Separately, an effect fetches the chat's record when its
 * name or participants are missing, and writes the name into the route's params.
 */
import { useEffect, useRef } from 'react';
import { type FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { CHAT_ID } from '#/core/requests/actionTypes';
import { dispatch, getState } from '#/core/store';
import { AboveKeyboard } from '#/platform/window/keyboard';
import { ChatActions } from '../actions';
import { ChatFooter } from '../components/ChatFooter';
import { ChatMessagesList } from '../components/ChatMessagesList';
import type { ChatMessageDTO } from '../types';
import { useOpenChat } from '../useOpenChat';

/** One chat, live. */
export function ChatScreen({ route, navigation }: ScreenProps<'Chat'>) {
  const { name } = route.params;
  // A link brings the number as a text.
  const chatGroupId = Number(route.params.chatGroupId);
  const list = useRef<FlatList<ChatMessageDTO>>(null);
  const { bottom } = useSafeAreaInsets();
  // Set when loading the messages has failed for good; it is handed to LoadStatus as its state.
  const lost = useAppSelector(({ chat }) => chat.messageLoads[CHAT_ID({ chatGroupId })]?.lost);
  const { isConnected, load } = useOpenChat(chatGroupId);

  // Nothing is asked for when the route has a name and the store has the participants. Otherwise
  // the answer sets the name, which is a dependency, so the effect runs once more and checks
  // again.
  useEffect(() => {
    if (name && getState().chat.chatGroups[CHAT_ID({ chatGroupId })]?.chatGroupParticipants) return;
    // Turned off on cleanup, so that a late answer for one chat cannot put its name on the next,
    // or on a screen that is gone.
    let isShown = true;
    dispatch(
      ChatActions.onGetChatGroupRequest({ chatGroupId }, (_, group) => {
        if (isShown && group) navigation.setParams({ name: group.name ?? '' });
      }),
    );
    return () => {
      isShown = false;
    };
  }, [chatGroupId, name, navigation]);

  // Retrying asks for the newest page again and, if the connection had failed, also starts
  // listening anew.
  if (lost) {
    return (
      <ScreenContainer>
        <LoadStatus state={lost} onRetry={load} />
      </ScreenContainer>
    );
  }
  // List and footer are keyed by the chat, so another id in the same screen mounts both afresh and
  // no local state carries over.
  return (
    <ScreenContainer bottomPadding={false} paddingHorizontal={0} style={styles.screen}>
      <AboveKeyboard bottomInset={bottom}>
        <ChatMessagesList key={`list-${chatGroupId}`} listRef={list} chatGroupId={chatGroupId} onRetry={load} />
        <ChatFooter
          key={chatGroupId}
          chatGroupId={chatGroupId}
          isConnected={isConnected}
          // Whoever had scrolled up sees what was sent. Phones would end an animation when the message is drawn.
          onSend={() => list.current?.scrollToOffset({ offset: 0, animated: false })}
        />
      </AboveKeyboard>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.white } });
