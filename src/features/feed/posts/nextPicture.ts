export interface Shown {
  id: number;
  boardId?: number | string;
  /** Where it was seen last on its board; -1 where that does not hold it, and none before it has come. */
  place?: number;
}

/**
 * What a viewer shows by now. When its picture is gone, the one that took its place follows, or the last one; nothing
 * where there is none left.
 */
export function nextPicture({ id, place }: Shown, isThere: boolean, onBoard: { id: number }[]): Shown | undefined {
  if (isThere) {
    const index = onBoard.findIndex((other) => other.id === id);
    return { id, place: index < 0 ? (place ?? -1) : index };
  }
  if (place === undefined) return { id };
  const next = onBoard[Math.min(place, onBoard.length - 1)];
  return next && { id: next.id, place };
}
