import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import { whenUncovered } from '#/platform/window/modalKeeper';
import { isEqual } from '../isEqual';
import type { RootState } from '../rootState';
import { type Adjust, endsSession } from '../store';
import type { RequestAction, RequestCallback } from './actions';
import { USER } from './actionTypes';
import { type Change, keepChanges, undoChange } from './keepChanges';
import { heard, RequestError } from './RequestError';
import { changeQueueOf, type Policy, policyByName, targetOf } from './requestPolicies';
import type { Route } from './workers';

const QUIET_PERIOD = 300;

interface Run {
  route: Route;
  action: RequestAction;
  policy: Policy;
  callbacks: RequestCallback<unknown>[];
  controller: AbortController;
  timer?: ReturnType<typeof setTimeout>;
  /** What it did to the store at once, and what those did that gave way to it; a read has none. */
  changes: Change<RootState>[];
  /** The changes that its answer may not know of. */
  overtakenBy: Change<RootState>[];
  /** How many changes had succeeded when it was asked for. */
  askedAfter: number;
}

type Outcome = { error: RequestError } | { payload: unknown };

/**
 * A slice or a screen that throws ends as an unhandled rejection of its own: the others still hear of the outcome, and
 * the changes that wait for this one are sent.
 */
async function tell<Args extends unknown[]>(listener: (...args: Args) => unknown, ...args: Args) {
  listener(...args);
}

const asksTheSame = (a: RequestAction, b: RequestAction) => a.type === b.type && isEqual(a.params, b.params);

/**
 * Hands each request to its worker, after every slice has seen it, and puts what comes of it. Requests still running at
 * the end of a session are stopped without a word: the screens that asked are gone, and late answers must not refill
 * the store.
 *
 * What the student does shows before the service has heard of it. The runner notes what each change does to the store,
 * so that a feature only states the change:
 * - An answer may be older than what was done while it was on its way. All of that is laid over it, and nothing waits
 *   for anything.
 * - A change that fails is undone. What was done after it stands.
 */
