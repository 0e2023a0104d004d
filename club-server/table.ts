export type Table<Row> = Map<number, Row>;

interface Numbered {
  id: number;
}

export const byId = <Row extends Numbered>(rows: Row[]): Table<Row> =>
  new Map(rows.map((row) => [row.id, row]));

const highest = new WeakMap<object, number>();

/** Adds a row under a new number. Numbers of deleted rows never come back: other records may still name them. */
export function insert<Row extends Numbered>(table: Table<Row>, fields: Omit<Row, 'id'>): Row {
  const id = Math.max(highest.get(table) ?? 0, ...table.keys()) + 1;
  highest.set(table, id);
  const row = { ...fields, id } as Row;
  table.set(id, row);
  return row;
}
