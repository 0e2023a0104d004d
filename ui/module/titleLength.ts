/** Of "Players (28)" the words, and how many there are. With "(—)" that isn't known. */
export function titleLength(title: string): [words: string, length?: number] {
  const [, words = title, figure = '—'] = /^(.*\S)\s+\(([\d,]+|—)\)$/.exec(title) ?? [];
  return figure === '—' ? [words] : [words, Number(figure.replaceAll(',', ''))];
}
