/** A list as it should be, and none where something else stands in its place. */
export const listOf = <Item>(value: readonly Item[] | object | string | null | undefined): Item[] =>
  Array.isArray(value) ? value : [];
