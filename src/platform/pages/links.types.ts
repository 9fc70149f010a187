/** Addresses that leave the app, and links that open it. */
export interface Links {
  /** False when nothing on the device opens the address. Asked beforehand, Android denies mail and phone links. */
  openLink(url: string): Promise<boolean>;
  /** The link that started the app, if one did. */
  initialLink(): Promise<string | null>;
  /** A link with this text has done what it can do only once: if one started the app, it does so no more. */
  spendLink(text: string): Promise<void>;
  /** Calls back for each link that opens the running app; returns the way to stop. */
  onLink(listener: (url: string) => void): () => void;
}
