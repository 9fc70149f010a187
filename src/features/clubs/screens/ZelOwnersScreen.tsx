import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { EditButton } from '#/components/buttons/EditButton';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { color } from '#/components/theme';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { tellFailure } from '#/core/tellFailure';
import { AdminList } from '#/features/organiser/components/AdminList';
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
  const [showsRole, setShowsRole] = useState(false);

  if (!isKnown) {
    return (
      <ScreenContainer style={styles.screen}>
        <LoadStatus failed={failed} onRetry={load} />
      </ScreenContainer>
    );
  }
  return (
    <ScreenContainer paddingHorizontal={0} style={styles.screen}>
      <AdminList
        title="zelOwners"
        admins={users.flatMap(({ student }) => student ?? [])}
        isAdmin={isOwner}
        subInfo={`zelClub-${zelClubId}-role`}
        onAdd={(student) => {
          const params = { zelClubId, studentId: student.studentId, userObject: student };
          dispatch(ZelClubActions.onAddZelClubOwnerRequest(params, tellFailure));
        }}
        onRemove={(studentId, isSelf) => {
          const params = { zelClubId, studentId, loggedInUserIsZelClubUser: !isSelf };
          dispatch(ZelClubActions.onRemoveZelClubOwnerRequest(params, tellFailure));
        }}
        ownButton={
          <EditButton
            text={false}
            accessibilityLabel={t('zelClub.editZelClub.editRole')}
            onPress={() => setShowsRole(true)}
          />
        }
      />
      <EditClubRoleModal modalVisible={showsRole} closeModal={() => setShowsRole(false)} zelClubId={zelClubId} />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: color.white } });
