export type Table<Row> = Map<number, Row>;

interface Numbered {
  id: number;
}

export const byId = <Row extends Numbered>(rows: Row[]): Table<Row> =>
  new Map(rows.map((row) => [row.id, row]));

/** Adds a row under the next free number. */
export function insert<Row extends Numbered>(table: Table<Row>, fields: Omit<Row, 'id'>): Row {
  const id = Math.max(0, ...table.keys()) + 1;
  const row = { ...fields, id } as Row;
  table.set(id, row);
  return row;
}
