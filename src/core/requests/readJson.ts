/** Reads what the service or the storage holds. Fails on what is no JSON. */
export const readJson = (text: string): unknown => evenOut(JSON.parse(text));

/** Fields that are paid or counted. */
const SUMS = /price$|amount$|^quantity|numberOf/i;

const IS_NUMBER = /^-?\d+(\.\d+)?$/;

/**
 * The service says null for whatever it doesn't have, lists among them. Here such a field is undefined, as if it had
 * been left out, so that one default covers both; a list loses its empty places. It may also write a price or a count
 * as a text, and texts are strung together where numbers add up.
 */
function evenOut(value: unknown, field = ''): unknown {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map((entry) => evenOut(entry));
  if (typeof value === 'string' && SUMS.test(field) && IS_NUMBER.test(value)) return Number(value);
  if (typeof value !== 'object') return value;
  if (value === null) return undefined;
  const record = value as Record<string, unknown>;
  for (const key of Object.keys(record)) record[key] = evenOut(record[key], key);
  return record;
}
