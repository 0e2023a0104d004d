/** Has something that is no control heard as one thing, by these words. */
export const heardAs = (words: string) => ({ accessible: true, accessibilityLabel: words });
