import { dialogsWait } from './dialogsWait';

let isOpen = false;
const watchers = new Set<() => void>();

function change(open: boolean): void {
  isOpen = open;
  watchers.forEach((tell) => tell());
}

/**
 * Whether one of the iPhone's own sheets lies above the app. A dialog that came now would never show, and one that closed
 * would stay, empty, above everything.
 */
export const isPhoneSheetOpen = (): boolean => isOpen;

export function watchPhoneSheet(tell: () => void): () => void {
  watchers.add(tell);
  return () => void watchers.delete(tell);
}

/** Whoever can touch the app has closed it, though what was chosen may still be on its way. */
export function phoneSheetClosed(): void {
  if (isOpen) change(false);
}

export async function phoneSheet<Answer>(show: () => Promise<Answer>): Promise<Answer> {
  if (dialogsWait) change(true);
  try {
    return await show();
  } finally {
    phoneSheetClosed();
  }
}
