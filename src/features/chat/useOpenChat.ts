import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { emitter } from '#/core/emitter';
import { CHAT_ID } from '#/core/requests/actionTypes';
import { listenToService, type SocketState } from '#/core/requests/serviceSocket';
import { dispatch, getState } from '#/core/store';
import { StatusActions } from '#/features/notifications/statusActions';
import { useTranslation } from '#/i18n';
import { onAppState } from '#/platform/appState';
import { ChatActions } from './actions';
import type { ChatMessageDTO, TypingNotice } from './types';

type Frame = ChatMessageDTO | (TypingNotice & { type: 'typing' }) | undefined;

const load = (chatGroupId: number) => dispatch(ChatActions.onGetChatMessagesRequest({ chatGroupId, page: 0 }));

function enter(chatGroupId: number) {
  dispatch(ChatActions.onEnterChatRequest({ chatGroupId }));
  load(chatGroupId);
}

/**
 * Nobody has read what did not come: then the chat stays unread. The unseen marks are asked for once the service knows
 * that it was read.
 */
function leave(chatGroupId: number) {
  const { authentication, chat } = getState();
  if (!authentication.instance) return;
  dispatch(ChatActions.onLeaveChatRequest({ chatGroupId }));
  if (chat.messageLoads[CHAT_ID({ chatGroupId })]?.hasNewest) {
    dispatch(
      ChatActions.onSetChatGroupSeenAndClickedRequest({ chatGroupId }, () =>
        dispatch(StatusActions.onStatusPollRequest()),
      ),
    );
  }
  dispatch(ChatActions.onUserTypingDeleteAllRequest({ chatGroupId }));
}

/** What came before the app listened would be missing, so a page that is on its way already does not do. */
function catchUp(chatGroupId: number) {
  const isUnderWay = getState().chat.messageLoads[CHAT_ID({ chatGroupId })]?.page === 0;
  if (!isUnderWay) load(chatGroupId);
  else dispatch(ChatActions.onGetChatMessagesRequest({ chatGroupId, page: 0 }, () => load(chatGroupId)));
}

function receive(chatGroupId: number, frame: Frame) {
  const currentUserId = getState().authentication.instance?.studentId;
  if (frame?.type === 'typing') {
    if (frame.typingStudent.studentId === currentUserId) return;
    dispatch(ChatActions.onUserTypingRequest({ chatGroupId: frame.chatGroupId, typingStudent: frame.typingStudent }));
  } else if (frame?.type === 'ChatMessageDTO' && frame.chatGroup?.chatGroupId === chatGroupId) {
    dispatch(ChatActions.onCreateSingleChatMessageRequest({ message: frame, currentUserId }));
  }
}

/** Keeps the open chat live, and marks it read when it or the app is left. Says how the connection stands. */
export function useOpenChat(chatGroupId: number) {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const [isInFront, setInFront] = useState(true);
  const [connection, setConnection] = useState<SocketState>('connecting');
  const [tries, setTries] = useState(0);

  useEffect(() => onAppState(setInFront), []);

  // Whoever puts the app away has read the chat too, and may not come back to leave it.
  useEffect(() => {
    if (!isFocused || !isInFront) return;
    enter(chatGroupId);
    return () => leave(chatGroupId);
  }, [isFocused, isInFront, chatGroupId]);

  // Other screens on top of the chat don't end it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever tries again does not wait for the next attempt
  useEffect(() => {
    if (!isInFront) return;
    return listenToService({
      destination: '/user/notify/messages',
      onMessage: (body) => receive(chatGroupId, body as Frame),
      onState: (state) => {
        setConnection(state);
        if (state === 'connected') catchUp(chatGroupId);
        // A request renews the token that the socket may have been refused for.
        if (state === 'failed') load(chatGroupId);
      },
    });
  }, [isInFront, chatGroupId, tries]);

  const isBroken = isFocused && isInFront && connection === 'failed';
  useEffect(() => {
    if (!isBroken) return;
    emitter.emit('dropdownAlert', {
      action: 'show',
      title: t('chat.notConnected.title'),
      message: t('chat.notConnected.text'),
    });
    return () => emitter.emit('dropdownAlert', { action: 'close' });
  }, [isBroken, t]);

  return {
    isConnected: connection === 'connected',
    load: () => {
      load(chatGroupId);
      if (connection === 'failed') setTries(tries + 1);
    },
  };
}
