/**
 * Shared by the phone's and the browser's `QrCode`; `size` is the code's side.
 */
export interface QrCodeProps {
  value?: string;
  size: number;
}
