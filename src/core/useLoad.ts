import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { useAppDispatch } from './hooks';
import type { RequestCallback } from './requests/actions';
import type { FailedOutcome } from './requests/RequestError';
import { tellFailure } from './requests/tellFailure';

export type LoadState = 'loading' | 'done' | FailedOutcome;

/** Whatever of it is known here is no longer for the student to see. */
export const isLost = (state: LoadState) => state === 'gone' || state === 'forbidden';

const WORST_FIRST: LoadState[] = ['loading', 'gone', 'forbidden', 'failed'];

interface Load {
  state: LoadState;
  load: () => void;
}

/** Several things that are shown together: how it goes with them, and another try for those that did not come. */
export const together = (...parts: Load[]): Load => ({
  state: WORST_FIRST.find((worst) => parts.some(({ state }) => state === worst)) ?? 'done',
  load: () => {
    for (const { state, load } of parts) if (state !== 'done') load();
  },
});

/**
 * Asks for what a screen shows, once for each `key`, and again when told to. Without a key there is nothing to ask.
 * What came lies in the store; `LoadStatus` stands in for it until then, and again where it is lost to the student. Of
 * something that is shown already, only a refresh that the student has asked for is told when it fails, and only to
 * those who are still there.
 */
export function useLoad(key: string | null, ask: (cb: RequestCallback<unknown>) => UnknownAction, isShown = false) {
  const dispatch = useAppDispatch();
  const [state, setState] = useState<LoadState>(key === null ? 'done' : 'loading');
  const wanted = useRef(key);

  const run = (isWanted: boolean) => {
    setState('loading');
    dispatch(
      ask((error) => {
        if (wanted.current !== key) return;
        if (isWanted && isShown && error && !isLost(error.outcome)) tellFailure(error);
        setState(error ? error.outcome : 'done');
      }),
    );
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the key says what is asked for
  useEffect(() => {
    wanted.current = key;
    if (key === null) setState('done');
    else run(false);
    return () => {
      wanted.current = null;
    };
  }, [key]);

  return { state, load: () => run(true) };
}
