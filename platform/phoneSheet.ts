import { watchers } from '@/core/watchers';

import { dialogsWait } from './dialogsWait';

let open: 'sheet' | 'picker' | undefined;
const { watch, tell } = watchers();
export { watch as watchPhoneSheet };

function change(next: typeof open): void {
  open = next;
  tell();
}

/** Whether one of the iPhone's own sheets lies above the app: a dialog that closed now would stay, empty, above everything. */
export const isPhoneSheetOpen = (): boolean => open !== undefined;

/** A dialog that came now would never show. A picker may have closed, and still fetch what was chosen. */
export const isCoveredBySheet = (): boolean => open === 'sheet';

/** Whoever can touch the app has closed it, though what was chosen may still be on its way. */
export function phoneSheetClosed(): void {
  if (open) change(undefined);
}

export async function phoneSheet<Answer>(
  show: () => Promise<Answer>,
  kind: typeof open = 'sheet',
): Promise<Answer> {
  if (dialogsWait) change(kind);
  try {
    return await show();
  } finally {
    phoneSheetClosed();
  }
}
