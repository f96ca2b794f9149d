/**
 * A deep copy in which two references to one record still meet. Not `structuredClone`: it refuses
 * functions, and under Jest its arrays and maps aren't the test's own.
 */
export function copy<Value>(value: Value, copies = new Map<unknown, unknown>()): Value {
  if (typeof value !== 'object' || value === null || ArrayBuffer.isView(value)) return value;
  if (copies.has(value)) return copies.get(value) as Value;
  const begin = <Twin>(twin: Twin) => {
    copies.set(value, twin);
    return twin;
  };
  if (value instanceof Date) begin(new Date(value));
  else if (value instanceof Map) {
    const twin = begin(new Map());
    for (const [key, each] of value) twin.set(copy(key, copies), copy(each, copies));
  } else if (value instanceof Set) {
    const twin = begin(new Set());
    for (const each of value) twin.add(copy(each, copies));
  } else if (Array.isArray(value)) {
    const twin = begin<unknown[]>([]);
    for (const each of value) twin.push(copy(each, copies));
  } else {
    const twin = begin({ ...value });
    for (const field in twin) twin[field] = copy(twin[field], copies);
  }
  return copies.get(value) as Value;
}
