/** A list as it came. Anything else in its place, like the empty body of a request that found nothing, is none. */
export const listOf = <Item>(value: readonly Item[] | object | string | null | undefined): Item[] =>
  Array.isArray(value) ? value : [];
