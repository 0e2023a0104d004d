import { loadFonts } from '@/platform/fonts';
import { displayFonts, fonts } from '@/theme';
import { activeFontFiles, arabicFaces } from '@/theme/brands';
import { iconFont } from '@/ui/base/Icon';

/** To be called once the language is known: each has its own faces. */
export const loadAppFonts = () =>
  loadFonts({
    files: { ...activeFontFiles(), ...iconFont },
    first: new Set([fonts, displayFonts, iconFont].flatMap((names) => Object.values(names))),
    arabic: arabicFaces(),
  });
