/** Builds a request path; every value put into it is percent-encoded, so none can change the path's shape. */
export function url(parts: TemplateStringsArray, ...values: (string | number | boolean)[]) {
  return parts.reduce((path, part, index) => {
    const value = String(values[index - 1]);
    // A segment of dots alone would be resolved away by the transport.
    return path + (/^\.+$/.test(value) ? value.replaceAll('.', '%252E') : encodeURIComponent(value)) + part;
  });
}
