import { CustomModal } from '#/components/containers/CustomModal';
import { useSend } from '#/core/useSend';
import { InspirationActions } from '#/features/feed/actions';
import { CreateCollectionView } from './CreateCollectionView';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
}

/** Makes a board. Its pictures come later, one at a time. */
export function CreateCollectionModal({ modalVisible = false, closeModal }: Props) {
  const [create, creating] = useSend(InspirationActions.onCreateInspirationCollectionRequest);
  return (
    <CustomModal visible={modalVisible} onClose={closeModal}>
      <CreateCollectionView
        submitLoading={creating}
        onCancel={closeModal}
        onSubmit={(board) => create(board, { onDone: closeModal })}
      />
    </CustomModal>
  );
}
