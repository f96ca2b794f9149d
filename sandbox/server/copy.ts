type Copies = Map<object, object>;
type Fields = Record<string, unknown>;

// Reading a global is slow under Jest.
const { isArray } = Array;
const { getPrototypeOf, prototype: plain } = Object;

/**
 * A deep copy in which two references to one record still meet. Not `structuredClone`: it refuses
 * functions, and under Jest its arrays and maps aren't the test's own.
 */
function copy(value: unknown, copies: Copies): unknown {
  if (typeof value !== 'object' || value === null) return value;
  const known = copies.get(value);
  if (known) return known;
  if (isArray(value)) {
    const twin: unknown[] = [];
    copies.set(value, twin);
    for (const each of value) twin.push(copy(each, copies));
    return twin;
  }
  if (getPrototypeOf(value) !== plain) {
    if (ArrayBuffer.isView(value)) return value;
    if (value instanceof Date) return new Date(value);
    if (value instanceof Map) {
      const twin = new Map();
      copies.set(value, twin);
      for (const [key, each] of value) twin.set(copy(key, copies), copy(each, copies));
      return twin;
    }
    if (value instanceof Set) {
      const twin = new Set();
      copies.set(value, twin);
      for (const each of value) twin.add(copy(each, copies));
      return twin;
    }
  }
  const twin: Fields = { ...value };
  copies.set(value, twin);
  for (const field in twin) {
    if (typeof twin[field] === 'object') twin[field] = copy(twin[field], copies);
  }
  return twin;
}

/** Each field is copied when it is first read, so the original must never change. */
export function lazyCopy<Original extends Fields>(original: Original) {
  const copies: Copies = new Map();
  const twin = {};
  for (const field in original) {
    const settle = (value: unknown) => {
      Object.defineProperty(twin, field, { value, writable: true });
      return value;
    };
    Object.defineProperty(twin, field, {
      enumerable: true,
      configurable: true,
      get: () => settle(copy(original[field], copies)),
      set: settle,
    });
  }
  return twin as Original;
}
