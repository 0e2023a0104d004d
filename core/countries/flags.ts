const FIRST_SYMBOL = 0x1f1e6;

/** The flag emoji of a two-letter region code: each letter's regional indicator symbol. */
export function flagOf(code: string): string {
  return String.fromCodePoint(...[...code].map((letter) => FIRST_SYMBOL + letter.charCodeAt(0) - 65));
}
