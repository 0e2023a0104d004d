import { useState } from 'react';

import type { RowId } from './rows';

const isSameRecord = (row: RowId, tapped: RowId) => row.id === tapped.id && !row.noId && !tapped.noId;

/**
 * The record of a list that is open in a sheet or a menu, if any. A row may be tapped while it is being read again, so
 * the record follows its list. One that has left the list stays as it was tapped.
 */
export function useOpened<Row extends RowId>(
  rows: readonly Row[] = [],
  isSame: (row: Row, tapped: Row) => boolean = isSameRecord,
) {
  const [tapped, open] = useState<Row>();
  return [tapped && (rows.find((row) => isSame(row, tapped)) ?? tapped), open] as const;
}
