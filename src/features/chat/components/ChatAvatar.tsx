/*
 * Draws a chat's picture from its participants, leaving out the student who is signed in. A group
 * gets two overlapping avatars and a count, any other chat a single one. The participants come
 * from the store first and from the `group` prop only if the store has none for this chat.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { CHAT_ID } from '#/core/requests/actionTypes';
import type { ChatGroupDTO } from '../types';

interface Props {
  chatGroupId: number;
  size: number;
  /** A chat that a search found may not be held. */
  group?: ChatGroupDTO;
}

/** Whom one chats with: two of them stand for a group. */
export const ChatAvatar = memo(function ChatAvatar({ chatGroupId, size, group }: Props) {
  const held = useAppSelector((state) => state.chat.chatGroups[CHAT_ID({ chatGroupId })]);
  const ownId = useAppSelector((state) => state.authentication.instance?.studentId);
  // Participants and `multiChat` come from the same source, so that they fit together. A held chat
  // without participants gives way to `group`; with neither, the list is empty and a lone avatar
  // without a picture is drawn.
  const { chatGroupParticipants = [], multiChat } = held?.chatGroupParticipants ? held : (group ?? {});
  const others = chatGroupParticipants.flatMap(({ student }) =>
    student && student.studentId !== ownId ? [student] : [],
  );
  const [first, second] = others;

  // A group in which only one other student is left looks like a chat between two.
  if (!multiChat || !second) {
    return (
      <Avatar
        pictureUrl={first?.pictureUrl}
        size={size}
        isActive={first?.active}
        additionalPictureUrl={first?.userType === 'COMPANY_USER' ? first.company?.pictureUrl : undefined}
      />
    );
  }
  // At a size of 60 each disc is 42 wide, so the two overlap in opposite corners of the square.
  const disc = { size: 0.7 * size, borderWidth: 2 };
  return (
    <View style={{ width: size, height: size }}>
      <AvatarWithBorder {...disc} pictureUrl={first.pictureUrl} isActive={first.active} style={styles.upper} />
      <AvatarWithBorder {...disc} pictureUrl={second.pictureUrl} isActive={second.active} style={styles.lower} />
      <View style={styles.more}>
        <CustomText fontSize={12} color={color.gray}>{`+${others.length - 1}`}</CustomText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  upper: { position: 'absolute', top: -2, right: -2 },
  lower: { position: 'absolute', bottom: -2, left: -2 },
  more: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    padding: 2,
    borderRadius: 10,
    backgroundColor: color.slateLight,
  },
});
