import { createContext, use } from 'react';

import { spoken } from '@/i18n/inOneLine';

/** What the row is about in which something stands; none outside of rows. */
export const RowName = createContext('');

/** What a control is called that stands in every row: its own words, then those of the row. */
export function useNameInRow(label: string): string {
  const row = use(RowName);
  return label.toLowerCase().includes(row.toLowerCase()) ? label : spoken([label, row]);
}
