import { openFromOutside } from '#/core/navigation/openFromOutside';
import { CHAT_ID } from '#/core/requests/actionTypes';
import { ask } from '#/core/requests/ask';
import { dispatch, getState } from '#/core/store';
import { ChatActions } from '#/features/chat/actions';
import { onPushInBackground } from '#/platform/push';
import type { PushRecord } from './notificationTypes';
import { openNavigation } from './openNavigation';

/** What the service put into a push; null where it is not to be read. */
export function readPush(object: string): PushRecord | null {
  try {
    const record = JSON.parse(object);
    return typeof record?.type === 'string' ? record : null;
  } catch {
    return null;
  }
}

const isHeld = (chatGroupId: number) => CHAT_ID({ chatGroupId }) in getState().chat.chatGroups;

let lastOpened: PushRecord | null = null;

/** Opens the chat or the screen that a tapped push speaks of. */
export function openPushNotification(record: PushRecord) {
  lastOpened = record;
  if (record.type === 'StudentZelNotificationDTO') {
    const { appNavigation, navigationErrorMessage } = record.zelNotification ?? {};
    openNavigation(appNavigation, navigationErrorMessage, openFromOutside);
  } else if (record.type === 'ChatMessageDTO' && record.chatGroup) {
    const { chatGroupId, name } = record.chatGroup;
    const open = () => openFromOutside('Chat', { chatGroupId, name: name ?? '', fetchedChatMessages: false });
    if (isHeld(chatGroupId)) {
      open();
      return;
    }
    dispatch(
      ChatActions.onGetChatGroupRequest({ chatGroupId }, (error) => {
        // Of two pushes tapped in a row the second is the one that is wanted.
        if (!error && lastOpened === record) open();
      }),
    );
  }
}

/** A message that comes while the app is away: its chat is there when the student opens it. */
export const registerBackgroundNotifications = (started: Promise<unknown>) =>
  onPushInBackground(async (object) => {
    const record = readPush(object);
    const chatGroupId = record?.type === 'ChatMessageDTO' ? record.chatGroup?.chatGroupId : undefined;
    if (!chatGroupId) return;
    await started;
    if (!isHeld(chatGroupId)) await ask(ChatActions.onGetChatGroupRequest, { chatGroupId }).catch(() => undefined);
  });
