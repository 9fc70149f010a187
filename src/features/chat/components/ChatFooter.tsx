/*
 * Lets the student write a text, add a picture and send both to one chat. What is written lives in
 * the drafts and not in the component: `useDraft` reads it for drawing, `keepDraft` replaces it at
 * each change, and `draftOf` reads it at the moment of an event. Typing also goes to
 * `noticeTyping`, and sending empties the draft before the message is handed to `sendMessage`.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ReactNode, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AddImageSlideUp } from '#/components/sheets/AddImageSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { color, constant } from '#/components/theme';
import { draftOf, keepDraft, useDraft } from '#/core/drafts';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import type { PickedImage } from '#/platform/pictures/imagePicker.types';
import { sendMessage } from '../sendMessage';
import { useTypingNotice } from '../useTypingNotice';
import { SendChatMessageInput } from './SendChatMessageInput';

/**
 * One object stands for every empty draft and is also written back to clear one, so it must not be
 * changed in place.
 */
const EMPTY = { text: '', picture: null as PickedImage | null };

interface Props {
  chatGroupId: number;
  /** Messages go out only while the chat is live. */
  isConnected: boolean;
  /**
   * Called as soon as the message is handed over, without waiting for it to arrive.
   */
  onSend: () => void;
}

/** Writes in one chat. What is begun in it waits there until it is sent. */
export function ChatFooter({ chatGroupId, isConnected, onSend }: Props) {
  const { t } = useTranslation();
  const picker = useRef<SlideUpHandle>(null);
  const ownId = useAppSelector((state) => state.authentication.instance?.studentId);
  // Both ids are in the key, so each student has a draft of their own in each chat: student 7 in
  // chat 12 writes at `7 chat 12`.
  const place = `${ownId} chat ${chatGroupId}`;
  const draft = useDraft(place, EMPTY);
  const noticeTyping = useTypingNotice(chatGroupId);

  const send = () => {
    // Has to be read before the draft is emptied in the next step, or there would be nothing left
    // to send.
    const written = draftOf(place, EMPTY);
    keepDraft(place, EMPTY);
    noticeTyping('');
    sendMessage(chatGroupId, written);
    onSend();
  };

  return (
    <View style={styles.bar}>
      <RoundButton label={t('chat.addPicture')} onPress={() => picker.current?.show()}>
        <MaterialCommunityIcons name="plus" size={22} color={color.white} />
      </RoundButton>
      <SendChatMessageInput
        message={draft.text}
        setMessage={(text) => {
          // The draft is handed over as a whole, so the picture is spread in beside the new text.
          keepDraft(place, { ...draft, text });
          noticeTyping(text);
        }}
        image={draft.picture}
        setImage={(picture) => keepDraft(place, { ...draft, picture })}
      />
      <RoundButton label={t('chat.send')} disabled={!isConnected} onPress={send}>
        <MaterialCommunityIcons name="send" size={20} color={color.white} />
      </RoundButton>
      <AddImageSlideUp
        slideUpRef={picker}
        freeSize
        onSetImage={(picture) => {
          // The text may have gone on while the picture was chosen.
          keepDraft(place, { ...draftOf(place, EMPTY), picture });
          picker.current?.hide();
        }}
      />
    </View>
  );
}

interface RoundButtonProps {
  label: string;
  disabled?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/**
 * `disabled` stops the presses and `aria-disabled` tells screen readers about it. As the button
 * shows only an icon, `label` is the one thing that names it to them.
 */
function RoundButton({ label, disabled = false, onPress, children }: RoundButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        pressed && { backgroundColor: color.azureBlueLight },
        disabled && { opacity: constant.ACTIVE_OPACITY },
      ]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    padding: 8,
    borderTopWidth: 1,
    borderColor: color.slateLight,
    backgroundColor: color.white,
  },
  button: {
    width: 42,
    height: 42,
    borderRadius: 21,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.azureBlue,
  },
});
