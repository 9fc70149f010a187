import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '#/components/theme';
import type { ScreenProps } from '#/core/navigation/routes';
import { useSend } from '#/core/useSend';
import { ZelProductActions } from '#/features/shop/actions';
import { useTranslation } from '#/i18n';
import { QrScanner } from '#/platform/codes/QrScanner';
import { showAlert } from '#/platform/window/alert';

/** The guest just let in may still hold the ticket before the camera. */
const PAUSE_MS = 1000;

/** Lets in whoever holds a good ticket before the camera. */
export function QRCodeScannerScreen({ route, navigation }: ScreenProps<'QRCodeScanner'>) {
  const { t } = useTranslation();
  const { zelEventId, ticketTypes } = route.params;
  const isFocused = useIsFocused();
  const [use, busy] = useSend(ZelProductActions.onUseProductRequest);
  // After a code it reads no other until that one is dealt with, whatever became of it.
  const [state, setState] = useState<'reading' | 'stopped' | 'pausing'>('reading');

  useEffect(() => {
    if (isFocused) setState((before) => (before === 'stopped' ? 'pausing' : before));
  }, [isFocused]);
  useEffect(() => {
    if (state !== 'pausing') return;
    const timer = setTimeout(() => setState('reading'), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [state]);

  const read = (identifier: string) => {
    setState('stopped');
    use(
      { identifier, productOfferIds: ticketTypes },
      {
        onDone: (result) => {
          const { status = '', userProduct } = result ?? {};
          navigation.push('ShowTicket', { zelEventId, identifier, status, ticketId: userProduct?.userProductId });
        },
        onFailed: () =>
          showAlert(t('general.text.error'), t('general.error.generalBackendError'), [
            { text: t('general.actions.okay'), onPress: () => setState('pausing') },
          ]),
      },
    );
  };

  return (
    <View style={styles.screen}>
      <QrScanner active={isFocused} paused={state !== 'reading'} onRead={read}>
        <View style={[styles.marker, busy && styles.busy]} />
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
