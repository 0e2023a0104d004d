import type { CartItem } from '../records/basket';
import type { FacilityCategory, NamedChoice } from '../records/catalogue';

export const categoryOf = (
  { category }: Pick<CartItem, 'category'>,
  categories: readonly FacilityCategory[],
): FacilityCategory | undefined => categories.find(({ name }) => name === category);

/** How everything in the basket can be paid at once. */
export function sharedMethods(
  items: readonly CartItem[],
  categories: readonly FacilityCategory[],
): NamedChoice[] {
  const held = categories.filter(({ name }) => items.some(({ category }) => category === name));
  const [first, ...others] = held.map(({ paymentMethods }) => paymentMethods);
  return (first ?? []).filter(({ id }) =>
    others.every((methods) => methods.some((method) => method.id === id)),
  );
}

/** The chosen one while it is shared, else the only one. */
export const methodInUse = (shared: readonly NamedChoice[], chosen: string): string =>
  shared.find(({ id }) => id === chosen)?.id ?? (shared.length === 1 ? (shared[0]?.id ?? '') : '');

/** With so many seconds left it is time to hurry. */
export const URGENT = 60;

export function timerText(seconds: number): string {
  const left = Math.max(0, Math.floor(seconds));
  return `${Math.floor(left / 60)}:${String(left % 60).padStart(2, '0')}`;
}
