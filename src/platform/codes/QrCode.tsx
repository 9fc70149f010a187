/*
 * Draws the code alone, without the text that browsers show beneath.
 */
import QRCode from 'react-native-qrcode-svg';
import type { QrCodeProps } from './QrCode.types';

export const QrCode = ({ value, size }: QrCodeProps) => <QRCode value={value} size={size} />;
