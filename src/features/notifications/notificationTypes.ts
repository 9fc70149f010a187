import type { ChatMessageDTO } from '#/features/chat/types';

type Picture = { small?: string } | null;

/** What happened, and which screen tells more: `appNavigation` is the JSON text of {screen, params}. */
export interface ZelNotification {
  header?: string;
  text?: string;
  /** Who caused it. */
  image?: Picture;
  /** What it is about. */
  displayImage?: Picture;
  appNavigation?: string | null;
  /** Said in place of opening anything. */
  navigationErrorMessage?: string | null;
  appNavigationInitiator?: string | null;
  navigationInitiatorErrorMessage?: string | null;
}

export interface StudentZelNotificationDTO {
  id: number;
  studentZelNotificationId: number;
  seen: boolean;
  created: string;
  zelNotification?: ZelNotification | null;
}

/** What a push carries. Other kinds open nothing and count for nothing. */
export type PushRecord =
  | (ChatMessageDTO & { type: 'ChatMessageDTO' })
  | (StudentZelNotificationDTO & { type: 'StudentZelNotificationDTO' })
  | { type: 'NotificationDTO' | 'NotificationSmallDTO' };
