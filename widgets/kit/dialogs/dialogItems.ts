/** An entry of a choice list or action sheet: a text, or a record labelled by one of its fields. */
export type DialogItem = string | Readonly<Record<string, unknown>>;

export const itemLabel = (item: DialogItem, itemKey: string) =>
  typeof item === 'string' ? item : String(item[itemKey] ?? '');
