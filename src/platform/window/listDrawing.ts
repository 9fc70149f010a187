/** Phones draw a list's further rows by themselves. */
export const keepDrawingLists = () => {};
