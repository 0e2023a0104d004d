import { createContext, use } from 'react';

/** What the row is about in which something stands; none outside of rows. */
export const RowName = createContext('');

/** What a control is called that stands in every row: its own words, then those of the row. */
export function useNameInRow(label: string): string {
  const row = use(RowName);
  return label.toLowerCase().includes(row.toLowerCase()) ? label : `${label}, ${row}`;
}
