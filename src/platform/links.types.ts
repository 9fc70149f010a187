/** Addresses that leave the app, and links that open it. */
export interface Links {
  canOpen(url: string): Promise<boolean>;
  /** Gives false when nothing on the device opens the address. */
  openLink(url: string): Promise<boolean>;
  /** The link that started the app, if one did. */
  initialLink(): Promise<string | null>;
  /** Calls back for each link that opens the running app; returns the way to stop. */
  onLink(listener: (url: string) => void): () => void;
}
