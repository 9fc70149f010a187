import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '#/components/theme';
import type { ScreenProps } from '#/core/navigation/routes';
import { ask } from '#/core/requests/ask';
import { ZelProductActions } from '#/features/shop/actions';
import type { CheckInResult } from '#/features/shop/types';
import { useTranslation } from '#/i18n';
import { QrScanner } from '#/platform/codes/QrScanner';
import { showAlert } from '#/platform/window/alert';
import { guestName } from '../guests';

/** The guest just let in may still hold the ticket before the camera. */
const PAUSE_MS = 1000;

/** Lets in whoever holds a good ticket before the camera. */
export function QRCodeScannerScreen({ route, navigation }: ScreenProps<'QRCodeScanner'>) {
  const { t } = useTranslation();
  const { zelEventId, ticketTypes } = route.params;
  const isFocused = useIsFocused();
  // After a code it reads no other until that one is dealt with, whatever became of it.
  const [state, setState] = useState<'reading' | 'sending' | 'stopped' | 'pausing'>('reading');

  useEffect(() => {
    if (isFocused) setState((before) => (before === 'stopped' ? 'pausing' : before));
  }, [isFocused]);
  useEffect(() => {
    if (state !== 'pausing') return;
    const timer = setTimeout(() => setState('reading'), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [state]);

  const show = (identifier: string, { status = '', userProduct }: Partial<CheckInResult> = {}) => {
    setState('stopped');
    if (navigation.isFocused()) {
      navigation.push('ShowTicket', { zelEventId, identifier, status, ticketId: userProduct?.userProductId });
      return;
    }
    // Whoever did not wait for the answer may scan the guest again, who is then refused.
    const outcome = status === 'SUCCESS' ? 'checkedIn' : status;
    showAlert(guestName(userProduct ?? {}), t.dynamic(`zelEventTicketsListScren.${outcome}`, t('general.text.error')));
  };
  const read = (identifier: string) => {
    setState('sending');
    ask(ZelProductActions.onUseProductRequest, { identifier, productOfferIds: ticketTypes }).then(
      (result) => show(identifier, result),
      () => {
        setState('stopped');
        showAlert(t('general.text.error'), t('general.error.generalBackendError'), [
          { text: t('general.actions.okay'), onPress: () => setState('pausing') },
        ]);
      },
    );
  };

  return (
    <View style={styles.screen}>
      <QrScanner active={isFocused} paused={state !== 'reading'} onRead={read}>
        <View style={[styles.marker, state === 'sending' && styles.busy]} />
      </QrScanner>
    </View>
  );
}

const marker = (side: number) => ({ width: side, height: side, marginTop: -side / 2 - 30 });

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.black },
  marker: {
    ...marker(200),
    position: 'absolute',
    top: '50%',
    alignSelf: 'center',
    borderWidth: 2,
    borderColor: color.white,
    pointerEvents: 'none',
  },
  busy: { ...marker(203), borderWidth: 5, borderColor: color.green },
});
