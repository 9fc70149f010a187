/*
 * Takes a typed or scanned code, has it checked, and hands an accepted one to the parent. Both
 * ways of entry lead into `verify`, which alone calls `onUnlock`. No code is kept here.
 */
import { useRef, useState } from 'react';
import { CustomButton } from '#/components/buttons/CustomButton';
import { QRCodeScannerModal } from '#/components/inputs/QRCodeScannerModal';
import { CodeInputSlideUp } from '#/components/sheets/CodeInputSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { useSteps } from '#/core/useSteps';
import { useTranslation } from '#/i18n';
import { type OfferCode, verifyOfferCode } from '../verifyOfferCode';

interface Props {
  productOfferId: number;
  /** The code is typed; otherwise it is scanned. */
  hasProductCode?: boolean;
  /**
   * Gets a code with one field filled: `productCode` when typed, `qrCode` when scanned.
   */
  onUnlock: (code: OfferCode) => void;
}

/** Asks for the code of an offer that only some may have. */
export function UnlockOfferButton({ productOfferId, hasProductCode = false, onUnlock }: Props) {
  const { t } = useTranslation();
  const codeEntry = useRef<SlideUpHandle>(null);
  const [isScanning, setScanning] = useState(false);
  // A refused code ends here, so the entry sheet is not hidden and another code can be tried. Only
  // that sheet is hidden on success; the scanner's visibility changes through the button and
  // `closeModal` alone.
  const [verify, isVerifying] = useSteps(async (code: OfferCode) => {
    if (!(await verifyOfferCode(productOfferId, code))) return;
    codeEntry.current?.hide();
    onUnlock(code);
  });

  return (
    <>
      <CustomButton
        type="blue"
        size="large"
        text={t('general.actions.unlock')}
        loading={isVerifying}
        onPress={() => (hasProductCode ? codeEntry.current?.show() : setScanning(true))}
      />
      <CodeInputSlideUp slideUpRef={codeEntry} onSubmit={(productCode) => void verify({ productCode })} />
      <QRCodeScannerModal
        modalVisible={isScanning}
        closeModal={() => setScanning(false)}
        onReadSuccess={(qrCode) => void verify({ qrCode })}
        headerTopTitle="zelProduct"
        headerSubTitle={t('zelProduct.scanQRCode')}
      />
    </>
  );
}
