import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import type { RequestAction, RequestCallback } from './actions';
import { USER } from './actionTypes';
import type { Change } from './keepChanges';
import { RequestError } from './RequestError';
import { changeQueueOf, isChange, type Policy, policyOf, targetOf } from './requestPolicies';
import type { RootState } from './rootState';
import { endsSession } from './store';
import type { Route } from './workers';

const QUIET_PERIOD = 300;

interface Run {
  action: RequestAction;
  policy: Policy;
  callbacks: RequestCallback<unknown>[];
  controller: AbortController;
  timer?: ReturnType<typeof setTimeout>;
  /** What a change did to the store at once; a read has none. */
  change?: Change<RootState>;
  /** The changes that the answer of a read may not know of. */
  overtakenBy: Change<RootState>[];
  /** How many changes had succeeded when it was asked for. */
  askedAfter: number;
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
 * at the end of a session are stopped without a word: the screens that asked are gone, and late answers must not refill
 * the store.
 *
 * An answer may be older than what the student did while it was on its way. The runner notes what each change does to the
 * store, and lays it over such an answer. A feature has nothing to do for it: its slices take an answer as it comes, and
 * what was liked, written, deleted or edited meanwhile still stands. No read waits for a change, however long it takes.
 */
export function createRunner(routes: Route[]): Middleware {
  const table = new Map(routes.map((route) => [route.type, route]));
  const reads = new Map<string, Run>();
  const queues = new Map<string, (() => Promise<void>)[]>();
  const running = new Set<Run>();
  let succeeded = 0;

  function stopAll() {
    for (const run of running) {
      clearTimeout(run.timer);
      run.controller.abort();
    }
    running.clear();
    reads.clear();
    queues.clear();
  }

  return ({ dispatch, getState }) => {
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
        // A refused change was none: answers on their way are right without it.
        for (const read of reads.values())
          read.overtakenBy = read.overtakenBy.filter((change) => change !== run.change);
        if (route.failure) void tell(dispatch, route.failure(outcome.error, params));
        for (const cb of run.callbacks) void tell(cb, outcome.error);
        return;
      }
      if (route.type === USER.DELETE_CURRENT_REQUEST) stopAll();
      if (run.change) succeeded++;
      const { overtakenBy } = run;
      if (route.success) void tell(dispatch, { ...route.success(outcome.payload, params), overtakenBy });
      for (const cb of run.callbacks) void tell(cb, null, outcome.payload);
    }

    function finish(run: Run) {
      running.delete(run);
      for (const [key, read] of reads) if (read === run) reads.delete(key);
    }

    async function queue(route: Route, run: Run, target: string) {
      const key = changeQueueOf(route.type, target);
      const earlier = queues.get(key);
      if (earlier) {
        earlier.push(() => perform(route, run));
        return;
      }
      const waiting: (() => Promise<void>)[] = [];
      queues.set(key, waiting);
      await perform(route, run);
      for (let next = waiting.shift(); next; next = waiting.shift()) await next();
      if (queues.get(key) === waiting) queues.delete(key);
    }

    /** An answer asked for before a change would tell a screen that asks after it what was. */
    const canShare = (earlier: Run, { policy, action, askedAfter }: Run) =>
      policy === 'notice' ||
      (earlier.askedAfter === askedAfter && JSON.stringify(earlier.action.params) === JSON.stringify(action.params));

    function read(route: Route, run: Run, target: string) {
      const wait = run.policy === 'search' ? QUIET_PERIOD : 0;
      const key = wait ? route.type : `${route.type} ${target}`;
      const earlier = reads.get(key);
      if (earlier) {
        if (canShare(earlier, run)) {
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
      const before = getState();
      if (endsSession(before, action as UnknownAction)) stopAll();
      const result = next(action);
      const { type } = action as UnknownAction;
      const change = isChange(type) ? { before, after: getState() } : undefined;
      if (change) for (const read of reads.values()) read.overtakenBy.push(change);
      const route = table.get(type);
      if (!route) return result;

      const request = action as RequestAction;
      const policy = policyOf(type);
      const run: Run = {
        action: request,
        policy,
        callbacks: request.cb ? [request.cb] : [],
        controller: new AbortController(),
        change,
        overtakenBy: change ? [] : [...running].flatMap((run) => run.change ?? []),
        askedAfter: succeeded,
      };
      running.add(run);
      const target = route.target ? JSON.stringify(route.target(request.params)) : targetOf(request.params);
      if (change) void queue(route, run, target);
      else read(route, run, target);
      return result;
    };
  };
}
