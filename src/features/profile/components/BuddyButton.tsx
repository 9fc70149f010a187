import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { navigateToChatScreen } from '#/core/navigation/navigateTo';
import { tellFailure } from '#/core/tellFailure';
import { ChatActions } from '#/features/chat/actions';
import { useTranslation } from '#/i18n';
import { UserActions } from '../actions';
import type { BuddyRelation } from '../types';

interface Props {
  buddyRelation?: BuddyRelation | null;
  studentId: number;
  /** Without texts only the icons show. */
  text?: boolean;
  showChatButton?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Called when the student must get verified before asking. */
  onGetVerified?: () => void;
}

const VERIFIED = ['ACTIVE', 'YOUNG_PROFESSIONAL', 'PROFESSIONAL'];
const isVerified = (status?: string) => VERIFIED.includes(status ?? '');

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
  const dispatch = useAppDispatch();
  const ownId = useAppSelector((state) => state.authentication.instance?.studentId) ?? 0;
  const status = useAppSelector((state) => state.user.current.studentStatus);
  const iconSize = text ? 16 : 20;
  // A second press would ask twice; the refusal of the second would take back what the first has reached.
  const [isWaiting, setWaiting] = useState(false);

  const change = (expectedBuddyRelation: BuddyRelation) => ({
    targetStudentId: studentId,
    requesterStudentId: ownId,
    currentBuddyRelation: buddyRelation ?? 'NOT_BUDDY',
    expectedBuddyRelation,
  });
  const add = () => dispatch(UserActions.onAddBuddyRequest(change('PENDING_REQUEST'), tellFailure));

  /** The status may have changed since the record was fetched, so it is asked for before anybody is turned away. */
  const ask = () => {
    if (isVerified(status)) {
      add();
      return;
    }
    setWaiting(true);
    dispatch(
      UserActions.onGetCurrentUserMinimalRequest({}, (error, student) => {
        setWaiting(false);
        if (error) tellFailure(error);
        else if (isVerified(student?.studentStatus)) add();
        else onGetVerified?.();
      }),
    );
  };

  const chat = () => {
    setWaiting(true);
    dispatch(
      ChatActions.onCreateChatGroupRequest(
        { chatGroupParticipants: [ownId, studentId].map((id) => ({ student: { studentId: id } })) },
        (error, group) => {
          setWaiting(false);
          if (group) navigateToChatScreen(group.chatGroupId, group.name);
          else tellFailure(error);
        },
      ),
    );
  };

  switch (buddyRelation) {
    case 'NOT_BUDDY':
      return (
        <BasicButton
          style={style}
          buttonColor={color.azureBlue}
          textColor={color.white}
          text={text ? t('buddyButton.becomeBuddy') : undefined}
          accessibilityLabel={t('buddyButton.becomeBuddy')}
          icon={<MaterialIcons name="person-add" size={iconSize} color={color.white} />}
          loading={isWaiting}
          onPress={ask}
        />
      );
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
    case 'PENDING_RESPONSE':
      return (
        <View style={[styles.answers, style]}>
          <BasicButton
            buttonColor={color.red}
            accessibilityLabel={t('buddyButton.decline')}
            icon={<MaterialIcons name="close" size={20} color={color.white} />}
            onPress={() => dispatch(UserActions.onUnBuddyRequest(change('NOT_BUDDY'), tellFailure))}
          />
          <BasicButton
            buttonColor={color.azureBlue}
            accessibilityLabel={t('buddyButton.accept')}
            icon={<MaterialIcons name="check" size={20} color={color.white} />}
            onPress={() => dispatch(UserActions.onApproveBuddyRequest(change('BUDDY'), tellFailure))}
          />
        </View>
      );
    case 'BUDDY':
      return showChatButton ? (
        <BasicButton
          style={style}
          text={text ? t('buddyButton.chat') : undefined}
          accessibilityLabel={t('buddyButton.chat')}
          icon={<MaterialIcons name="question-answer" size={iconSize} color={color.gray} />}
          loading={isWaiting}
          onPress={chat}
        />
      ) : null;
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  waiting: { height: 33, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  slot: { width: constant.BUTTON_HEIGHTS.medium + 4 },
  answers: { flexDirection: 'row', gap: 10 },
});
