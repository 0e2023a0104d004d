type Percent = number | null | undefined;

/** With the digits that the server has given. */
export const exactPercent = (value: Percent): string => (typeof value === 'number' ? `${value}%` : '—');

export const percentText = (value: Percent): string => exactPercent(value && Math.round(value));
