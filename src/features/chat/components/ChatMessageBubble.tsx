/*
 * Draws one message with what belongs around it: the name and date above, the avatar or the button
 * to send again beside it, and a note below. Whose message it is and whether it failed decide
 * side, colours and note. The marks on the item about its neighbours decide which name, date and
 * avatar are left out, so that messages in a row read as one turn. Sending again and opening links
 * are left to the caller.
 */
import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CustomButton } from '#/components/buttons/CustomButton';
import { BasicImage } from '#/components/images/BasicImage';
import { ZoomableImage } from '#/components/images/ZoomableImage';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { formatDateTime } from '#/core/dateTimeUtils';
import { navigateToUser } from '#/core/navigation/navigateTo';
import { useTranslation } from '#/i18n';
import type { ChatMessageDTO } from '../types';
import { AVATAR_SIZE, BUBBLE_WIDTH, bubbleCorners, PICTURE_SIZE } from './bubbleLook';
import { ChatMessageNameDate } from './ChatMessageNameDate';

interface Props {
  item: ChatMessageDTO;
  isOwn: boolean;
  openUrl: (url: string) => void;
  /**
   * Gets the whole message. The button that calls it is there only while `sendMessageFailed` is
   * set.
   */
  onResend: (message: ChatMessageDTO) => void;
}

/** One message: one's own at the right, the others' at the left under their name. A tap tells the time. */
export const ChatMessageBubble = memo(function ChatMessageBubble({ item, isOwn, openUrl, onResend }: Props) {
  const { t, language } = useTranslation();
  // Kept in the row itself, so it is forgotten when the list unmounts a row far out of sight.
  const [showsTime, setShowsTime] = useState(false);
  const { student, content, attachmentUrl, sendMessageFailed: hasFailed, created } = item;
  // Stands for a ground that needs light text and links: blue or red.
  const isDark = isOwn || hasFailed;
  // A failure outranks ownership: one's own message that was not sent is red, not blue.
  const ground = hasFailed ? color.red : isOwn ? color.azureBlue : color.slateLight;
  // Of three messages in a row by another student only the last shows the avatar. The others keep
  // an empty box of the same width, so that the bubbles line up.
  const endsTurn = !isOwn && !item.sameUserAsNextMessage;
  // The failure outranks the time too, so a tap on a failed message changes nothing to be seen. An
  // empty note draws no line at all.
  const note = hasFailed ? t('chat.notSent') : showsTime ? formatDateTime(created, 'd LLL HH:mm', language) : '';

  return (
    <View>
      <ChatMessageNameDate
        hideName={isOwn || item.sameUserAsPreviousMessage === true}
        hideDate={item.closeToPreviousMessage === true}
        name={student?.firstName}
        created={created}
      />
      <View style={[styles.row, isOwn ? styles.own : styles.other]}>
        {!isOwn && (
          <View style={styles.avatar}>
            {endsTurn && (
              <Avatar
                pictureUrl={student?.pictureUrl}
                size={AVATAR_SIZE}
                name={student?.fullName}
                onPress={() => student && navigateToUser({ ...student, id: student.studentId })}
              />
            )}
          </View>
        )}
        {hasFailed && (
          <CustomButton
            round
            type="transparentLight"
            iconType="refresh"
            accessibilityLabel={t('chat.sendAgain')}
            onPress={() => onResend(item)}
          />
        )}
        <Pressable
          // Or iPhones' screen reader finds no link in it.
          accessible={false}
          onPress={() => setShowsTime(!showsTime)}
          style={[styles.bubble, bubbleCorners({ isOwn, ...item }), { backgroundColor: ground }]}
        >
          {attachmentUrl && <Attachment url={attachmentUrl} isLoading={item.attachmentUrlIsLoading === true} />}
          {Boolean(content) && (
            <CustomText
              autoLink
              phoneLink
              selectable
              size="large"
              phoneLinkColor={isDark ? 'light' : 'default'}
              color={isDark ? color.white : color.gray}
              openUrl={openUrl}
              style={styles.text}
            >
              {content}
            </CustomText>
          )}
        </Pressable>
      </View>
      {Boolean(note) && (
        <CustomText size="small" color={color.slate} textAlign={isOwn ? 'right' : 'left'} style={styles.note}>
          {note}
        </CustomText>
      )}
    </View>
  );
});

/**
 * While the picture is uploading it lies under a dark veil with a spinner and cannot be zoomed.
 * Afterwards the same picture is wrapped in `ZoomableImage`.
 */
function Attachment({ url, isLoading }: { url: string; isLoading: boolean }) {
  const picture = <BasicImage pictureUrl={url} resizeMode="cover" style={styles.picture} />;
  if (!isLoading) return <ZoomableImage pictureUrl={url}>{picture}</ZoomableImage>;
  return (
    <View>
      {picture}
      <View style={[StyleSheet.absoluteFill, styles.uploading]}>
        <ActivityIndicator size="large" color={color.white} />
      </View>
    </View>
  );
}

/**
 * `uploading` repeats the margin and radius of `picture`, so that the veil covers just the picture
 * and not the edge around it. Change them together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 5, marginBottom: 3, paddingHorizontal: 10 },
  own: { justifyContent: 'flex-end' },
  other: { justifyContent: 'flex-start' },
  avatar: { width: AVATAR_SIZE },
  bubble: { maxWidth: BUBBLE_WIDTH, minWidth: 40, overflow: 'hidden' },
  text: { paddingHorizontal: 14, paddingVertical: 9 },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: 12, margin: 6 },
  uploading: {
    margin: 6,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  note: { marginHorizontal: AVATAR_SIZE + 20, marginBottom: 8 },
});
