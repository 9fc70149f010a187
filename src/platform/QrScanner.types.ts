export interface QrScannerProps {
  /** The camera runs, and codes are read, only while this is true. */
  active: boolean;
  /** Called with the text of a code, at most once in three seconds. */
  onRead: (text: string) => void;
}
