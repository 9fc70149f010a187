import { StyleSheet, View } from 'react-native';
import { CustomModal } from '#/components/containers/CustomModal';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { SelectUserView } from '../admins/components/SelectUserView';
import { type AdminsOf, useAdmins } from '../admins/useAdmins';

type Props = AdminsOf & { modalVisible: boolean; closeModal: () => void };

/** Names and removes those who run a club or promote an event. */
export function AddAdminModal({ modalVisible, closeModal, ...of }: Props) {
  const { t } = useTranslation();
  const { admins, add, remove } = useAdmins(of);
  const isClub = of.zelClubId !== undefined;
  return (
    <CustomModal visible={modalVisible} backgroundColor={color.white}>
      <DefaultNavigationHeader
        leftIsClose
        onPressLeft={closeModal}
        topTitle={t('general.actions.add')}
        bottomTitle={isClub ? 'zelOwner' : 'zelPromoter'}
      />
      <View style={styles.search}>
        <SelectUserView
          isClub={isClub}
          admins={admins}
          onAddAdmin={add}
          onDeleteAdmin={({ studentId }) => remove(studentId)}
        />
      </View>
    </CustomModal>
  );
}

const styles = StyleSheet.create({ search: { flex: 1 } });
