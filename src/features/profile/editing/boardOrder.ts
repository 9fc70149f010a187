/** The ids of the boards with one of them moved up or down by a place. */
export function moveBoard(order: number[], id: number, step: 1 | -1) {
  const from = order.indexOf(id);
  const to = from + step;
  if (from < 0 || to < 0 || to >= order.length) return order;
  const moved = [...order];
  [moved[from], moved[to]] = [moved[to], moved[from]];
  return moved;
}

export const toPositions = (order: number[]) =>
  order.map((inspirationCollectionId, index) => ({ inspirationCollectionId, position: index + 1 }));
