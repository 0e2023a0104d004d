/**
 * A number from 0 to 1 that looks random and is always the same for the same keys, in any order of asking.
 * Plain parameters keep it fast: a club asks for some hundred thousand of them.
 */
export function chance(key: number, second = 0, third = 0): number {
  let hash = Math.imul(key + 0x9e3779b9, 0x85ebca6b);
  hash = Math.imul(hash ^ (hash >>> 15) ^ (second + 0x7f4a7c15), 0xc2b2ae35);
  hash = Math.imul(hash ^ (hash >>> 13) ^ (third + 0x165667b1), 0x27d4eb2f);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

export const between = (low: number, high: number, key: number, second?: number, third?: number) =>
  low + Math.floor(chance(key, second, third) * (high - low + 1));

export function pick<T>(options: readonly T[], key: number, second?: number, third?: number): T {
  const chosen = options[Math.floor(chance(key, second, third) * options.length)];
  if (chosen === undefined) throw new Error('Nothing to pick from.');
  return chosen;
}
