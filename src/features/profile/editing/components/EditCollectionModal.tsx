import { CustomModal } from '#/components/containers/CustomModal';
import { useSend } from '#/core/useSend';
import { InspirationActions } from '#/features/feed/actions';
import { useTranslation } from '#/i18n';
import type { BoardRecord } from '../../types';
import { EditCollectionInfo } from './EditCollectionInfo';
import { ModalPage } from './ModalPage';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
  board?: Pick<BoardRecord, 'id' | 'title' | 'caption' | 'hobby'>;
}

/** Changes what a board is about and what it is called. */
export function EditCollectionModal({ modalVisible = false, closeModal, board }: Props) {
  const { t } = useTranslation();
  const [update, updating] = useSend(InspirationActions.onUpdateInspirationCollectionRequest);
  return (
    <CustomModal visible={modalVisible} onClose={updating ? undefined : closeModal}>
      <ModalPage title={t('userProfile.zelBoard.editBoardCard.manageZelBoard')}>
        {board && (
          <EditCollectionInfo
            initialTitle={board.title}
            initialCaption={board.caption}
            initialHobbyId={board.hobby?.hobbyId}
            submitText={t('general.actions.save')}
            submitLoading={updating}
            onCancel={closeModal}
            onSubmit={(info) => {
              if (info) update({ ...info, collectionId: board.id }, { onDone: closeModal });
              else closeModal();
            }}
          />
        )}
      </ModalPage>
    </CustomModal>
  );
}
