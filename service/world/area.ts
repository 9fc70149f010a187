import type { World } from './world';

/**
 * One area of what the service knows. It owns its lists of records, and what is worked out from them.
 *
 * A field that holds a student's id is called `studentId` or ends in `StudentId`, a list of them ends in `studentIds`:
 * a deleted account then takes its records along, wherever they lie.
 */
export abstract class Area {
  constructor(protected readonly world: World) {}

  /** What the ready-made people have done here before anybody signs in. Every area's own records exist by then. */
  fill() {}

  forgetStudent(id: number) {
    for (const list of Object.values(this)) if (Array.isArray(list)) removeStudent(list, id);
  }
}

function keepOnly<Item>(list: Item[], isKept: (item: Item) => boolean) {
  list.splice(0, list.length, ...list.filter(isKept));
}

function removeStudent(list: unknown[], id: number) {
  const fieldsOf = (item: unknown) => Object.entries(item && typeof item === 'object' ? item : {});
  keepOnly(list, (item) => !fieldsOf(item).some(([name, value]) => /studentId$/i.test(name) && value === id));
  for (const [name, value] of list.flatMap(fieldsOf)) {
    if (!Array.isArray(value)) continue;
    if (/studentIds$/i.test(name)) keepOnly(value, (entry) => entry !== id);
    else removeStudent(value, id);
  }
}
