import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { EditButton } from '#/components/buttons/EditButton';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { CustomSlideUp } from '#/components/sheets/CustomSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { tellFailure } from '#/core/tellFailure';
import { SelectUserView } from '#/features/organiser/components/SelectUserView';
import { confirmRemoveAdmin } from '#/features/organiser/confirmRemoveAdmin';
import { BuddyList } from '#/features/profile/components/BuddyList';
import { useTranslation } from '#/i18n';
import { ZelClubActions } from '../actions';
import { EditClubRoleModal } from '../components/EditClubRoleModal';
import { useClubUsers } from '../useClubUsers';

/** Who runs a club. Each of them names others, removes them and tells the own role. */
export function ZelOwnersScreen({ route }: ScreenProps<'ZelOwners'>) {
  const zelClubId = Number(route.params.zelClubId);
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { users, isKnown, failed, load } = useClubUsers(zelClubId);
  const isOwner = useAppSelector(({ zelClub }) => zelClub.items[zelClubId]?.loggedInUserIsZelClubUser) ?? false;
  const ownId = useAppSelector(({ user }) => user.current.studentId);
  const search = useRef<SlideUpHandle>(null);
  const [isEditing, setEditing] = useState(false);
  const [showsRole, setShowsRole] = useState(false);

  const students = users.flatMap(({ student }) => student ?? []);
  const ids = students.map(({ studentId }) => studentId);
  const remove = (studentId: number) =>
    confirmRemoveAdmin({
      admins: students,
      studentId,
      isClub: true,
      onRemove: () => {
        const isSelf = studentId === ownId;
        if (isSelf) setEditing(false);
        dispatch(
          ZelClubActions.onRemoveZelClubOwnerRequest(
            { zelClubId, studentId, loggedInUserIsZelClubUser: !isSelf },
            tellFailure,
          ),
        );
      },
    });

  if (!isKnown) {
    return (
      <ScreenContainer style={styles.screen}>
        <LoadStatus failed={failed} onRetry={load} />
      </ScreenContainer>
    );
  }
  return (
    <ScreenContainer paddingHorizontal={0} style={styles.screen}>
      <BuddyList
        vertical
        studentIdList={isOwner && ownId ? [ownId, ...ids.filter((id) => id !== ownId)] : ids}
        subInfo={`zelClub-${zelClubId}-role`}
        header={
          <View style={styles.header}>
            <CustomText accessibilityRole="header" bold size="large">
              {`zelOwners (${users.length})`}
            </CustomText>
            {isOwner && (
              <View style={styles.buttons}>
                {isEditing ? (
                  <BasicButton
                    buttonColor={color.azureBlue}
                    textColor={color.white}
                    text={t('general.actions.done')}
                    onPress={() => setEditing(false)}
                  />
                ) : (
                  <>
                    <BasicButton
                      buttonColor={color.azureBlue}
                      textColor={color.white}
                      text={t('general.actions.add')}
                      icon={<MaterialIcons name="add" size={20} color={color.white} />}
                      onPress={() => search.current?.show()}
                    />
                    <EditButton onPress={() => setEditing(true)} />
                  </>
                )}
              </View>
            )}
          </View>
        }
        renderActionButton={({ id, fullName }) => {
          if (isEditing) {
            return (
              <BasicButton
                buttonColor={color.red}
                accessibilityLabel={`${t('general.actions.remove')} ${fullName}`}
                icon={<MaterialIcons name="close" size={22} color={color.white} />}
                onPress={() => remove(id)}
              />
            );
          }
          return isOwner && id === ownId ? (
            <EditButton
              text={false}
              accessibilityLabel={t('zelClub.editZelClub.editRole')}
              onPress={() => setShowsRole(true)}
            />
          ) : null;
        }}
      />
      <EditClubRoleModal modalVisible={showsRole} closeModal={() => setShowsRole(false)} zelClubId={zelClubId} />
      <CustomSlideUp slideUpRef={search} title={t('SelectUserSlideUp.titleDefault')} height={0.8 * WINDOW_HEIGHT}>
        <SelectUserView
          isClub
          showCurrentAdmins={false}
          admins={students}
          onAddAdmin={(student) =>
            dispatch(
              ZelClubActions.onAddZelClubOwnerRequest(
                { zelClubId, studentId: student.studentId, userObject: student },
                tellFailure,
              ),
            )
          }
        />
      </CustomSlideUp>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: color.white },
  header: { flexDirection: 'row', justifyContent: 'space-between', padding: 10 },
  buttons: { alignItems: 'flex-end', gap: 10 },
});
