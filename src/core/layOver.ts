import { isEqual } from './isEqual';
import { type Change, makeInList, nameOf } from './requests/keepChanges';

/** What a form knows of its fields. */
export interface FieldRules {
  /** By a field's name the one that decides whether it counts at all: whoever touches that one means both. */
  switches?: Record<string, string>;
  /** Lists that hold the one choice of several. */
  choices?: string[];
  /** By a list's name what tells its entries apart, where they have no ids. */
  names?: Record<string, (entry: never) => unknown>;
}

/**
 * A form over the newest record that it changes: fields that were touched stay as they were typed, lists entry by
 * entry, and all others are as others have made them meanwhile.
 */
export function layOver<Form extends object>(
  newest: Form,
  { before, after }: Change<Form>,
  { switches = {}, choices = [], names = {} }: FieldRules = {},
): Form {
  const [now, began, typed] = [newest, before, after] as Record<string, unknown>[];
  const touched = new Set(Object.keys(now).filter((name) => !isEqual(began[name], typed[name])));
  for (const name of touched) if (name in switches) touched.add(switches[name]);
  const value = (name: string) => {
    const by = switches[name];
    // Where others have switched it off meanwhile there is nothing of theirs to add to.
    if (touched.has(by) && isEqual(began[by], typed[by]) && !isEqual(now[by], typed[by])) return typed[name];
    if (!touched.has(name)) return now[name];
    const isMerged = Array.isArray(now[name]) && !choices.includes(name) && !isEqual(now[name], began[name]);
    if (!isMerged) return typed[name];
    const nameIn = (names[name] ?? nameOf) as typeof nameOf;
    const [there, after] = [now[name], typed[name]] as unknown[][];
    // An entry that was edited here and removed by others counts as new, or what was typed in it would be lost.
    const isKnown = (entry: unknown) =>
      after.some((other) => isEqual(other, entry)) || there.some((other) => nameIn(other) === nameIn(entry));
    const before = (began[name] as unknown[]).filter(isKnown);
    return makeInList({ before, after, shown: after }, there, nameIn);
  };
  return Object.fromEntries(Object.keys(now).map((name) => [name, value(name)])) as Form;
}
