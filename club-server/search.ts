const marks = /[\u0300-\u036f\u0621\u0640\u064b-\u065f\u0670]/g;

const plain = (text: string) =>
  text
    .normalize('NFKD')
    .replace(marks, '')
    .replace(/[٠-٩]/g, (digit) => String(digit.charCodeAt(0) - 0x0660))
    .replaceAll('ى', 'ي')
    .replaceAll('ة', 'ه')
    .toLowerCase();

/** Whether a search finds one of the texts, whatever accents, hamzas and vowel marks either of them leaves out. */
export function finds(search: unknown, ...texts: string[]): boolean {
  const wanted = typeof search === 'string' ? plain(search).trim() : '';
  return !wanted || texts.some((text) => plain(text).includes(wanted));
}
