import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { EditButton } from '#/components/buttons/EditButton';
import { HandleButton } from '#/components/buttons/HandleButton';
import { BasicButtonSlideUp } from '#/components/sheets/BasicButtonSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { color, constant } from '#/components/theme';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { tellFailure } from '#/core/tellFailure';
import { useTranslation } from '#/i18n';
import { UserActions } from '../actions';
import type { SectionProps } from '../sections';
import { ZelCloudNames } from './ZelCloudNames';

/** The word cloud, the picture, and what one can do with the student. */
export function ProfileHeader({ isCurrentUser, userObject, navigation }: SectionProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const sheet = useRef<SlideUpHandle>(null);
  const ownId = useAppSelector((state) => state.authentication.instance?.studentId) ?? 0;
  const { buddyRelation, fullName, id = 0 } = userObject;
  const canHandle = !isCurrentUser && (buddyRelation === 'BUDDY' || buddyRelation === 'PENDING_REQUEST');

  const remove = () => {
    sheet.current?.setModalVisible(false);
    if (!buddyRelation) return;
    const change = {
      targetStudentId: id,
      requesterStudentId: ownId,
      currentBuddyRelation: buddyRelation,
      expectedBuddyRelation: 'NOT_BUDDY' as const,
    };
    dispatch(
      UserActions.onUnBuddyRequest(change, (error) => {
        tellFailure(error);
      }),
    );
  };

  return (
    <View>
      <ZelCloudNames userObject={userObject} />
      <View style={styles.cardTop}>
        {canHandle && <HandleButton onPress={() => sheet.current?.setModalVisible(true)} />}
        {isCurrentUser && (
          <EditButton
            text={false}
            onPress={() => navigation.push('EditProfile', { type: 'zelProfile', name: fullName })}
          />
        )}
      </View>
      <View style={styles.avatar} pointerEvents="box-none">
        <AvatarWithBorder
          expandModal
          pictureUrl={userObject.pictureUrl}
          name={fullName}
          size={140}
          borderWidth={6}
          isActive={userObject.active}
        />
      </View>
      <BasicButtonSlideUp
        slideUpRef={sheet}
        title={t('profile.handleStudent')}
        buttons={[
          {
            type: 'delete',
            text: t(
              buddyRelation === 'BUDDY'
                ? 'profile.buddyRequest.removeBuddy'
                : 'profile.buddyRequest.cancelBuddyRequest',
            ),
            onPress: remove,
          },
          { type: 'cancel', text: t('general.actions.cancel'), onPress: () => sheet.current?.setModalVisible(false) },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cardTop: {
    height: 70,
    marginTop: -70,
    marginHorizontal: constant.SCREEN_PADDING,
    padding: constant.CARD_PADDING,
    alignItems: 'flex-end',
    borderTopLeftRadius: constant.CARD_BORDER_RADIUS,
    borderTopRightRadius: constant.CARD_BORDER_RADIUS,
    backgroundColor: color.white,
  },
  avatar: { position: 'absolute', bottom: 0, alignSelf: 'center' },
});
