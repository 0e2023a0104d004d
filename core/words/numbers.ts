// Made when the first number is shown: it takes a while, and the start shows none.
let inThousands: Intl.NumberFormat | undefined;

/** In groups of three. */
export function grouped(value: number): string {
  inThousands ??= new Intl.NumberFormat('en-US');
  return inThousands.format(value);
}

/** A figure as it is shown, with three decimals at most; what is in words already stays. */
export const figure = (value: string | number): string =>
  typeof value === 'number' ? String(Number(value.toFixed(3))) : value;

/** The nearest whole number; "+ 0" keeps a rounded −0.4 from reading "−0". */
export const groupedNumber = (value: number): string => grouped(Math.round(value) + 0);

/** A number that may be written as a text. */
export function numberIn(value: unknown): number | null {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof read === 'number' && Number.isFinite(read) ? read : null;
}

export function parsePercent(value: unknown): number | null {
  if (typeof value === 'number') return value;
  if (typeof value !== 'string') return null;
  const read = Number(value.replace('%', ''));
  return Number.isFinite(read) ? read : null;
}
