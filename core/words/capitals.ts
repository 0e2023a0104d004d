export const capitalized = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

/** For names of fields that the app doesn't know: "sessions_held" is "Sessions held". */
export const humanised = (key: string): string => capitalized(key.replace(/[_-]+/g, ' ').trim());
