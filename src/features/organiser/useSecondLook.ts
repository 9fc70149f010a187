import { useEffect, useEffectEvent, useState } from 'react';
import type { Ask } from '#/core/askInTurn';
import { useAppDispatch } from '#/core/hooks';
import type { RequestError } from '#/core/RequestError';

interface Options {
  /** Asks anew for what the form's rules go by. */
  refresh?: Ask;
  /** Has the fields say what is wrong with them. */
  check: () => Promise<boolean>;
  tell: (error: RequestError) => void;
}

/**
 * For a form that was not taken, because others may have changed something since it was opened: `[look, looking]`. What
 * is wrong by now is said at its field; `tell` says what no field can.
 */
export function useSecondLook({ refresh, check, tell }: Options) {
  const dispatch = useAppDispatch();
  const [refusal, setRefusal] = useState<{ error: RequestError; isFresh: boolean } | null>(null);
  const explain = useEffectEvent(async ({ error }: { error: RequestError }) => {
    setRefusal(null);
    if (await check()) tell(error);
  });
  // By now the rules go by what has come.
  useEffect(() => {
    if (refusal?.isFresh) void explain(refusal);
  }, [refusal]);

  const look = (error: RequestError) => {
    // Without an answer there is nothing to explain, and the next one may take as long.
    if (!refresh || !error.isRefusal) tell(error);
    if (!refresh) return;
    if (error.isRefusal) setRefusal({ error, isFresh: false });
    dispatch(refresh(() => error.isRefusal && setRefusal({ error, isFresh: true })));
  };
  return [look, refusal !== null] as const;
}
