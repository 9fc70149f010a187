/**
 * A known record with an answer laid over it. Answers tell more or less of a record, and what one leaves out stays as
 * it was. A copy inside another record may leave out by saying null: only the record's own answer empties a field.
 */
export function mergeRecord<Known extends object>(known: Known | undefined, answer: Known, isOwn = false): Known {
  if (isOwn) return { ...known, ...answer };
  const told = Object.entries(answer).filter(([, value]) => value !== undefined);
  return { ...known, ...Object.fromEntries(told) } as Known;
}
