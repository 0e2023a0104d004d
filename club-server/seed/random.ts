/** Numbers that look random and are the same for the same keys, on every machine and in any order of asking. */
export function chance(...keys: number[]): number {
  let hash = 0x9e3779b9;
  for (const key of keys) {
    hash = Math.imul(hash ^ key, 0x85ebca6b);
    hash = Math.imul(hash ^ (hash >>> 13), 0xc2b2ae35);
    hash ^= hash >>> 16;
  }
  return (hash >>> 0) / 2 ** 32;
}

export const between = (low: number, high: number, ...keys: number[]) =>
  low + Math.floor(chance(...keys) * (high - low + 1));

export function pick<T>(options: readonly T[], ...keys: number[]): T {
  const chosen = options[Math.floor(chance(...keys) * options.length)];
  if (chosen === undefined) throw new Error('Nothing to pick from.');
  return chosen;
}
