import { targetOf } from './requestPolicies';

/** What something was before a change, and what the change made of it. */
export interface Change<Value> {
  before: Value;
  after: Value;
}

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const WITHOUT_IDS = targetOf({});

/** Two versions of one record have the same name. An entry of a feed is named by the record that it carries. */
function nameOf(entry: unknown): unknown {
  if (!isRecord(entry)) return entry;
  if (isRecord(entry.object)) return `${entry.feedPostType} ${nameOf(entry.object)}`;
  const ids = targetOf(entry);
  return entry.chatMessageHash ?? entry.id ?? (ids === WITHOUT_IDS ? JSON.stringify(entry) : ids);
}

/**
 * The state after an answer, with the changes that the service did not know of when it answered. Only what the answer
 * turned back to what it was before a change is changed again: anything else in it is news, or holds the change already.
 */
export function keepChanges<State extends object>(shown: State, answered: State, changes: Change<State>[]): State {
  const result = { ...answered };
  for (const slice of Object.keys(answered) as (keyof State)[]) {
    if (answered[slice] === shown[slice]) continue;
    for (const { before, after } of changes) {
      result[slice] = changeAgain(before[slice], after[slice], result[slice]) as State[keyof State];
    }
  }
  return result;
}

function changeAgain(before: unknown, after: unknown, now: unknown): unknown {
  if (before === after || now === after) return now;
  if (Array.isArray(after) && Array.isArray(now)) return changeList(Array.isArray(before) ? before : [], after, now);
  if (isRecord(after) && isRecord(now)) return changeRecord(isRecord(before) ? before : {}, after, now);
  const isTurnedBack = now === before || (!now && !before) || (isRecord(now) && isRecord(before));
  return isTurnedBack ? after : now;
}

function changeRecord(before: Fields, after: Fields, now: Fields) {
  const result = { ...now };
  for (const field of Object.keys({ ...before, ...after })) {
    if (before[field] === after[field]) continue;
    if (field in after) {
      const value = changeAgain(before[field], after[field], now[field]);
      if (value !== now[field]) result[field] = value;
    } else if (isRecord(now[field])) {
      // Taken out of a map by its key. A record that merely tells less than the last one takes no field away.
      delete result[field];
    }
  }
  return result;
}

/** Entries that were added, taken out, changed or put in another order are so again. */
export function changeList<Item>(
  before: Item[],
  after: Item[],
  now: Item[],
  name: (entry: Item) => unknown = nameOf,
): Item[] {
  const [was, is, known] = [before, after, now].map((list) => new Map(list.map((entry) => [name(entry), entry])));
  const result = now
    .filter((entry) => !was.has(name(entry)) || is.has(name(entry)))
    .map((entry) => {
      const former = was.get(name(entry));
      return former === undefined ? entry : (changeAgain(former, is.get(name(entry)), entry) as Item);
    });
  for (const [index, entry] of after.entries()) {
    if (!was.has(name(entry)) && !known.has(name(entry))) result.splice(index, 0, entry);
  }
  const order = [...is.keys()];
  const isArranged = was.size === is.size && order.every((key) => was.has(key));
  if (!isArranged || [...was.keys()].every((key, index) => key === order[index])) return result;
  const place = (entry: Item) => (is.has(name(entry)) ? order.indexOf(name(entry)) : order.length);
  return result.sort((a, b) => place(a) - place(b));
}
