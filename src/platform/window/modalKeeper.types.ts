export interface ModalKeeper {
  /** For whatever the system itself lays over the app: no modal comes or goes beneath it. */
  cover<Answer>(work: () => Promise<Answer>): Promise<Answer>;
  /** Closes every modal, the top one first, for a page that is about to go with all that lies on it. */
  closeAll(): Promise<void>;
  /** The person has touched the app itself, so nothing of the system's can lie over it. */
  noteTouch(): void;
}
