/** Reads what the service or the storage holds. Fails on what is no JSON. */
export const readJson = (text: string): unknown => withoutNulls(JSON.parse(text));

/**
 * The service says null for whatever it doesn't have, lists among them. Here such a field is undefined, as if it had
 * been left out, so that one default covers both; a list loses its empty places.
 */
function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(withoutNulls);
  if (typeof value !== 'object') return value;
  if (value === null) return undefined;
  const record = value as Record<string, unknown>;
  for (const field of Object.keys(record)) record[field] = withoutNulls(record[field]);
  return record;
}
