import { useState } from 'react';

/**
 * The rows in the places where they were first shown: one that a colleague takes out stays, and what he adds comes last.
 * Else the next tap would meet another row.
 *
 * @param list Another one begins anew.
 * @param left What becomes of a row that has been taken out, if anything.
 */
export function useSteady<Row>(
  list: string,
  rows: readonly Row[],
  keyOf: (row: Row) => string,
  left?: (row: Row) => Row,
): readonly Row[] {
  const [last, keep] = useState({ list, rows, shown: rows });
  const before = last.list === list ? last.shown : [];
  const shown = [
    ...new Map([...(left ? before.map(left) : before), ...rows].map((row) => [keyOf(row), row])).values(),
  ];
  if (last.list !== list || (rows.length > 0 && last.rows !== rows)) keep({ list, rows, shown });
  return shown;
}
