import type { UnknownAction } from '@reduxjs/toolkit';
import { dispatch } from '../store';
import type { RequestCallback } from './actions';

export type Ask<Answer = unknown> = (cb: RequestCallback<Answer>) => UnknownAction;

/** Two requests as one. The second may need the first one's answer, or find that there is nothing more to ask. */
export const askInTurn =
  <First>(first: Ask<First>, second: (answer: First | undefined) => Ask | undefined): Ask =>
  (cb) =>
    first((error, answer) => {
      const next = error ? undefined : second(answer);
      if (next) dispatch(next(cb));
      else cb(error, answer);
    });
