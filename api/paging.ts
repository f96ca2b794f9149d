/** Which page of a list is asked for; the first is 1. */
export type Paging = { pageNum: number; pageSize: number };

/** What a page tells about the whole list; an empty one may tell nothing. */
export type Counts = { total?: number; hasNextPage?: boolean };

/** A page whose entries stand under `Field`, which an empty page may lack. */
export type Paged<Field extends string, Entry> = Partial<Record<Field, Entry[]>> & Counts;

export type PageData<Entry> = Paged<'pageData', Entry>;
