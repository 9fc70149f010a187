// What native code takes, as `node_modules/<package>/android` and `ios` declare it; where they differ, the stricter of them.
// Both refuse an argument of another kind, one that is missing and one too many. A record's field that neither of them knows
// would be passed over without a word, so here it is refused too.
const { inspect } = require('node:util');
const { SharedObject } = globalThis.expo;

const is = (type) => (value) => typeof value === type;
const text = is('string');
const bytes = (value) => value instanceof Uint8Array;
const base64 = (value) => text(value) && Buffer.from(value, 'base64').toString('base64') === value;

const kinds = {
  text,
  bytes,
  binary: (value) => bytes(value) || base64(value),
  flag: is('boolean'),
  number: is('number'),
  callback: is('function'),
  whole: Number.isInteger,
  address: (value) => /^[a-z][\w+.-]*:./i.test(value),
  file: (value) => /^file:\/\/\/./.test(value),
  oneOf:
    (...values) =>
    (value) =>
      values.includes(value),
  isA: (Class) => (value) => value instanceof Class,
  list: (kind) => (value) => Array.isArray(value) && value.every(kind),
  maybe: (kind) => (value) => value === undefined || value === null || kind(value),
  /** Its fields may be left out, but for those that are named once more. */
  record:
    (fields, ...mandatory) =>
    (value) =>
      is('object')(value) &&
      Object.entries(value).every(([name, field]) => field === undefined || fields[name]?.(field)) &&
      mandatory.every((name) => value[name] !== undefined),
};

/** The app often goes on quietly where a call has failed, so the tests look here as well. */
const refused = [];

function refuse(call, ...given) {
  refused.push(`${call}(${given.map((value) => inspect(value)).join(', ')})`);
  throw new TypeError(`No phone takes ${refused.at(-1)}`);
}

/** A function is written as a list: its answer, or what gives it, then the kinds of its arguments. */
function native(owner, members, withThis = false) {
  const declare = ([name, member]) => {
    if (!Array.isArray(member)) return [name, member];
    const [answer, ...signature] = member;
    function call(...given) {
      const fits = given.length <= signature.length && signature.every((kind, index) => kind(given[index]));
      if (!fits) refuse(`${owner}.${name}`, ...given);
      return typeof answer === 'function' ? answer(...(withThis ? [this] : []), ...given) : answer;
    }
    const later = async function (...given) {
      return call.apply(this, given);
    };
    return [name, name.endsWith('Async') ? later : call];
  };
  return Object.fromEntries(Object.entries(members).map(declare));
}

/** A class of native objects, each around a `value`. What they can do gets the object first, as in native code. */
function nativeClass(name, methods, statics = {}) {
  class Native extends SharedObject {
    constructor(value) {
      super();
      this.value = value;
    }
  }
  Object.assign(Native.prototype, native(name, methods, true));
  return Object.assign(Native, native(name, statics));
}

module.exports = { kinds, native, nativeClass, refuse, refused };
