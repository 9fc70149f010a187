/*
 * Shows the bar in which a comment is written and sends it. Text and the comment being answered
 * live together in a draft kept under a place outside the component, so they outlast the screen.
 * An answerComment event sets whom the draft answers, typing and mentions set its text, and both
 * go through change. Sending empties the draft at once; if the request fails, the text is put back
 * in front of whatever was typed meanwhile.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ActivityIndicator, Keyboard, Pressable, StyleSheet, type TextInput, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { SelectMentionBar } from '#/components/inputs/mentions/SelectMentionBar';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { draftOf, keepDraft, useDraft } from '#/core/drafts';
import { emitter } from '#/core/emitter';
import { useAppSelector } from '#/core/hooks';
import { tellFailure } from '#/core/requests/tellFailure';
import { isLost } from '#/core/useLoad';
import { useSend } from '#/core/useSend';
import { useTranslation } from '#/i18n';
import { CommentActions } from '../actions';
import type { CommentDTO, EntityTarget } from '../types';

interface Draft {
  text: string;
  /**
   * With null here the text becomes a comment on the entity itself; otherwise it goes to the
   * comment held here.
   */
  answered: CommentDTO | null;
}

const EMPTY: Draft = { text: '', answered: null };

interface Props extends EntityTarget {
  /** Nothing can be sent meanwhile. */
  isLoading?: boolean;
  theme?: 'dark' | 'light';
  /** A comment is on its way, and it answers no other. */
  onSend?: () => void;
  /** What was commented on turned out to be no longer for the student to see. */
  onLost?: () => void;
}

/** Writes a comment, or an answer once the answer button of a comment was pressed. */
export function CommentInput({ entityId, entityType, isLoading = false, theme = 'dark', onSend, onLost }: Props) {
  const { t } = useTranslation();
  const pictureUrl = useAppSelector((state) => state.user.current.pictureUrl);
  const isFocused = useIsFocused();
  const field = useRef<TextInput>(null);
  const ownId = useAppSelector((state) => state.authentication.instance?.studentId);
  // Student, kind and id together keep drafts apart: another account on the same device, or a post
  // and a club with the same number, never share one.
  const place = `${ownId} comment ${entityType} ${entityId}`;
  const { text, answered } = useDraft(place, EMPTY);
  const [create, sending] = useSend(CommentActions.onCreateCommentRequest);
  const darkMode = theme === 'dark';
  const ink = darkMode ? color.slateLight : color.grayDark;
  // Blanks and line breaks alone count as nothing to send.
  const isIdle = isLoading || sending || text.trim() === '';

  // Merges into the draft as it is kept at the moment of the call, not as it was last rendered. So
  // two changes before the next render both survive, and a callback made earlier does not bring
  // back old text.
  const change = (changed: Partial<Draft>) => keepDraft(place, { ...draftOf(place, EMPTY), ...changed });
  const setText = (changed: string) => change({ text: changed });

  // biome-ignore lint/correctness/useExhaustiveDependencies: what is changed lies at the place
  useEffect(() => {
    // Screens further down the stack can stay mounted with an input of their own; without this
    // check they too would take over the answer. The returned function ends the subscription when
    // focus or place changes.
    if (!isFocused) return;
    return emitter.on('answerComment', (comment) => {
      change({ answered: comment });
      field.current?.focus();
    });
  }, [isFocused, place]);

  // An answer without a word has not been begun.
  useEffect(
    () => () => {
      // Runs on unmount and when place changes, still with the former place. The text is read
      // afresh, because the one rendered when the effect was set up may be long out of date.
      if (draftOf(place, EMPTY).text.trim() === '') keepDraft(place, EMPTY);
    },
    [place],
  );

  const send = () => {
    Keyboard.dismiss();
    // An answer is aimed at the comment, not at the post it stands under. Here and in onFailed
    // below, text and answered are those of the render in which send was pressed, so emptying the
    // draft does not touch them.
    const target = answered ? { entityType: 'COMMENT', entityId: answered.commentId } : { entityType, entityId };
    // Whoever leaves and comes back before the answer must not find it there to be sent again.
    keepDraft(place, EMPTY);
    if (!answered) onSend?.();
    create(
      { ...target, content: text },
      {
        onFailed: (error) => {
          // What was typed since then stands behind it.
          const since = draftOf(place, EMPTY);
          const lost = isLost(error.outcome);
          // If "Hello" failed and "again" was typed meanwhile, the field holds both, "Hello" on
          // the first line. A comment chosen since then stays the one to be answered; otherwise
          // the earlier one comes back, except when the outcome counts as lost, since answering it
          // would fail again.
          keepDraft(place, {
            text: [text, since.text].filter(Boolean).join('\n'),
            answered: since.answered ?? (lost ? null : answered),
          });
          tellFailure(error);
          if (lost) onLost?.();
        },
      },
    );
  };

  return (
    <>
      <SelectMentionBar text={text} onSelect={setText} inputRef={field} darkMode={darkMode} />
      <View style={[styles.bar, darkMode ? styles.dark : styles.light]}>
        <Avatar pictureUrl={pictureUrl} size={30} />
        <View style={styles.column}>
          {answered && (
            <View style={styles.answered}>
              <CustomText autoLink size="medium" numberOfLines={2} color={ink} style={styles.share}>
                {t('commentsScreen.input.answerText', {
                  firstName: answered.student?.firstName ?? answered.student?.fullName,
                  content: answered.content,
                })}
              </CustomText>
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={t('feed.stopAnswering')}
                hitSlop={7}
                onPress={() => change({ answered: null })}
              >
                <MaterialIcons name="close" size={18} color={ink} />
              </Pressable>
            </View>
          )}
          <CustomTextInput
            ref={field}
            mention
            maxLines={5}
            value={text}
            onChange={setText}
            darkMode={darkMode}
            placeholder={t('commentsScreen.input.placeholder')}
          />
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('feed.sendComment')}
          aria-disabled={isIdle}
          aria-busy={sending}
          disabled={isIdle}
          hitSlop={7}
          onPress={send}
          style={isIdle && !sending && { opacity: constant.ACTIVE_OPACITY }}
        >
          {sending ? (
            <ActivityIndicator color={color.azureBlue} style={styles.sending} />
          ) : (
            <MaterialIcons name="send" size={28} color={color.azureBlue} />
          )}
        </Pressable>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', gap: 7, padding: 7, borderTopWidth: 1 },
  dark: { backgroundColor: color.blackLight, borderColor: color.grayDark },
  light: { backgroundColor: color.white, borderColor: color.slateLight },
  column: { flex: 1, gap: 3 },
  answered: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  share: { flex: 1 },
  sending: { width: 28, height: 28 },
});
