export interface ModalKeeper {
  /**
   * For whatever the system itself lays over the app: no modal comes or goes beneath it. Null where something else was
   * asked for first, and has no answer yet.
   */
  cover<Answer>(work: () => Promise<Answer>): Promise<Answer | null>;
  /** For what may take away a page with a modal on it: at once, or when nothing of the system's lies over that. */
  whenUncovered(start: () => void): void;
  /** Closes every modal, the top one first, for a page that is about to go with all that lies on it. */
  closeAll(): Promise<void>;
  /** The person has touched the app itself, so nothing of the system's can lie over it. */
  noteTouch(): void;
}
