const counts = new Set<string>();

/**
 * Adds to a count that several people change, like that of a post's likes. A slice counts by this alone: so a change
 * that is made anew or undone is known for a step, whatever the count has come to meanwhile.
 */
export function counter<Field extends string>(field: Field) {
  counts.add(field);
  return (record: { [Name in Field]?: number }, step: number) => {
    const fields: Record<string, number | undefined> = record;
    fields[field] = Math.max(0, (fields[field] ?? 0) + step);
  };
}

export const isCounted = (field: string) => counts.has(field);
