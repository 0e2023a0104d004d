/**
 * A text as it is sent; nothing where it is still the stored one, which may be the name in another language, or written
 * in a way that the app can't read.
 */
export const textSent = (text: string, stored: string | undefined): string | undefined =>
  text === stored ? undefined : text.trim();

/** Whether a text is filled in. One that the record has always lacked isn't asked for by a form that only edits it. */
export const isGiven = (text: string, stored: string | undefined): boolean =>
  text.trim() !== '' || text === stored;

/** How a form holds a number of which 0 means that there is none. */
export const amountText = (amount: number): string => (amount > 0 ? String(amount) : '');

/** Such a number as it is sent; nothing where it is still the stored one, which may be another than 0 for none. */
export const amountSent = (text: string, stored: number | undefined): number | undefined =>
  stored !== undefined && text === amountText(stored) ? undefined : Number(text) || 0;
