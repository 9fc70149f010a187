/*
 * Shows an empty picture board above the board form and sends the submitted fields as a create
 * request. The form collects and checks the values, while this component owns the request and
 * passes its busy state down.
 */
import { StyleSheet, View } from 'react-native';
import { ImageBoard } from '#/components/images/ImageBoard';
import { WINDOW_WIDTH } from '#/core/constants';
import { useSend } from '#/core/useSend';
import { InspirationActions } from '#/features/feed/actions';
import { useTranslation } from '#/i18n';
import { EditCollectionInfo } from './EditCollectionInfo';
import { ModalPage } from './ModalPage';

/** The form of a new board, under the four places that its first pictures will take. Once it is made, `onCancel` too. */
export function CreateCollectionView({ onCancel }: { onCancel: () => void }) {
  const { t } = useTranslation();
  // While `creating` is true the form locks its fields and shows its button as loading. `onCancel`
  // doubles as `onDone`, so a finished request and the cancel button leave by the same way.
  const [create, creating] = useSend(InspirationActions.onCreateInspirationCollectionRequest);
  return (
    <ModalPage title={t('userProfile.zelBoard.createBoardCard.title')}>
      <View style={styles.board}>
        <ImageBoard size={WINDOW_WIDTH / 1.5} emptyDarkMode emptyIconSize={40} />
      </View>
      <EditCollectionInfo
        submitText={t('userProfile.zelBoard.createBoardCard.title')}
        submitLoading={creating}
        onCancel={onCancel}
        onSubmit={(board) => create(board, { onDone: onCancel })}
      />
    </ModalPage>
  );
}

const styles = StyleSheet.create({ board: { alignItems: 'center' } });
