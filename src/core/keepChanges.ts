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
  /** For a change that is undone: those made after it, whose outcome stands. */
  since?: Change<Value>[];
}

type Fields = Record<string, unknown>;

/**
 * What an answer made of something that is shown, without what it took back. It doesn't know of a change where it says
 * again what was there before, so that one is made anew. All else in it is news, or has the changes in it already.
 */
export const keepChanges = <Value>(shown: Value, answered: Value, changes: Change<Value>[]): Value =>
  changes.reduce((now, change) => make({ ...change, shown }, now) as Value, answered);

/** Something that is shown, as if a change had never been made. */
export const undoChange = <Value>(shown: Value, { before, after }: Change<Value>, since: Change<Value>[]): Value =>
  make({ before: after, after: before, since }, shown) as Value;

function make(step: Step, now: unknown): unknown {
  const { before, after, shown, since } = step;
  if (before === after || (!since && now === shown)) return now;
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
  return isSame(now, before) && !since?.length ? after : now;
}

function makeInFields(step: Step<Fields>, now: Fields): Fields {
  const { before, after, since } = step;
  const result = { ...now };
  const changed = Object.keys({ ...before, ...after }).filter((field) => before[field] !== after[field]);
  const makeField = (field: string) => {
    const value = make(partOf(step, field), now[field]);
    if (value === undefined && !(field in after)) delete result[field];
    else if (value !== now[field]) result[field] = value;
  };
  for (const field of changed) if (!isCount(field)) makeField(field);

  // A like and its count change together: where the like is made anew or undone, one is added to or taken off whatever
  // the count is now.
  const signs = changed.filter((field) => !isCount(field) && typeof (after[field] ?? before[field]) !== 'object');
  for (const field of changed.filter(isCount)) {
    if (!signs.length && !since) makeField(field);
    else if (!signs.length || signs.some((sign) => result[sign] !== now[sign])) {
      const difference = Number(after[field] ?? 0) - Number(before[field] ?? 0);
      result[field] = now[field] === before[field] ? after[field] : Number(now[field] ?? 0) + difference;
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

  const order = part(lists, (list) => JSON.stringify([...list.keys()]));
  const places = [...lists.after.keys()];
  const isArranged = places.length === lists.before.size && places.every((key) => lists.before.has(key));
  if (!isArranged || order.before === order.after || order.since?.length) return result;
  const place = (entry: Item) => (lists.after.has(name(entry)) ? places.indexOf(name(entry)) : places.length);
  return result.sort((a, b) => place(a) - place(b));
}

/** The same step for something inside. */
const part = <Whole, Part>({ before, after, shown, since }: Step<Whole>, of: (whole: Whole) => Part): Step<Part> => ({
  before: of(before),
  after: of(after),
  shown: of(shown as Whole),
  since: since
    ?.map((change) => ({ before: of(change.before), after: of(change.after) }))
    .filter((change) => change.before !== change.after),
});
const partOf = (step: Step<Fields>, field: string) => part(step, (fields) => fields[field]);

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const fieldsOf = (value: unknown): Fields => (isRecord(value) ? value : {});
const isCount = (field: string) => field.startsWith('numberOf');

/** What merely holds records has none. */
const idOf = (value: unknown) => (isRecord(value) ? (value.chatMessageHash ?? value.id) : undefined);

/** The service leaves out what is false or empty. */
const isSame = (a: unknown, b: unknown) => a === b || (!a && !b) || (isRecord(a) && isRecord(b) && idOf(a) === idOf(b));

const WITHOUT_IDS = targetOf({});

/**
 * Two versions of one record have the same name. An entry of a feed is named by its kind and the record that it carries;
 * of those without a record there is one of each kind.
 */
function nameOf(entry: unknown): unknown {
  if (!isRecord(entry)) return entry;
  if (entry.feedPostType) return `${entry.feedPostType} ${idOf(entry.object) ?? ''}`;
  const { id, ...fields } = entry;
  const ids = targetOf(fields);
  // What was added here has no id yet.
  return idOf(entry) || (ids === WITHOUT_IDS ? JSON.stringify(entry) : ids);
}
