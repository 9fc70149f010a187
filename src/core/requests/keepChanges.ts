import { isCounted } from './counter';
import { listOf } from './listOf';
import { targetOf } from './requestPolicies';

/** What something was before a change, and what the change made of it. */
export interface Change<Value> {
  before: Value;
  after: Value;
}

/** A change that is made of something else than it was made of at first. */
interface Step<Value = unknown> extends Change<Value> {
  /** What is shown, for a change that an answer may not know of: where the two agree, nothing is to be done. */
  shown?: Value;
  /** It takes an earlier change back. */
  isUndo?: boolean;
}

type Fields = Record<string, unknown>;

/**
 * What an answer made of something that is shown, without what it took back. It doesn't know of a change where it says
 * again what was there before, so that one is made anew. All else in it is news, or has the changes in it already.
 */
export const keepChanges = <Value>(shown: Value, answered: Value, changes: Change<Value>[]): Value =>
  changes.reduce((now, change) => make({ ...change, shown }, now) as Value, answered);

/** Something that is shown, as if a change had never been made. What has become another value since then stands. */
export const undoChange = <Value>(shown: Value, { before, after }: Change<Value>): Value =>
  make({ before: after, after: before, isUndo: true }, shown) as Value;

function make(step: Step, now: unknown): unknown {
  const { before, after, shown, isUndo } = step;
  if (before === after || (!isUndo && now === shown)) return now;
  if (Array.isArray(now) && (Array.isArray(before) || Array.isArray(after))) {
    const list = makeInList(
      part(step, (value) => listOf(value as unknown[])),
      now,
    );
    return list.length || Array.isArray(after) ? list : after;
  }
  // Another record in the same place is taken whole.
  if (isRecord(now) && isRecord(after) && idOf(now) === idOf(after) && idOf(now) === idOf(before)) {
    return makeInFields(part(step, fieldsOf), now);
  }
  return isSame(now, before) ? after : now;
}

function makeInFields(step: Step<Fields>, now: Fields): Fields {
  const { before, after, isUndo } = step;
  const result = { ...now };
  const changed = Object.keys({ ...before, ...after }).filter((field) => before[field] !== after[field]);
  const makeField = (field: string) => {
    const value = make(
      part(step, (fields) => fields[field]),
      now[field],
    );
    if (value === undefined && !(field in after)) delete result[field];
    else if (value !== now[field]) result[field] = value;
  };
  for (const field of changed) if (!isCounted(field)) makeField(field);

  // A like and its count change together: where the like is made anew or undone, one is added to or taken off whatever
  // the count is now.
  const signs = changed.filter((field) => !isCounted(field) && typeof (after[field] ?? before[field]) !== 'object');
  for (const field of changed.filter(isCounted)) {
    if (!signs.length && !isUndo) makeField(field);
    else if (!signs.length || signs.some((sign) => result[sign] !== now[sign])) {
      const difference = Number(after[field] ?? 0) - Number(before[field] ?? 0);
      // Others may have taken back theirs.
      result[field] = now[field] === before[field] ? after[field] : Math.max(0, Number(now[field] ?? 0) + difference);
    }
  }
  return result;
}

/** Entries that were added, taken out, edited or arranged; `name` tells them apart. */
export function makeInList<Item>(step: Step<Item[]>, now: Item[], name: (entry: Item) => unknown = nameOf): Item[] {
  const byName = (list: Item[] = []) => new Map(list.map((entry) => [name(entry), entry]));
  const lists = part(step, byName);
  const there = byName(now);
  const belongs = (key: unknown) => make(part(lists, (list) => list.has(key)) as Step, there.has(key));

  const result = now
    .filter((entry) => belongs(name(entry)))
    .map((entry) => {
      const edit = part(lists, (list) => list.get(name(entry)));
      return edit.before && edit.after ? (make(edit, entry) as Item) : entry;
    });
  for (const [index, entry] of step.after.entries()) {
    const key = name(entry);
    if (!there.has(key) && belongs(key)) result.splice(index, 0, lists.shown?.get(key) ?? entry);
  }
  return arrange(result, lists, name);
}

/** Takes over a new order of the same entries, where they still stand as they did before it. */
function arrange<Item>(list: Item[], { before, after }: Step<Map<unknown, Item>>, name: (entry: Item) => unknown) {
  const places = [...after.keys()];
  if (places.length !== before.size || !places.every((key) => before.has(key))) return list;
  const there = new Set(list.map(name));
  const order = (keys: Iterable<unknown>) =>
    JSON.stringify([...keys].filter((key) => before.has(key) && there.has(key)));
  if (order(places) === order(before.keys()) || order(there) !== order(before.keys())) return list;
  const place = (entry: Item) => (after.has(name(entry)) ? places.indexOf(name(entry)) : places.length);
  return list.sort((a, b) => place(a) - place(b));
}

/** The same step for something inside. */
const part = <Whole, Part>({ before, after, shown, isUndo }: Step<Whole>, of: (whole: Whole) => Part): Step<Part> => ({
  before: of(before),
  after: of(after),
  shown: of(shown as Whole),
  isUndo,
});

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const fieldsOf = (value: unknown): Fields => (isRecord(value) ? value : {});

/** What merely holds records has none. */
const idOf = (value: unknown) => (isRecord(value) ? (value.chatMessageHash ?? value.id) : undefined);

/** The service leaves out what is false or empty. */
const isSame = (a: unknown, b: unknown) => a === b || (!a && !b) || (isRecord(a) && isRecord(b) && idOf(a) === idOf(b));

const WITHOUT_IDS = targetOf({});

/**
 * Two versions of one record have the same name. An entry of a feed is named by its kind and the record that it
 * carries; of those without a record there is one of each kind.
 */
export function nameOf(entry: unknown): unknown {
  if (!isRecord(entry)) return entry;
  if (entry.feedPostType) return `${entry.feedPostType} ${idOf(entry.object) ?? ''}`;
  const { id, ...fields } = entry;
  const ids = targetOf(fields);
  // What was added here has no id yet.
  return idOf(entry) || (ids === WITHOUT_IDS ? JSON.stringify(entry) : ids);
}
