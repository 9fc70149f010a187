import { StyleSheet, View } from 'react-native';
import { CustomModal } from '#/components/containers/CustomModal';
import { ImageBoard } from '#/components/images/ImageBoard';
import { WINDOW_WIDTH } from '#/core/constants';
import { useSend } from '#/core/useSend';
import { InspirationActions } from '#/features/feed/actions';
import { useTranslation } from '#/i18n';
import { EditCollectionInfo } from './EditCollectionInfo';
import { ModalPage } from './ModalPage';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
}

/** Makes a board. Its pictures come later, one at a time. */
export function CreateCollectionModal({ modalVisible = false, closeModal }: Props) {
  const { t } = useTranslation();
  const [create, creating] = useSend(InspirationActions.onCreateInspirationCollectionRequest);
  return (
    <CustomModal visible={modalVisible} onClose={creating ? undefined : closeModal}>
      <ModalPage title={t('userProfile.zelBoard.createBoardCard.title')}>
        <View style={styles.board}>
          <ImageBoard size={WINDOW_WIDTH / 1.5} emptyDarkMode emptyIconSize={40} />
        </View>
        <EditCollectionInfo
          submitText={t('userProfile.zelBoard.createBoardCard.title')}
          submitLoading={creating}
          onCancel={closeModal}
          onSubmit={(board) => board && create(board, { onDone: closeModal })}
        />
      </ModalPage>
    </CustomModal>
  );
}

const styles = StyleSheet.create({ board: { alignItems: 'center' } });
