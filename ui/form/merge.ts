import { asRecord } from '@/core/server/readers';

import { isSame } from './edits';
import type { MergedAsOne } from './useFormValues';

/**
 * What a form holds once the club's record has changed while it was open. What the user hasn't touched follows the club,
 * and what several people tick adds up:
 *
 *     start   { venue: 'Cairo', coach: 'Ali',  teams: [1, 2] }     as the form has read it
 *     own     { venue: 'Giza',  coach: 'Ali',  teams: [1, 2, 3] }  as the user has changed it
 *     stored  { venue: 'Cairo', coach: 'Mona', teams: [2, 4] }     as a colleague has changed it
 *     merged  { venue: 'Giza',  coach: 'Mona', teams: [2, 3, 4] }
 *
 * @param mergedAsOne If a match from 16:00 to 18:00 is moved to 8:00 while its user enters 18:30 as its end, it doesn't last
 * from 8:00 to 18:30: both hours are the user's.
 */
export function merge<Values extends object>(
  start: Values,
  own: Values,
  stored: Values,
  mergedAsOne: MergedAsOne<Values> = [],
): Values {
  const isOwn = (name: keyof Values) => !isSame(own[name], start[name]);
  const names = mergedAsOne.filter((group) => group.some(isOwn)).flat();
  const whole = Object.fromEntries(names.map((name) => [name, own[name]]));
  return { ...(merged(start, own, stored) as Values), ...whole };
}

/** The same for whatever a field holds. Where both have changed one value, the user's stands. */
function merged(start: unknown, own: unknown, stored: unknown): unknown {
  if (isSame(own, start)) return stored;
  if (isSame(stored, start)) return own;
  if (Array.isArray(start) && Array.isArray(own) && Array.isArray(stored)) {
    return mergedList(start, own, stored);
  }
  const [before, mine, now] = [asRecord(start), asRecord(own), asRecord(stored)];
  // A colleague has taken away { id: 1, name: 'Ali' }. That the user's list says { id: 1, name: 'Ali', phone: '' } of him
  // is no change, and doesn't bring him back.
  if (before && mine && stored === undefined && isSame({ ...mine, ...before }, mine)) return undefined;
  // Another parent was chosen, say: nothing of the one before belongs to { id: 2 }.
  if (!before || !mine || !now || mine.id !== before.id) return own;
  const names = Object.keys({ ...now, ...mine });
  return Object.fromEntries(names.map((name) => [name, merged(before[name], mine[name], now[name])]));
}

/** The user's entries in their order without those that a colleague has taken away, then the colleague's new ones. */
function mergedList(
  start: readonly unknown[],
  own: readonly unknown[],
  stored: readonly unknown[],
): unknown[] {
  const [before, mine, now] = [byKey(start), byKey(own), byKey(stored)];
  const added = stored.filter((item) => !before.has(keyOf(item)) && !mine.has(keyOf(item)));
  const kept = own
    .filter((item) => !isAmong(added, item))
    .map((item) => merged(before.get(keyOf(item)), item, now.get(keyOf(item))));
  return [...kept.filter((item) => item !== undefined), ...added];
}

/** { id: 1, name: 'Ali' } is still the same one as { id: 1, name: 'Aly' }; what has no id is known by all that it says. */
const keyOf = (item: unknown): unknown => asRecord(item)?.id || JSON.stringify(item);
const byKey = (items: readonly unknown[]) => new Map(items.map((item) => [keyOf(item), item]));

/** { name: 'Mona' } was entered here, and is stored as { id: 2, name: 'Mona' } by now, though the answer got lost. */
function isAmong(added: readonly unknown[], item: unknown): boolean {
  const { id, name } = asRecord(item) ?? {};
  return !id && !!name && added.some((one) => asRecord(one)?.name === name);
}
