/*
 * Reads QR codes with the phone's camera and hands their text to `onRead`. What it draws follows
 * the permission: an empty view while inactive or while the permission isn't known yet, a request
 * with a button where it is not granted, and otherwise the camera followed by `children`.
 */
import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useRef } from 'react';
import { Linking, Pressable, StyleSheet, Text, View } from 'react-native';
import { onForeground } from '../appState';
import { ownText } from '../ownTexts';
import type { QrScannerProps } from './QrScanner.types';

const PAUSE_AFTER_READ = 3000;

export function QrScanner({ active, paused = false, onRead, children }: QrScannerProps) {
  const [permission, askPermission, readPermission] = useCameraPermissions();
  const lastRead = useRef(0);

  // The camera may have been allowed in the phone's settings.
  useEffect(() => onForeground(readPermission), [readPermission]);

  if (!active || !permission) {
    return <View style={styles.view} />;
  }
  // When the system no longer lets the app ask, the button leads to the phone's settings, and the
  // effect above reads the permission again on return.
  if (!permission.granted) {
    return (
      <View style={styles.view}>
        <Text style={styles.text}>{ownText('cameraNeeded')}</Text>
        <Pressable
          accessibilityRole="button"
          onPress={() => (permission.canAskAgain ? askPermission() : Linking.openSettings())}
        >
          <Text style={styles.link}>{ownText('allowCamera')}</Text>
        </Pressable>
      </View>
    );
  }
  return (
    <View style={styles.camera}>
      <CameraView
        style={styles.view}
        barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
        onBarcodeScanned={({ data }) => {
          // The camera reports a code again while it stays in view. After a read at 10000 ms one
          // at 12999 is dropped and one at 13000 passes, even if it is another code.
          if (!paused && Date.now() - lastRead.current >= PAUSE_AFTER_READ) {
            lastRead.current = Date.now();
            onRead(data);
          }
        }}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  camera: { flex: 1 },
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  text: { color: '#fff', fontSize: 16, textAlign: 'center' },
  link: { color: '#fff', fontSize: 16, fontWeight: '700', textDecorationLine: 'underline', padding: 12 },
});
