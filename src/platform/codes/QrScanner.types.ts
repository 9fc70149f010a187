import type { ReactNode } from 'react';

export interface QrScannerProps {
  /** The camera runs, and codes are read, only while this is true. */
  active: boolean;
  /** The camera goes on, but reads nothing for now. */
  paused?: boolean;
  /** Called with the text of a code, at most once in three seconds. */
  onRead: (text: string) => void;
  /** What lies over the camera's picture, where there is one. */
  children?: ReactNode;
}
