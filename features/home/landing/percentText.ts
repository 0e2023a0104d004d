export const percentText = (value: number | null | undefined): string =>
  typeof value === 'number' ? `${Math.round(value)}%` : '—';
