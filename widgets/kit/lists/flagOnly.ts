/** Leaves the flag on just the rows that are `meant`; only those that change are drawn again. */
export const flagOnly =
  <Row extends object>(flag: keyof Row, meant: (row: Row) => boolean) =>
  (rows: readonly Row[]): Row[] =>
    rows.map((row) => (!!row[flag] === meant(row) ? row : { ...row, [flag]: meant(row) }));
