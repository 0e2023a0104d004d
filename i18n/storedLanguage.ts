import { readDocument, writeDocument } from '@/platform/documents';

const NAME = 'app-language';

export async function loadStoredLanguage(): Promise<string | null> {
  const text = await readDocument(NAME).catch(() => null);
  return text?.trim() || null;
}

/** A language that can't be kept still holds for this run. */
export const saveStoredLanguage = (code: string): Promise<void> => writeDocument(NAME, code).catch(() => {});
