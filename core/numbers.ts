const inThousands = new Intl.NumberFormat('en-US');

/** In groups of three. */
export const grouped = (value: number): string => inThousands.format(value);

/** The nearest whole number; "+ 0" keeps a rounded −0.4 from reading "−0". */
export const groupedNumber = (value: number): string => grouped(Math.round(value) + 0);

export function parsePercent(value: unknown): number | null {
  if (typeof value === 'number') return value;
  if (typeof value !== 'string') return null;
  const read = Number(value.replace('%', ''));
  return Number.isFinite(read) ? read : null;
}
