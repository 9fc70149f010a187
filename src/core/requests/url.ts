type Value = string | number | boolean;
type Query = Record<string, Value | readonly Value[] | undefined>;

/** The values of a list are joined by commas; what is missing or empty is left out. */
const asQuery = (query: Query) =>
  Object.entries(query)
    .map(([name, value = []]) => [name, [value].flat().map(encodeURIComponent).join()])
    .filter(([, text]) => text !== '')
    .map((pair) => pair.join('='))
    .join('&');

function asSegment(value: Value) {
  const text = String(value);
  // A segment of dots alone would be resolved away by the transport.
  return /^\.+$/.test(text) ? text.replaceAll('.', '%252E') : encodeURIComponent(text);
}

/**
 * Builds a request path; every value put into it is percent-encoded, so none can change the path's shape. A record
 * becomes a query: `/api/course/${id}?${{ page, size }}`.
 */
export const url = (parts: TemplateStringsArray, ...values: (Value | Query)[]) =>
  String.raw({ raw: parts }, ...values.map((value) => (typeof value === 'object' ? asQuery(value) : asSegment(value))));
