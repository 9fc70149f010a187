/** Takes the text that the service put into the push under "object". */
export type PushListener = (object: string) => void;

export interface Push {
  /** Asks for permission where it may and that is still open. Null when pushes are not allowed or can't reach the device. */
  getPushToken(mayAsk: boolean): Promise<string | null>;
  /** Ends the pushes to whoever was signed in, until somebody asks for a token again, and clears away those that came. */
  stopPushes(): void;
  /** A push that came while the app was in front. Returns the way to stop, as `onPushOpened` does. */
  onPushReceived(listener: PushListener): () => void;
  /** A push that the person tapped, the one that started the app included. */
  onPushOpened(listener: PushListener): () => void;
  /**
   * A push that came while the app was away; it may have started the app for nothing else, and ends it once the
   * listener is done. Called once, while the app's code loads: a push that finds no listener then is lost.
   */
  onPushInBackground(listener: (object: string) => Promise<void>): void;
  /** Calls now and then while somebody looks, where no push can come. Returns the way to stop. */
  askInPlaceOfPushes(ask: () => void): () => void;
}
