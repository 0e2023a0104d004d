/** How a form holds a number of which 0 means that there is none. */
export const amountText = (amount: number): string => (amount > 0 ? String(amount) : '');
