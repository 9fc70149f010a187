import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import type { RequestAction, RequestCallback } from './actions';
import { AUTHENTICATION, USER } from './actionTypes';
import { RequestError } from './RequestError';
import { changeQueueOf, policyOf, targetOf } from './requestPolicies';
import type { Route } from './workers';

const QUIET_PERIOD = 300;

interface Run {
  action: RequestAction;
  callbacks: RequestCallback<unknown>[];
  controller: AbortController;
  timer?: ReturnType<typeof setTimeout>;
}

/**
 * A slice or a screen that throws ends as an unhandled rejection of its own: the others still hear of the outcome, and
 * the changes that wait for this one are sent.
 */
async function tell<Args extends unknown[]>(listener: (...args: Args) => unknown, ...args: Args) {
  listener(...args);
}

/**
 * Hands each request to its worker, after every slice has seen it, and puts what comes of it. Requests still running
 * at a sign-out are stopped without a word: the screens that asked are gone, and late answers must not refill the store.
 */
export function createRunner(routes: Route[]): Middleware {
  const table = new Map(routes.map((route) => [route.type, route]));
  const reads = new Map<string, Run>();
  const queues = new Map<string, (() => Promise<void>)[]>();
  const running = new Set<Run>();

  function stopAll() {
    for (const run of running) {
      clearTimeout(run.timer);
      run.controller.abort();
    }
    running.clear();
    reads.clear();
    queues.clear();
  }

  return ({ dispatch }) => {
    async function perform(route: Route, run: Run) {
      const { params } = run.action;
      if (!running.has(run)) return;
      let outcome: { error: RequestError } | { payload: unknown };
      try {
        const response = await route.send(params, { signal: run.controller.signal });
        outcome = { payload: route.payload ? route.payload(response.data, params, response) : response.data };
      } catch (error) {
        outcome = { error: error instanceof RequestError ? error : new RequestError(String(error)) };
      }
      if (!running.has(run)) return;
      finish(run);
      if ('error' in outcome) {
        if (route.failure) void tell(dispatch, route.failure(outcome.error, params));
        for (const cb of run.callbacks) void tell(cb, outcome.error);
        return;
      }
      if (route.type === USER.DELETE_CURRENT_REQUEST) stopAll();
      if (route.success) void tell(dispatch, route.success(outcome.payload, params));
      for (const cb of run.callbacks) void tell(cb, null, outcome.payload);
    }

    function finish(run: Run) {
      running.delete(run);
      for (const [key, read] of reads) if (read === run) reads.delete(key);
    }

    async function change(route: Route, run: Run) {
      const key = changeQueueOf(route.type, run.action.params);
      const queue = queues.get(key);
      if (queue) {
        queue.push(() => perform(route, run));
        return;
      }
      const waiting: (() => Promise<void>)[] = [];
      queues.set(key, waiting);
      await perform(route, run);
      for (let next = waiting.shift(); next; next = waiting.shift()) await next();
      if (queues.get(key) === waiting) queues.delete(key);
    }

    function read(route: Route, run: Run, wait: number, shareAny: boolean) {
      const { params } = run.action;
      const key = wait ? route.type : `${route.type} ${targetOf(params)}`;
      const earlier = reads.get(key);
      if (earlier) {
        if (shareAny || JSON.stringify(earlier.action.params) === JSON.stringify(params)) {
          earlier.callbacks.push(...run.callbacks);
          running.delete(run);
          return;
        }
        clearTimeout(earlier.timer);
        finish(earlier);
        earlier.controller.abort();
        run.callbacks.unshift(...earlier.callbacks);
      }
      reads.set(key, run);
      if (wait) run.timer = setTimeout(() => void perform(route, run), wait);
      else void perform(route, run);
    }

    return (next) => (action) => {
      const result = next(action);
      const { type } = action as UnknownAction;
      if (type === AUTHENTICATION.RESET_REQUEST) stopAll();
      const route = table.get(type);
      if (!route) return result;

      const request = action as RequestAction;
      const run: Run = {
        action: request,
        callbacks: request.cb ? [request.cb] : [],
        controller: new AbortController(),
      };
      running.add(run);
      const policy = policyOf(type);
      if (policy === 'change') void change(route, run);
      else read(route, run, policy === 'search' ? QUIET_PERIOD : 0, policy === 'notice');
      return result;
    };
  };
}
