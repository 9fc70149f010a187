import { AppState } from 'react-native';

/** Calls back each time the app returns to the foreground; returns the way to stop. */
export const onForeground = (listener: () => void): (() => void) =>
  onAppState((inFront) => {
    if (inFront) listener();
  });

/** A push may have started the app with nobody looking. Settles at once where somebody is. */
export const whenInFront = (): Promise<void> =>
  new Promise((resolve) => {
    if (AppState.currentState !== 'background') return resolve();
    const stop = onForeground(() => {
      stop();
      resolve();
    });
  });

/** A phone call or the system's own sheets over the app don't count as leaving it. */
export function onAppState(listener: (inFront: boolean) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active' || state === 'background') listener(state === 'active');
  });
  return () => subscription.remove();
}
