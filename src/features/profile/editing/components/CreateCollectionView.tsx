import { StyleSheet, View } from 'react-native';
import { ImageBoard } from '#/components/images/ImageBoard';
import { WINDOW_WIDTH } from '#/core/constants';
import { useTranslation } from '#/i18n';
import { type BoardInfo, EditCollectionInfo } from './EditCollectionInfo';
import { ModalPage } from './ModalPage';

interface Props {
  onSubmit: (board: BoardInfo) => void;
  submitLoading: boolean;
  onCancel: () => void;
}

/** The form of a new board, under the four places that its first pictures will take. */
export function CreateCollectionView(form: Props) {
  const { t } = useTranslation();
  return (
    <ModalPage title={t('userProfile.zelBoard.createBoardCard.title')}>
      <View style={styles.board}>
        <ImageBoard size={WINDOW_WIDTH / 1.5} emptyDarkMode emptyIconSize={40} />
      </View>
      <EditCollectionInfo {...form} submitText={t('userProfile.zelBoard.createBoardCard.title')} />
    </ModalPage>
  );
}

const styles = StyleSheet.create({ board: { alignItems: 'center' } });
