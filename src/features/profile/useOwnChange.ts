import { useRef, useState } from 'react';
import type { RequestCreator } from '#/core/actions';
import { dispatch, getState } from '#/core/store';
import { tellFailure } from '#/core/tellFailure';
import { useSend } from '#/core/useSend';
import { UserActions } from './actions';
import type { CurrentStudent } from './types';

/** A change that failed may have been made, and only its answer lost: the own record tells. Null when it can't be had. */
const findOut = (isMade: (student: CurrentStudent) => boolean, cb: (made: boolean | null) => void) =>
  dispatch(UserActions.onGetCurrentUserRequest({}, (error) => cb(error ? null : isMade(getState().user.current))));

/** For a change that is shown at once: its failure is told unless it was made all the same. */
export const tellUnlessMade = (isMade: (student: CurrentStudent) => boolean) => (error: unknown) => {
  if (error) findOut(isMade, (made) => made || tellFailure(error));
};

/**
 * `useSend` for changes of the own profile that must not be made twice: `[change, busy]`. After a try of which nobody
 * knows the end, the next one is sent only when the own record shows that it has to be.
 */
export function useOwnChange<Params, Answer>(
  creator: RequestCreator<Params, Answer>,
  isMade: (params: Params, now: CurrentStudent, before: CurrentStudent) => boolean,
) {
  const [send, sending] = useSend(creator);
  const [looking, setLooking] = useState(false);
  /** The own record as it was before the open try. */
  const before = useRef<CurrentStudent>(null);

  const change = (params: Params, onDone: () => void) => {
    const settle = () => {
      before.current = null;
      onDone();
    };
    const look = (former: CurrentStudent, otherwise: () => void) => {
      setLooking(true);
      findOut(
        (now) => isMade(params, now, former),
        (made) => {
          setLooking(false);
          if (made) settle();
          else if (made === null) tellFailure(true);
          else {
            before.current = null;
            otherwise();
          }
        },
      );
    };
    const post = () => {
      const former = getState().user.current;
      before.current = former;
      send(params, { onDone: settle, onFailed: (error) => look(former, () => tellFailure(error)) });
    };
    if (looking) return;
    if (before.current && !sending) look(before.current, post);
    else post();
  };

  return [change, sending || looking] as const;
}
