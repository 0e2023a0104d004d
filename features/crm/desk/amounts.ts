/** How a form holds a number of which 0 means that there is none. */
export const amountText = (amount: number): string => (amount > 0 ? String(amount) : '');

/** Such a number as it is sent; nothing where it is still the stored one, which may be another than 0 for none. */
export const amountSent = (text: string, stored: number | undefined): number | undefined =>
  stored !== undefined && text === amountText(stored) ? undefined : Number(text) || 0;
