import { useRef, useState } from 'react';
import type { RequestCreator } from '#/core/actions';
import { dispatch, getState } from '#/core/store';
import { tellFailure } from '#/core/tellFailure';
import { useSend } from '#/core/useSend';
import { UserActions } from './actions';
import type { CurrentStudent } from './types';

/**
 * `useSend` for changes of the own profile that must not be made twice: `[change, busy]`. A change that failed may have
 * been made, and only its answer lost. The own record tells, at once or before the next try.
 */
export function useOwnChange<Params, Answer>(
  creator: RequestCreator<Params, Answer>,
  isMade: (params: Params, now: CurrentStudent, before: CurrentStudent) => boolean,
) {
  const [send, sending] = useSend(creator);
  const [looking, setLooking] = useState(false);
  /** The own record as it was before a try of which nobody knows the end. */
  const before = useRef<CurrentStudent>(null);

  const change = (params: Params, onDone: () => void) => {
    const settle = () => {
      before.current = null;
      onDone();
    };
    const look = (former: CurrentStudent, otherwise: () => void) => {
      setLooking(true);
      dispatch(
        UserActions.onGetCurrentUserRequest({}, (error) => {
          setLooking(false);
          if (error) tellFailure(error);
          else if (isMade(params, getState().user.current, former)) settle();
          else {
            before.current = null;
            otherwise();
          }
        }),
      );
    };
    const post = () => {
      const former = getState().user.current;
      before.current = former;
      send(params, { onDone: settle, onFailed: (error) => look(former, () => tellFailure(error)) });
    };
    if (sending || looking) return;
    if (before.current) look(before.current, post);
    else post();
  };

  return [change, sending || looking] as const;
}
