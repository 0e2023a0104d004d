import type { PageResult } from './pages';
import type { RowId } from './rows';

export type Page<Row> = Pick<PageResult<Row>, 'items' | 'total'>;

/** All pages of a list that the user has come to. */
export interface GrowingList<Row> {
  pages: Page<Row>[];
}

/** A list as queries hold it: whole, one page of it, or growing. */
export type HeldList<Row> = Row[] | Page<Row> | GrowingList<Row>;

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

/** A new record stands at the top, also where it has been read already. */
export function withNewRow<Row extends RowId>(held: GrowingList<Row>, added: Row): GrowingList<Row> {
  const { pages } = withRow(held, String(added.id), () => null) as GrowingList<Row>;
  return {
    ...held,
    pages: pages.map(({ items, total, ...page }, place) => ({
      ...page,
      items: place ? items : [added, ...items],
      total: total + 1,
    })),
  };
}

const rowsIn = (pages: readonly Page<unknown>[]) => pages.reduce((sum, { items }) => sum + items.length, 0);
