import { asRecord, pickString } from '@/core/server/readers';

export function textOrNull(row: unknown, key: string): string | null {
  return pickString(row, [key]) || null;
}

export function isSet(row: unknown, key: string): boolean {
  return asRecord(row)?.[key] === true;
}

/** The text when it is one that the app knows. */
export function oneOf<Known extends string, Other>(
  known: readonly Known[],
  row: unknown,
  key: string,
  other: Other,
): Known | Other {
  const text = pickString(row, [key]);
  return known.find((one) => one === text) ?? other;
}
