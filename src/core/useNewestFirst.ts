import { useEffect, useEffectEvent, useState } from 'react';
import type { Ask } from './requests/askInTurn';
import type { RequestError } from './requests/RequestError';
import { dispatch } from './store';

interface Options {
  /** Asks anew for what others may have changed meanwhile. There may be nothing to ask for something new. */
  refresh?: Ask;
  /** Called once the page knows what has come. */
  send: () => unknown;
  /** It did not come, so nothing is sent. Whoever has left knows that already. */
  onFailed: (error: RequestError) => void;
}

/** For what is sent whole and changed by others as well: `[submit, isAsking]`. */
export function useNewestFirst({ refresh, send, onFailed }: Options) {
  const [step, setStep] = useState<'open' | 'asking' | 'sending' | RequestError>('open');

  const goOn = useEffectEvent(async (answer: 'sending' | RequestError) => {
    if (answer === 'sending') await send();
    else onFailed(answer);
    setStep('open');
  });
  useEffect(() => {
    if (step !== 'open' && step !== 'asking') void goOn(step);
  }, [step]);

  const submit =
    refresh &&
    (() => {
      setStep('asking');
      dispatch(refresh((error) => setStep(error ?? 'sending')));
    });
  return [submit, step !== 'open'] as const;
}
