import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { cover } from '../window/modalKeeper';
import type { ShareText, ShareView } from './share.types';

export const shareText: ShareText = async ({ message, url }) => {
  // Android shares the message alone.
  await cover(() => Share.share({ message: url ? `${message} ${url}` : message }));
};

export const shareView: ShareView = async (view, title) => {
  const picture = await captureRef(view);
  await cover(() => shareAsync(picture, { mimeType: 'image/png', dialogTitle: title }));
};
