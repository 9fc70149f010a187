import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useState } from 'react';
import type { RequestCallback } from '#/core/actions';
import { useAppDispatch } from '#/core/hooks';

type Ask = (cb: RequestCallback<unknown>) => UnknownAction;

/** Asks for what a screen shows, once for each `key`, and again when told to. Without a key there is nothing to ask. */
export function useLoad(key: string | null, ask: Ask) {
  const dispatch = useAppDispatch();
  const [state, setState] = useState<'loading' | 'failed' | 'done'>(key === null ? 'done' : 'loading');

  const load = () => {
    setState('loading');
    dispatch(ask((error) => setState(error ? 'failed' : 'done')));
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the key says what is asked for
  useEffect(() => {
    if (key !== null) load();
  }, [key]);

  return { state, load };
}
