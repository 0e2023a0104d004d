/** A text and, under it, a line for each thing that it speaks of. */
export const listed = (text: string, lines: readonly string[]): string =>
  [text, lines.map((line) => `• ${line}`).join('\n')].filter(Boolean).join('\n\n');
