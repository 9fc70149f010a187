import { useRef, useState } from 'react';

const NOTHING = { result: null, loading: false, failed: false };

/**
 * A search field: `find` asks for what was typed. Only the answer to the newest text counts, and no text has no result:
 * where the store keeps it, `forget` empties it there.
 */
export function useSearch<Result>(find: (text: string) => Promise<Result | undefined>, forget?: () => void) {
  const [text, showText] = useState('');
  const [state, setState] = useState<{ result: Result | null; loading: boolean; failed: boolean }>(NOTHING);
  const newest = useRef('');

  const setText = async (value: string) => {
    showText(value);
    const wanted = value.trim();
    if (wanted === newest.current && !state.failed) return;
    newest.current = wanted;
    if (!wanted) {
      setState(NOTHING);
      forget?.();
      return;
    }
    setState((before) => ({ ...before, loading: true, failed: false }));
    const outcome = await find(wanted).then(
      (result) => ({ ...NOTHING, result: result ?? null }),
      () => ({ ...NOTHING, failed: true }),
    );
    if (newest.current === wanted) setState(outcome);
  };

  return { text, setText, ...state };
}
