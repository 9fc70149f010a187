import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { EditButton } from '#/components/buttons/EditButton';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { AdminList } from '#/features/organiser/admins/components/AdminList';
import { useAdmins } from '#/features/organiser/admins/useAdmins';
import { useTranslation } from '#/i18n';
import { EditClubRoleModal } from '../components/EditClubRoleModal';
import { useClubUsers } from '../useClubUsers';

/** Who runs a club. Each of them names others, removes them and tells the own role. */
export function ZelOwnersScreen({ route }: ScreenProps<'ZelOwners'>) {
  const zelClubId = Number(route.params.zelClubId);
  const { t } = useTranslation();
  const { roleOf, isKnown, state, load } = useClubUsers(zelClubId);
  const { admins, add, remove } = useAdmins({ zelClubId });
  const isOwner = useAppSelector(({ zelClub }) => zelClub.items[zelClubId]?.loggedInUserIsZelClubUser) ?? false;
  const [showsRole, setShowsRole] = useState(false);

  if (!isKnown) {
    return (
      <ScreenContainer style={styles.screen}>
        <LoadStatus state={state} onRetry={load} />
      </ScreenContainer>
    );
  }
  return (
    <ScreenContainer paddingHorizontal={0} style={styles.screen}>
      <AdminList
        title="zelOwners"
        admins={admins}
        isAdmin={isOwner}
        subInfo={roleOf}
        onAdd={add}
        onRemove={remove}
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