export function createRunner(routes: Route[]): Middleware {
  const table = new Map(routes.map((route) => [route.type, route]));
  const policyOf = (type: string) => table.get(type)?.policy ?? policyByName(type);
  /** Whether an action changes something, on the service or here only. What is read, or refused, changes nothing. */
  const isChange = (type: string) =>
    !type.endsWith('_FAILURE') && ['change', 'wish'].includes(policyOf(type.replace(/_SUCCESS$/, '_REQUEST')));
  const reads = new Map<string, Run>();
  /** Changes that wait for one to the same target. */
  const queues = new Map<string, Run[]>();
  const running = new Set<Run>();
  /** All changes since nothing was running, in their order. */
  let history: Change<RootState>[] = [];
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

  function note(change: Change<RootState>) {
    if (!running.size) history = [];
    history.push(change);
    for (const run of running) run.overtakenBy.push(change);
  }

  /** Later changes are noted anew, as if they had been made of what was there before this one. */
  function undo(change: Change<RootState>) {
    const place = history.indexOf(change);
    history.splice(place, 1);
    for (const later of history.slice(place)) {
      later.before = undoChange(later.before, change);
      later.after = undoChange(later.after, change);
    }
    for (const run of running) run.overtakenBy = run.overtakenBy.filter((other) => other !== change);
    return (state: RootState) => undoChange(state, change);
  }

  function finish(run: Run) {
    running.delete(run);
    for (const [key, read] of reads) if (read === run) reads.delete(key);
  }

  function giveWay(earlier: Run, later: Run) {
    clearTimeout(earlier.timer);
    finish(earlier);
    earlier.controller.abort();
    later.callbacks.unshift(...earlier.callbacks);
    later.changes.unshift(...earlier.changes);
  }

  /** Nothing comes of a request that was stopped, or gave way. */
  async function send(run: Run): Promise<Outcome | undefined> {
    if (!running.has(run)) return;
    const { route, action, controller } = run;
    run.overtakenBy = [...running].flatMap((other) => (other === run ? [] : other.changes));
    let outcome: Outcome;
    try {
      const response = heard(await route.send(action.params, { signal: controller.signal }), run.changes.length > 0);
      outcome = { payload: route.payload ? route.payload(response.data, action.params, response) : response.data };
    } catch (error) {
      outcome = { error: error instanceof RequestError ? error : new RequestError(String(error)) };
      // What is lost to the student goes from its page, with the sheet that stood there.
      if (outcome.error.outcome !== 'failed') await new Promise<void>(whenUncovered);
    }
    return running.has(run) ? outcome : undefined;
  }

  return ({ dispatch, getState }) => {
    function settle(run: Run, outcome: Outcome) {
      const { route, action, callbacks, changes, overtakenBy } = run;
      const put = (answer: UnknownAction, adjust: Adjust) => void tell(dispatch, { ...answer, adjust });
      finish(run);
      if ('error' in outcome) {
        const steps = route.staysWhenFailed ? [] : [...changes].reverse().map(undo);
        const undone: Adjust = (_, next) => steps.reduce((state, step) => step(state), next);
        if (route.failure) put(route.failure(outcome.error, action.params), undone);
        for (const cb of callbacks) void tell(cb, outcome.error);
        return;
      }
      if (route.type === USER.DELETE_CURRENT_REQUEST) stopAll();
      if (changes.length) succeeded++;
      if (route.success) {
        put(route.success(outcome.payload, action.params), (shown, next) => keepChanges(shown, next, overtakenBy));
      }
      for (const cb of callbacks) void tell(cb, null, outcome.payload);
    }

    async function perform(run: Run) {
      const outcome = await send(run);
      if (outcome) settle(run, outcome);
    }

    /** What comes of a wish while a newer one waits: that one may have nothing left to ask for. */
    function settleWish(run: Run, outcome: Outcome, later: Run) {
      if ('error' in outcome) giveWay(run, later);
      else settle(run, outcome);
      // What builds on a refused wish would be refused as well, or do something unmeant.
      const isSettled = 'error' in outcome ? outcome.error.isFinal : asksTheSame(run.action, later.action);
      if (isSettled) settle(later, outcome);
    }

    async function change(run: Run, target: string) {
      const key = changeQueueOf(run.route.type, target);
      const line = queues.get(key);
      if (line) {
        const last = line.findLast((other) => running.has(other));
        if (last?.policy === 'wish' && run.policy === 'wish') giveWay(last, run);
        line.push(run);
        return;
      }
      const waiting: Run[] = [];
      queues.set(key, waiting);
      const newerWish = () => {
        const later = waiting.find((other) => running.has(other));
        return later?.policy === 'wish' ? later : undefined;
      };
      for (let next: Run | undefined = run; next; next = waiting.shift()) {
        const isWish = next.policy === 'wish';
        let outcome = await send(next);
        // Nobody knows whether it was heard. Said twice it is the same, but what is wished by now comes first.
        if (isWish && outcome && 'error' in outcome && !outcome.error.isFinal && !newerWish())
          outcome = await send(next);
        const later = isWish ? newerWish() : undefined;
        if (outcome && later) settleWish(next, outcome, later);
        else if (outcome) settle(next, outcome);
      }
      if (queues.get(key) === waiting) queues.delete(key);
    }

    /** An answer asked for before a change would tell a screen that asks after it what was. */
    const canShare = (earlier: Run, { policy, action, askedAfter }: Run) =>
      policy === 'notice' || (earlier.askedAfter === askedAfter && asksTheSame(earlier.action, action));

    function read(run: Run, target: string) {
      const wait = run.policy === 'search' ? QUIET_PERIOD : 0;
      const key = wait ? run.route.type : `${run.route.type} ${target}`;
      const earlier = reads.get(key);
      if (earlier && canShare(earlier, run)) {
        earlier.callbacks.push(...run.callbacks);
        running.delete(run);
        return;
      }
      if (earlier) giveWay(earlier, run);
      reads.set(key, run);
      if (wait) run.timer = setTimeout(() => void perform(run), wait);
      else void perform(run);
    }

    return (next) => (action) => {
      const before = getState();
      if (endsSession(before, action as UnknownAction)) stopAll();
      const result = next(action);
      const { type } = action as UnknownAction;
      const changes = isChange(type) ? [{ before, after: getState() }] : [];
      for (const made of changes) note(made);
      const route = table.get(type);
      if (!route) return result;

      const request = action as RequestAction;
      const run: Run = {
        route,
        action: request,
        policy: policyOf(type),
        callbacks: request.cb ? [request.cb] : [],
        controller: new AbortController(),
        changes,
        overtakenBy: [],
        askedAfter: succeeded,
      };
      running.add(run);
      const target = route.target ? JSON.stringify(route.target(request.params)) : targetOf(request.params);
      if (changes.length) void change(run, target);
      else read(run, target);
      return result;
    };
  };
}
