import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { ShareText, ShareView } from './share.types';

export const shareText: ShareText = async ({ message, url }) => {
  // Android shares the message alone.
  await Share.share({ message: url ? `${message} ${url}` : message });
};

export const shareView: ShareView = async (view, title) => {
  await shareAsync(await captureRef(view), { mimeType: 'image/png', dialogTitle: title });
};
