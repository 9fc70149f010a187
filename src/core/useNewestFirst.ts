import { useEffect, useEffectEvent, useState } from 'react';
import type { Ask } from './requests/askTogether';
import type { RequestError } from './requests/RequestError';
import { dispatch } from './store';
import { useIsGone } from './useIsGone';
import { isLost } from './useLoad';

interface Options {
  /** Asks anew for what others may have changed meanwhile. There may be nothing to ask for something new. */
  refresh?: Ask;
  /** Called once the page knows what has come. */
  send: () => unknown;
  /** It did not come, so nothing is sent. */
  onFailed: (error: RequestError) => void;
}

/** For what is sent whole and changed by others as well: `[submit, isAsking]`. Who leaves before the newest has come has sent nothing. */
export function useNewestFirst({ refresh, send, onFailed }: Options) {
  const [step, setStep] = useState<'open' | 'asking' | 'sending'>('open');
  const isGone = useIsGone();

  const sendNow = useEffectEvent(async () => {
    await send();
    setStep('open');
  });
  useEffect(() => {
    if (step === 'sending') void sendNow();
  }, [step]);

  const submit =
    refresh &&
    (() => {
      setStep('asking');
      dispatch(
        refresh((error) => {
          setStep(error ? 'open' : 'sending');
          // Who has left by then has given it up, unless the page itself has gone with what is lost.
          if (error && (isLost(error.outcome) || !isGone())) onFailed(error);
        }),
      );
    });
  return [submit, step !== 'open'] as const;
}
