export type Table<Row> = Map<number, Row>;

interface Numbered {
  id: number;
}

/** The last number that a table has given. Numbers of deleted rows never come back: other records may still name them. */
const last = new WeakMap<object, number>();

export function byId<Row extends Numbered>(rows: Row[]): Table<Row> {
  const table = new Map(rows.map((row) => [row.id, row]));
  last.set(
    table,
    rows.reduce((most, { id }) => Math.max(most, id), 0),
  );
  return table;
}

/** Adds a row under a new number. */
export function insert<Row extends Numbered>(table: Table<Row>, fields: Omit<Row, 'id'>): Row {
  const id = (last.get(table) ?? 0) + 1;
  last.set(table, id);
  const row = { ...fields, id } as Row;
  table.set(id, row);
  return row;
}

/** Deletes the rows that are meant. */
export function remove<Row>(table: Table<Row>, isMeant: (row: Row) => boolean): void {
  for (const [id, row] of table) if (isMeant(row)) table.delete(id);
}
