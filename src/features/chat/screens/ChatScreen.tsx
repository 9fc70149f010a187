import { useEffect, useRef } from 'react';
import { type FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { ClosedNotice } from '#/components/status/ClosedNotice';
import { color } from '#/components/theme';
import { CHAT_ID } from '#/core/actionTypes';
import type { ScreenProps } from '#/core/navigation/routes';
import { dispatch, getState } from '#/core/store';
import { useTranslation } from '#/i18n';
import { AboveKeyboard } from '#/platform/keyboard';
import { ChatActions } from '../actions';
import { ChatFooter } from '../components/ChatFooter';
import { ChatMessagesList } from '../components/ChatMessagesList';
import type { ChatMessageDTO } from '../types';
import { useOpenChat } from '../useOpenChat';

/** One chat, live. */
export function ChatScreen({ route, navigation }: ScreenProps<'Chat'>) {
  const { t } = useTranslation();
  const { name } = route.params;
  // A link brings the number as a text.
  const chatGroupId = Number(route.params.chatGroupId);
  const list = useRef<FlatList<ChatMessageDTO>>(null);
  const { bottom } = useSafeAreaInsets();
  const { isConnected, isGone, load } = useOpenChat(chatGroupId);

  useEffect(() => {
    if (name && getState().chat.chatGroups[CHAT_ID({ chatGroupId })]?.chatGroupParticipants) return;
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

  if (isGone) {
    return <ClosedNotice title={t('chat.gone.title')} text={t('chat.gone.text')} goBack={navigation.goBack} />;
  }
  return (
    <ScreenContainer bottomPadding={false} paddingHorizontal={0} style={styles.screen}>
      <AboveKeyboard bottomInset={bottom}>
        <ChatMessagesList key={`list-${chatGroupId}`} listRef={list} chatGroupId={chatGroupId} onRetry={load} />
        <ChatFooter
          key={chatGroupId}
          chatGroupId={chatGroupId}
          isConnected={isConnected}
          // Whoever had scrolled up sees what was sent.
          onSend={() => list.current?.scrollToOffset({ offset: 0 })}
        />
      </AboveKeyboard>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.white } });
