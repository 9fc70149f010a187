/*
 * Draws one row of the list of chats: avatar, name, a line of the latest message and how long ago
 * it was written. The row holds no state of its own; a press hands the whole item back to the
 * caller.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTimeAgo } from '#/core/useTimeAgo';
import { useTranslation } from '#/i18n';
import type { ChatGroupDTO } from '../types';
import { ChatAvatar } from './ChatAvatar';

interface Props {
  item: ChatGroupDTO;
  userId?: number;
  /**
   * Should stay the same function between renders, or `memo` cannot spare the row from being drawn
   * again.
   */
  onPressItem: (item: ChatGroupDTO) => void;
}

/** A chat with its latest message; blue until it was opened. */
export const ChatListItem = memo(function ChatListItem({ item, userId, onPressItem }: Props) {
  const { t } = useTranslation();
  const { name, latestChatMessage: latest } = item;
  // Called for a chat without messages too, with `undefined`, because hooks have to run at each
  // render.
  const timeAgo = useTimeAgo(latest?.created);
  // A chat whose `clicked` is missing counts as unread as well.
  const isUnread = !item.clicked;
  // The student's own message is led by the word for "you", another's by the first name. After the
  // colon comes the text, or a word for a picture sent without one.
  const writer =
    latest?.student?.studentId === userId ? t('chat.chatGroupScreen.chatListItem.you') : latest?.student?.firstName;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPressItem(item)}
      style={[styles.row, isUnread && { backgroundColor: color.azureBlueWhite }]}
    >
      <ChatAvatar chatGroupId={item.chatGroupId} size={60} group={item} />
      <View style={styles.texts}>
        <CustomText bold={isUnread} numberOfLines={1}>
          {name}
        </CustomText>
        {latest ? (
          <CustomText bold={isUnread} numberOfLines={1} color={color.gray}>
            {`${writer ?? ''}: ${latest.content || (latest.attachmentUrl ? t('chat.picture') : '')}`}
          </CustomText>
        ) : (
          <CustomText fontStyle="italic" numberOfLines={1} color={color.gray}>
            {t('chat.chatGroupScreen.chatListItem.youCanNowChat')}
          </CustomText>
        )}
        <CustomText size="small" color={color.slate}>
          {timeAgo}
        </CustomText>
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, padding: 12, backgroundColor: color.white },
  texts: { flex: 1, gap: 2 },
});
