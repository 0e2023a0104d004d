/** Only a browser's panel is walked through with keys. */
export const rowKeys = {};
