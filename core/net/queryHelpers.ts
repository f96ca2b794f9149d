type Plain = string | number | boolean | null | undefined;
type RecordOfValues = { [field: string]: Plain | Plain[] };
export type QueryValue = Plain | Plain[] | RecordOfValues[];

const isRecord = (value: unknown): value is RecordOfValues =>
  typeof value === 'object' && value !== null;

/** Each name and value is encoded exactly once; a field without a value is left out. */
export function urlEncode(record: { [field: string]: QueryValue }): string {
  return Object.entries(record)
    .flatMap(([name, value]) => {
      if (value === undefined || value === null) return [];
      if (Array.isArray(value) && value.some(isRecord)) return urlGetArrayCode(value, name);
      return `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`;
    })
    .filter(Boolean)
    .join('&');
}

/** A list of records travels as one pair per element and field: `name[0].field`. */
const urlGetArrayCode = (list: readonly unknown[], name: string): string =>
  list
    .map((element, index) =>
      isRecord(element)
        ? urlEncode(
            Object.fromEntries(
              Object.entries(element).map(([field, value]) => [
                `${name}[${index}].${field}`,
                value,
              ]),
            ),
          )
        : '',
    )
    .filter(Boolean)
    .join('&');
