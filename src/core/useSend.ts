import { useRef, useState } from 'react';
import { useAppDispatch } from './hooks';
import { letGo } from './navigation/useLeave';
import { makeRequest, type RequestCreator } from './requests/actions';
import type { RequestError } from './requests/RequestError';
import { tellFailure } from './requests/tellFailure';
import { useIsGone } from './useIsGone';

interface Outcome<Answer> {
  /** Not called once the student has left: there is nothing to close or to go on from any more. */
  onDone?: (answer: Answer | undefined) => void;
  /** In place of the general alert. It is called wherever the student is by then. */
  onFailed?: (error: RequestError) => void;
}

/**
 * For a button that sends something: `[send, busy]`. A second press while the first is on its way sends nothing, and a
 * failure is always told.
 */
export function useSend<Params, Answer>(creator: RequestCreator<Params, Answer>) {
  const dispatch = useAppDispatch();
  const [busy, setBusy] = useState(false);
  const isBusy = useRef(false);
  const isGone = useIsGone();

  const send = (params: Params, { onDone, onFailed = tellFailure }: Outcome<Answer> = {}) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setBusy(true);
    dispatch(
      makeRequest(creator, params, (error, answer) => {
        isBusy.current = false;
        setBusy(false);
        if (error) onFailed(error);
        else if (!isGone()) letGo(() => onDone?.(answer));
      }),
    );
  };

  return [send, busy] as const;
}
