const inThousands = new Intl.NumberFormat('en-US');

/** The nearest whole number in groups of three; "+ 0" keeps a rounded −0.4 from reading "−0". */
export const groupedNumber = (value: number): string => inThousands.format(Math.round(value) + 0);

export function parsePercent(value: unknown): number | null {
  if (typeof value === 'number') return value;
  if (typeof value !== 'string') return null;
  const read = Number(value.replace('%', ''));
  return Number.isFinite(read) ? read : null;
}
