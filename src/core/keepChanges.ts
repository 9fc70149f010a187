import { listOf } from './listOf';
import { targetOf } from './requestPolicies';

/** What something was before a change, and what the change made of it. */
export interface Change<Value> {
  before: Value;
  after: Value;
}

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const fieldsOf = (value: unknown): Fields => (isRecord(value) ? value : {});

const WITHOUT_IDS = targetOf({});

/** Two versions of one record have the same name. An entry of a feed is named by the record that it carries. */
function nameOf(entry: unknown): unknown {
  if (!isRecord(entry)) return entry;
  if (isRecord(entry.object)) return `${entry.feedPostType} ${nameOf(entry.object)}`;
  const ids = targetOf(entry);
  return entry.chatMessageHash ?? entry.id ?? (ids === WITHOUT_IDS ? JSON.stringify(entry) : ids);
}

/**
 * What an answer made of something that is shown, without what it undid: where it says again what was there before one
 * of the changes, what is shown stays. All else in it is news, or has the changes in it already.
 */
export const keepChanges = <Value>(shown: Value, answered: Value, changes: Change<Value>[]): Value =>
  changes.reduce((now, change) => keep(change, shown, now) as Value, answered);

function keep({ before, after }: Change<unknown>, shown: unknown, now: unknown): unknown {
  if (before === after || now === shown) return now;
  if (Array.isArray(shown) && Array.isArray(now)) {
    return keepList({ before: listOf(before as object), after: listOf(after as object) }, shown, now);
  }
  if (isRecord(shown) && isRecord(now)) {
    return keepFields({ before: fieldsOf(before), after: fieldsOf(after) }, shown, now);
  }
  return now === before || (!now && !before) || (isRecord(now) && isRecord(before)) ? shown : now;
}

function keepFields({ before, after }: Change<Fields>, shown: Fields, now: Fields) {
  const result = { ...now };
  for (const field of Object.keys({ ...before, ...after })) {
    if (field in shown) {
      const value = keep({ before: before[field], after: after[field] }, shown[field], now[field]);
      if (value !== now[field]) result[field] = value;
    } else if (!(field in after) && isRecord(now[field])) {
      // Taken out of a map by its key. A record that merely tells less than the last one takes no field away.
      delete result[field];
    }
  }
  return result;
}

/** The same for a list: entries that a change added, took out, edited or arranged. `name` tells them apart. */
export function keepList<Item>(
  change: Change<Item[]>,
  shown: Item[],
  now: Item[],
  name: (entry: Item) => unknown = nameOf,
): Item[] {
  const byName = (list: Item[]) => new Map(list.map((entry) => [name(entry), entry]));
  const [before, after, here, there] = [change.before, change.after, shown, now].map(byName);
  const result = now
    .filter((entry) => here.has(name(entry)) || !before.has(name(entry)) || after.has(name(entry)))
    .map((entry) => {
      const key = name(entry);
      const edit = { before: before.get(key), after: after.get(key) };
      return here.has(key) && before.has(key) ? (keep(edit, here.get(key), entry) as Item) : entry;
    });
  for (const [index, entry] of shown.entries()) {
    const key = name(entry);
    if (after.has(key) && !before.has(key) && !there.has(key)) result.splice(index, 0, entry);
  }
  const order = [...after.keys()];
  const isArranged = before.size === after.size && order.every((key) => before.has(key));
  if (!isArranged || [...before.keys()].every((key, index) => key === order[index])) return result;
  const places = [...here.keys()];
  const place = (entry: Item) => (here.has(name(entry)) ? places.indexOf(name(entry)) : places.length);
  return result.sort((a, b) => place(a) - place(b));
}
