/*
 * Shows the board form in a modal and sends what is saved as an update of that board. The modal
 * draws the form only once a board is given, and an inner component owns the request.
 */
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
  /**
   * Missing until a board has been picked in the list, and until then the page has just its title.
   */
  board?: BoardRecord;
}

/** Changes what a board is about and what it is called. */
export function EditCollectionModal({ modalVisible = false, closeModal, board }: Props) {
  const { t } = useTranslation();
  return (
    <CustomModal visible={modalVisible} onClose={closeModal}>
      <ModalPage title={t('userProfile.zelBoard.editBoardCard.manageZelBoard')}>
        {board && <EditedBoard board={board} onClose={closeModal} />}
      </ModalPage>
    </CustomModal>
  );
}

/**
 * Needs a board, so the id can be used without a check. The form's result has no id of its own,
 * which is why `collectionId` is added to it. `onClose` serves cancelling, saving without changes
 * and a finished update.
 */
function EditedBoard({ board, onClose }: { board: BoardRecord; onClose: () => void }) {
  const { t } = useTranslation();
  const [update, updating] = useSend(InspirationActions.onUpdateInspirationCollectionRequest);
  return (
    <EditCollectionInfo
      board={board}
      submitText={t('general.actions.save')}
      submitLoading={updating}
      onCancel={onClose}
      onSubmit={(info) => update({ ...info, collectionId: board.id }, { onDone: onClose })}
    />
  );
}
