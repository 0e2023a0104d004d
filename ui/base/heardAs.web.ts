/** Has something that is no control heard as one thing, by these words. A browser gives no name to what has no role. */
export const heardAs = (words: string) =>
  ({ accessibilityRole: 'image', accessibilityLabel: words }) as const;
