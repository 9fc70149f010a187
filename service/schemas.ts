import * as v from 'valibot';

/** What many bodies are made of. Fields that a schema doesn't name are dropped before a route sees them. */
export const id = v.pipe(v.number(), v.integer(), v.minValue(1));
export const text = v.pipe(v.string(), v.maxLength(10_000));
export const filledText = v.pipe(text, v.trim(), v.nonEmpty());
/** For calls that say all in their address. */
export const nothing = v.unknown();
