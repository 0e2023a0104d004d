import type { Fonts } from './fonts.types';

const ARABIC = 'U+600-6FF, U+750-77F, U+8A0-8FF, U+FB50-FDFF, U+FE70-FEFC';

/** A browser fetches a face when it draws a text with it; those of the first screen the page has asked for already. */
export async function loadFonts({ files, arabic }: Fonts): Promise<void> {
  const declare = (name: string, file?: number, unicodeRange?: string) =>
    document.fonts.add(
      // A text of the same size and weight would wait with the Arabic one, invisible.
      new FontFace(name, `url(${file})`, { display: unicodeRange ? 'swap' : 'block', unicodeRange }),
    );
  // The page of a build has named some.
  const known = new Set([...document.fonts].map(({ family }) => family));
  for (const [name, file] of Object.entries(files)) if (!known.has(name)) declare(name, file);
  for (const [name, face] of Object.entries(arabic)) declare(name, files[face], ARABIC);
}
