/*
 * Turns `buddyRelation` into the control that fits it: a button to ask, a note that the request
 * waits, a pair of answers, or a button to chat. The relation isn't kept here; asking, accepting
 * and parting go through `useBuddyChanges`, and the control follows the prop. Asking may take a
 * detour to read the student's own status first, and chatting creates the group before it
 * navigates. The only thing remembered about the relation is whether an answer was once awaited,
 * which keeps the layout steady.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { navigateToChatScreen } from '#/core/navigation/navigateTo';
import { watchFront } from '#/core/navigation/useMakeWay';
import { useSend } from '#/core/useSend';
import { verificationStatus } from '#/features/auth/verification/verificationStatus';
import { ChatActions } from '#/features/chat/actions';
import { useTranslation } from '#/i18n';
import { useHoldOnChange } from '#/platform/window/secondTap';
import { UserActions } from '../actions';
import type { BuddyRelation } from '../types';
import { useBuddyChanges } from '../useBuddyChanges';

interface Props {
  /**
   * Null or undefined draws nothing at all, the same as a relation that the switch doesn't name.
   */
  buddyRelation?: BuddyRelation | null;
  studentId: number;
  /** Without texts only the icons show. */
  text?: boolean;
  /**
   * Counts only between buddies. When false, they get nothing, or an empty space if the two
   * answers stood there before.
   */
  showChatButton?: boolean;
  /**
   * Goes to the outermost element of each control, after its own styles, so it wins over them.
   */
  style?: StyleProp<ViewStyle>;
  /** Called when the student must get verified before asking. */
  onGetVerified?: () => void;
}

/** The one way to act on how two students stand to each other. */
export function BuddyButton({
  buddyRelation,
  studentId,
  text = true,
  showChatButton = true,
  style,
  onGetVerified,
}: Props) {
  const { t } = useTranslation();
  // Without an instance this is 0, which then counts as one's own id in the comparison further
  // down.
  const ownId = useAppSelector((state) => state.authentication.instance?.studentId) ?? 0;
  const status = useAppSelector((state) => verificationStatus(state.user.current.studentStatus));
  const buddyChanges = useBuddyChanges(studentId, buddyRelation);
  // Each sender comes with a flag that is handed to its button as `loading`.
  const [readStatus, isReading] = useSend(UserActions.onGetCurrentUserMinimalRequest);
  const [createChat, isOpening] = useSend(ChatActions.onCreateChatGroupRequest);
  useHoldOnChange(buddyRelation);
  // Turns true at the first PENDING_RESPONSE and stays so until the component is unmounted,
  // because the width has to be held after the relation has moved on.
  const [wasAsked, setWasAsked] = useState(false);
  const iconSize = text ? 16 : 20;

  // State is set while rendering, so React renders again before the children are drawn. The
  // `!wasAsked` check is what stops this from looping.
  if (buddyRelation === 'PENDING_RESPONSE' && !wasAsked) setWasAsked(true);
  // One button takes less room than the two answers did. In a row the student's name would move under the second tap.
  const place = wasAsked && !text && styles.place;

  /** The status may have changed since the record was fetched, so it is asked for before anybody is turned away. */
  const ask = () => {
    // Any status in the store other than 'none' is enough to ask at once, without a request in
    // between.
    if (status !== 'none') buddyChanges.ask();
    else {
      readStatus(
        {},
        {
          // The reply is judged by its own status, since `status` here is still the value from the
          // render in which the button was pressed. A missing student is judged like one without a
          // status. If `onGetVerified` wasn't given, a 'none' ends here with nothing sent.
          onDone: (student) => {
            if (verificationStatus(student?.studentStatus) === 'none') onGetVerified?.();
            else buddyChanges.ask();
          },
        },
      );
    }
  };

  const chat = () => {
    // Taken before the request goes out and called once the group has come, so a late reply
    // navigates only if the check still holds by then.
    const isStillHere = watchFront();
    createChat(
      { chatGroupParticipants: [ownId, studentId].map((id) => ({ student: { studentId: id } })) },
      { onDone: (group) => group && isStillHere() && navigateToChatScreen(group.chatGroupId, group.name) },
    );
  };

  // This return has to stay below the hooks, as React needs the same hooks in the same order at
  // each render.
  if (studentId === ownId) return null;
  switch (buddyRelation) {
    // Without text the label is still given for accessibility, as the icon alone says nothing to a
    // screen reader.
    case 'NOT_BUDDY':
      return (
        <BasicButton
          style={[place, style]}
          buttonColor={color.azureBlue}
          textColor={color.white}
          text={text ? t('buddyButton.becomeBuddy') : undefined}
          accessibilityLabel={t('buddyButton.becomeBuddy')}
          icon={<MaterialIcons name="person-add" size={iconSize} color={color.white} />}
          loading={isReading}
          onPress={ask}
        />
      );
    // A plain view, since there is nothing to press while the other student hasn't answered.
    // Without text it gets the width of one round button.
    case 'PENDING_REQUEST':
      return (
        <View style={[styles.waiting, !text && styles.slot, style]} accessibilityLabel={t('buddyButton.requestSent')}>
          <MaterialIcons name="check" size={iconSize} color={color.grayWhite} />
          {text && (
            <CustomText fontStyle="italic" color={color.grayWhite}>
              {t('buddyButton.requestSent')}
            </CustomText>
          )}
        </View>
      );
    // The two answers are icons whatever `text` says. They don't take `place`, because its width
    // is worked out from this very pair.
    case 'PENDING_RESPONSE':
      return (
        <View style={[styles.answers, style]}>
          <BasicButton
            buttonColor={color.red}
            accessibilityLabel={t('buddyButton.decline')}
            icon={<MaterialIcons name="close" size={20} color={color.white} />}
            onPress={buddyChanges.part}
          />
          <BasicButton
            buttonColor={color.azureBlue}
            accessibilityLabel={t('buddyButton.accept')}
            icon={<MaterialIcons name="check" size={20} color={color.white} />}
            onPress={buddyChanges.accept}
          />
        </View>
      );
    // Where the chat button is left out, an empty view of the pair's width remains after an answer
    // in a row without texts. Otherwise `place` is false, which React draws as nothing.
    case 'BUDDY':
      return showChatButton ? (
        <BasicButton
          style={[place, style]}
          text={text ? t('buddyButton.chat') : undefined}
          accessibilityLabel={t('buddyButton.chat')}
          icon={<MaterialIcons name="question-answer" size={iconSize} color={color.gray} />}
          loading={isOpening}
          onPress={chat}
        />
      ) : (
        place && <View style={place} />
      );
    default:
      return null;
  }
}

/**
 * Width reckoned for one icon button. `place` adds up two of them and the gap: if this were 40, it
 * would be 2 * 40 + 10 = 90. A change to the gap between the answers has to go through `GAP`, or
 * the row shifts when an answer is given.
 */
const ROUND = constant.BUTTON_HEIGHTS.medium + 4;
const GAP = 10;

const styles = StyleSheet.create({
  waiting: { height: 33, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  slot: { width: ROUND },
  answers: { flexDirection: 'row', gap: GAP },
  place: { width: 2 * ROUND + GAP, alignItems: 'flex-end' },
});
