import { watchers } from '@/core/watchers';

import { dialogsWait } from './dialogsWait';

let isOpen = false;
const { watch, tell } = watchers();
export { watch as watchPhoneSheet };

function change(open: boolean): void {
  isOpen = open;
  tell();
}

/**
 * Whether one of the iPhone's own sheets lies above the app. A dialog that came now would never show, and one that closed
 * would stay, empty, above everything.
 */
export const isPhoneSheetOpen = (): boolean => isOpen;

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
