import { readDocument, writeDocument } from '@/platform/documents';

import type { Appearance } from './brandTypes';

const NAME = 'app-appearance';

export async function loadStoredAppearance(): Promise<Appearance | null> {
  const text = (await readDocument(NAME).catch(() => null))?.trim();
  return text === 'light' || text === 'dark' ? text : null;
}

/** An appearance that can't be kept still holds for this run. */
export const saveStoredAppearance = (appearance: Appearance): Promise<void> =>
  writeDocument(NAME, appearance).catch(() => {});
