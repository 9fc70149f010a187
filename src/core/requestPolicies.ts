import {
  AUTHENTICATION,
  CHAT,
  COMPANY,
  FOLLOW,
  LIKE,
  NOTIFICATION,
  SEARCH,
  TICKET,
  USER,
  ZELNOW,
  ZELPRODUCT,
} from './actionTypes';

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

const EXCEPTIONS: Record<string, Policy> = {
  [AUTHENTICATION.LOGIN_REQUEST]: 'read',
  [AUTHENTICATION.SIGNUP_REQUEST]: 'read',
  // News that the service sends by itself.
  [NOTIFICATION.GET_PUSH_REQUEST]: 'change',
  [LIKE.CREATE_REQUEST]: 'wish',
  [LIKE.DELETE_REQUEST]: 'wish',
  [FOLLOW.CREATE_REQUEST]: 'wish',
  [FOLLOW.DELETE_REQUEST]: 'wish',
  [COMPANY.FOLLOW_REQUEST]: 'wish',
  [ZELNOW.SET_IMPORTANT_REQUEST]: 'wish',
  [USER.ADD_BUDDY_REQUEST]: 'wish',
  [USER.APPROVE_BUDDY_REQUEST]: 'wish',
  [USER.UN_BUDDY_REQUEST]: 'wish',
  [CHAT.DISPATCH_USER_TYPING_REQUEST]: 'notice',
  [SEARCH.SEARCH_REQUEST]: 'search',
  [CHAT.SEARCH_CHATGROUP_PARTICIPANTS_REQUEST]: 'search',
  [CHAT.SEARCH_CHATGROUP_REQUEST]: 'search',
  [ZELPRODUCT.SEARCH_BASE_REQUEST]: 'search',
  [ZELPRODUCT.SEARCH_RECEIVERS_REQUEST]: 'search',
  [TICKET.SEARCH_REQUEST]: 'search',
  [TICKET.SEARCH_RECEIVERS_REQUEST]: 'search',
};

const READS = /_(GET|POLL|PROCESS_ORDER_POLL|SEARCH_ITEM)(_|$)/;

export function policyOf(type: string): Policy {
  return EXCEPTIONS[type] ?? (READS.test(type) ? 'read' : 'change');
}

/** Whether an action changes something, on the service or here only. What is read, or refused, changes nothing. */
export const isChange = (type: string) =>
  !type.endsWith('_FAILURE') && ['change', 'wish'].includes(policyOf(type.replace(/_SUCCESS$/, '_REQUEST')));

/**
 * What a request is about, guessed from the ids among its parameters: requests about other records never disturb one
 * another. Where the ids lie deeper, or say something else, the worker states its `target`.
 */
export function targetOf(params: unknown): string {
  const ids = Object.entries(params ?? {}).filter(([name]) => /^id$|Ids?$|^entityType$|^hash$/.test(name));
  return JSON.stringify(ids.sort(([a], [b]) => a.localeCompare(b)));
}

/** A like and its undoing, or a buddy request and its withdrawal, must reach the service in the order they were made. */
export const changeQueueOf = (type: string, target: string) =>
  `${/^ZELTORA__[A-Z]+/.exec(type)?.[0] ?? type} ${target}`;
