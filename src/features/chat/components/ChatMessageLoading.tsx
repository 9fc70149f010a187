/*
 * Shows who is typing as a bubble with moving dots and a line of names below. The first student's
 * avatar stands for all of them and leads to that student's profile, while the names and the count
 * take in the whole list.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { LoadingDots } from '#/components/status/LoadingDots';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { namesOf } from '../namesOf';
import type { TypingStudent } from '../types';
import { AVATAR_SIZE, bubbleCorners } from './bubbleLook';

/** Somebody is writing: drawn as the newest message would be. */
export const ChatMessageLoading = memo(function ChatMessageLoading({ usersTyping }: { usersTyping: TypingStudent[] }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Needs at least one student, as taking the first out of an empty list would throw here.
  // `ChatMessagesList` draws this only when its list of typing students is not empty.
  const [{ studentId, fullName, pictureUrl }] = usersTyping;
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <Avatar
          pictureUrl={pictureUrl}
          size={AVATAR_SIZE}
          name={fullName}
          onPress={() => navigation.push('Profile', { userId: studentId, name: fullName })}
        />
        <View style={[styles.bubble, bubbleCorners({ isOwn: false })]}>
          <LoadingDots size={30} color={color.slate} />
        </View>
      </View>
      <CustomText size="small" color={color.slate} numberOfLines={3} style={styles.names}>
        {t('chat.isTyping', { names: namesOf(usersTyping), count: usersTyping.length })}
      </CustomText>
    </View>
  );
});

/**
 * The names start further in than the avatar's width, so that they stand below the bubble and not
 * below the avatar.
 */
const styles = StyleSheet.create({
  column: { padding: 10, gap: 3 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 5 },
  bubble: { paddingHorizontal: 15, backgroundColor: color.slateLight },
  names: { maxWidth: '75%', marginLeft: AVATAR_SIZE + 10 },
});
