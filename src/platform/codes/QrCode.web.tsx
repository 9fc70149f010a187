import { StyleSheet, Text, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import type { QrCodeProps } from './QrCode.types';

/** With its text below, which is what the browser's scanner asks for. */
export const QrCode = ({ value, size }: QrCodeProps) => (
  <View style={styles.column}>
    <QRCode value={value} size={size} />
    <Text selectable numberOfLines={1} style={[styles.text, { maxWidth: size + 30 }]}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  text: { marginTop: 4, fontSize: 9, fontFamily: 'monospace', textAlign: 'center', color: '#555' },
});
