import { CustomModal } from '#/components/containers/CustomModal';
import { InspirationActions } from '#/features/feed/actions';
import { useOwnChange } from '../../useOwnChange';
import { CreateCollectionView } from './CreateCollectionView';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
}

/** Makes a board. Its pictures come later, one at a time. */
export function CreateCollectionModal({ modalVisible = false, closeModal }: Props) {
  const [create, creating] = useOwnChange(
    InspirationActions.onCreateInspirationCollectionRequest,
    ({ title }, now, before) =>
      (now.inspirationCollections ?? []).some(
        (board) => board.title === title && !before.inspirationCollections?.some(({ id }) => id === board.id),
      ),
  );
  return (
    <CustomModal visible={modalVisible} onClose={creating ? undefined : closeModal}>
      <CreateCollectionView
        submitLoading={creating}
        onCancel={closeModal}
        onSubmit={(board) => create(board, closeModal)}
      />
    </CustomModal>
  );
}
