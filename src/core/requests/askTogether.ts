import type { UnknownAction } from '@reduxjs/toolkit';
import { dispatch } from '../store';
import type { RequestCallback } from './actions';

export type Ask<Answer = unknown> = (cb: RequestCallback<Answer>) => UnknownAction;

/** Several requests side by side, as one. */
export const askTogether =
  (ask: Ask, ...others: Ask[]): Ask =>
  (cb) => {
    let left = 1 + others.length;
    const count: RequestCallback<unknown> = (error) => {
      // The first failure speaks for all.
      if (error ? left > 0 : left === 1) cb(error);
      left = error ? 0 : left - 1;
    };
    for (const other of others) dispatch(other(count));
    return ask(count);
  };
