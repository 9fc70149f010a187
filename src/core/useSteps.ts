import { useRef, useState } from 'react';

/**
 * For a button behind which several things are asked and sent, one after the other: `[take, busy]`. A second press while
 * the first is under way does nothing.
 */
export function useSteps<Params extends unknown[]>(steps: (...params: Params) => Promise<unknown>) {
  const [busy, setBusy] = useState(false);
  const isBusy = useRef(false);
  const take = async (...params: Params) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setBusy(true);
    await steps(...params).finally(() => {
      isBusy.current = false;
      setBusy(false);
    });
  };
  return [take, busy] as const;
}
