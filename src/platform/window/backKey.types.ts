/** The system's way back: Android's key, or the browser's button. iPhones have neither. */
export interface BackKey {
  /**
   * Calls back when it is used, the newest listener first, until one says that it has done something. If none has, the
   * app is left. Returns the way to stop.
   */
  onBack(listener: () => boolean): () => void;
  /** For listeners: leaves the app, as on its first screen. */
  leaveApp(): void;
}
