/** The keys that walk through a panel: only a browser has them. */
export const rowKeys = {};
