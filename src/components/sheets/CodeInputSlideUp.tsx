/*
 * Shows a code input and a button in a CustomSlideUp and gives the code to `onSubmit` once it has
 * its full length; a shorter one only raises an alert. The sheet gets a label but no title,
 * because CodeEntry draws the heading itself.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CodeInput } from '#/components/inputs/CodeInput';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { CustomSlideUp } from './CustomSlideUp';
import type { SlideUpHandle } from './SlideUpHandle';

/**
 * The cells, the check before submitting and the number in the alert all use this, so they stay in
 * step.
 */
const LENGTH = 4;

interface CodeInputSlideUpProps {
  slideUpRef: Ref<SlideUpHandle>;
  /** The caller checks the code and closes the sheet with `setModalVisible(false)`. */
  onSubmit: (code: string) => void;
}

/** Asks for the code of a locked ticket or product. */
export function CodeInputSlideUp({ slideUpRef, onSubmit }: CodeInputSlideUpProps) {
  const { t } = useTranslation();
  return (
    <CustomSlideUp slideUpRef={slideUpRef} height={0.6 * WINDOW_HEIGHT} label={t('ticket.edit.enterLockCode')}>
      <CodeEntry onSubmit={onSubmit} />
    </CustomSlideUp>
  );
}

/**
 * Keeps the typed code below the sheet, so typing does not render the sheet again, and each new
 * mount starts with an empty code.
 */
function CodeEntry({ onSubmit }: { onSubmit: (code: string) => void }) {
  const { t } = useTranslation();
  const [code, setCode] = useState('');
  // 'AB1' has three characters and brings the alert; 'AB12' is submitted. The code stays in the
  // input after either, so it can be corrected.
  return (
    <View style={styles.column}>
      <CustomText bold fontSize={26}>
        {t('ticket.edit.enterLockCode')}
      </CustomText>
      <CodeInput value={code} setValue={setCode} numOfCells={LENGTH} keyboardType="default" autoFocus />
      <BasicButton
        size="large"
        text={t('general.actions.unlock')}
        buttonColor={color.azureBlue}
        textColor={color.white}
        onPress={() =>
          code.length === LENGTH ? onSubmit(code) : showAlert(t('zelProduct.codeTooShort', { count: LENGTH }))
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 25, marginTop: 45 } });
