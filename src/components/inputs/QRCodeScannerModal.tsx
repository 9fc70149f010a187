import { StyleSheet, View } from 'react-native';
import { CustomModal } from '#/components/containers/CustomModal';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { QrScanner } from '#/platform/codes/QrScanner';

interface QRCodeScannerModalProps {
  modalVisible?: boolean;
  /** Called by the close button and after every code; the caller hides the modal in it. */
  closeModal: () => void;
  onReadSuccess?: (text: string) => void;
  headerTopTitle?: string;
  headerSubTitle?: string;
}

/** Reads a code with the camera. What it means is the caller's to know. */
export function QRCodeScannerModal({
  modalVisible = false,
  closeModal,
  onReadSuccess,
  headerTopTitle,
  headerSubTitle,
}: QRCodeScannerModalProps) {
  const { t } = useTranslation();
  const read = (text: string) => {
    onReadSuccess?.(text);
    closeModal();
  };
  return (
    <CustomModal visible={modalVisible} backgroundColor={color.blackLight}>
      <DefaultNavigationHeader
        leftIsClose
        onPressLeft={closeModal}
        topTitle={headerTopTitle || 'zelClub'}
        bottomTitle={headerSubTitle || t('general.actions.unlockMembership')}
        actionButtonsWidth={40}
        darkMode
      />
      <QrScanner active={modalVisible} onRead={read}>
        <View style={styles.marker} />
      </QrScanner>
    </CustomModal>
  );
}

const MARKER = 200;

const styles = StyleSheet.create({
  marker: {
    position: 'absolute',
    top: '50%',
    alignSelf: 'center',
    width: MARKER,
    height: MARKER,
    marginTop: -MARKER / 2 - 30,
    borderWidth: 1,
    borderColor: color.white,
    pointerEvents: 'none',
  },
});
