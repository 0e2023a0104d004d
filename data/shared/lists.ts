import type { PageResult } from './pages';
import type { RowId } from './rows';

export type Page<Row> = Pick<PageResult<Row>, 'items' | 'total'>;

/** A list as queries hold it: whole, one page of it, or all pages that the user has come to. */
export type HeldList<Row> = Row[] | Page<Row> | { pages: Page<Row>[] };

/** Changes the rows of one record, wherever the list has them; null takes them out. */
export function withRow<Row extends RowId>(
  held: HeldList<Row>,
  id: string,
  change: (row: Row) => Row | null,
): HeldList<Row> {
  const changed = (rows: Row[]) =>
    rows.flatMap((row) => (row.noId || String(row.id) !== id ? row : (change(row) ?? [])));
  if (held instanceof Array) return changed(held);

  const pages = 'pages' in held ? held.pages : [held];
  const found = pages.map((page) => ({ ...page, items: changed(page.items) }));
  const gone = rowsIn(pages) - rowsIn(found);
  // Not every list tells its length.
  const counted = gone ? found.map((page) => ({ ...page, total: page.total - gone })) : found;
  return 'pages' in held ? { ...held, pages: counted } : { ...held, ...counted[0] };
}

const rowsIn = (pages: readonly Page<unknown>[]) => pages.reduce((sum, { items }) => sum + items.length, 0);
