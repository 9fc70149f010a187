import { NOTIFICATION } from './actionTypes';

/**
 * What happens when requests overlap.
 * - change: runs to its end, after earlier changes to the same target.
 * - wish: a change that says how things shall be, whatever they are. While one is under way only the last of those that
 *   follow waits, and it is not sent when it asks for what has just been done.
 * - read: the newest of a target wins; one that gives way is settled with the winner's outcome, and an equal one
 *   shares its answer.
 * - search: as a read, once 300 ms pass without a newer one.
 * - notice: pointless to repeat while one is under way.
 */
export type Policy = 'change' | 'wish' | 'read' | 'search' | 'notice';

const READS = /_(GET|POLL|PROCESS_ORDER_POLL|SEARCH_ITEM)(_|$)/;

/** Where a worker names none, the request's name says whether it reads or changes. Pushes bring news by themselves. */
export const policyByName = (type: string): Policy =>
  READS.test(type) && type !== NOTIFICATION.GET_PUSH_REQUEST ? 'read' : 'change';

/**
 * What a request is about, guessed from the ids among its parameters: requests about other records never disturb one
 * another. Where the ids lie deeper, or say something else, the worker states its `target`.
 */
export function targetOf(params: unknown): string {
  const ids = Object.entries(params ?? {}).filter(([name]) => /^id$|Ids?$|^entityType$|^hash$/.test(name));
  return JSON.stringify(ids.sort(([a], [b]) => a.localeCompare(b)));
}

/** A like and its undoing, or a buddy request and its withdrawal, must reach the service in their order. */
export const changeQueueOf = (type: string, target: string) =>
  `${/^ZELTORA__[A-Z]+/.exec(type)?.[0] ?? type} ${target}`;
