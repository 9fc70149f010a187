import type { RefObject } from 'react';
import type { View } from 'react-native';

export interface SharedText {
  message: string;
  url?: string;
}

/** Both end quietly when the person shares nothing, and reject when the device can't share. */
export type ShareText = (text: SharedText) => Promise<void>;
export type ShareView = (view: RefObject<View | null>, title?: string) => Promise<void>;
