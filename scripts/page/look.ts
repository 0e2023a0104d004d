import { authTheme } from '@/shell/sign-in/look/authTheme';
import { activeThemeFor } from '@/theme/brands';
import type { FontFaces } from '@/theme/brandTypes';
import { glyphs } from '@/ui/base/glyphs';
import type { IconName } from '@/ui/base/glyphs';

/** What the screens of the start picture share. */
const { bgTop, bgMid, bgBottom, gold, goldLight, goldDeep } = authTheme;
const { text, display, arabic } = activeThemeFor('light').fonts;

export const goldFill = `linear-gradient(102deg, ${goldLight}, ${gold} 48%, ${goldDeep})`;
/** The light on top of what is golden. */
export const edge = `inset 0 1px ${authTheme.sheenPeak}`;

/** Arrows turn with the way of reading. */
export const icon = (name: IconName) =>
  `<i${name.startsWith('arrow') ? ' class="arrow"' : ''}>${glyphs[name]}</i>`;

const faces = (words: FontFaces, name: FontFaces) =>
  Object.entries({ ...words, name: name.semibold })
    .map(([use, face]) => `--${use}: ${face};`)
    .join(' ');

export const look = `
      .visitor { background: ${bgTop}; }
      .visitor #start { background: linear-gradient(${bgTop}, ${bgMid} 46%, ${bgBottom}); }
      :lang(en) { ${faces(text, display)} }
      :lang(ar) { ${faces(arabic, arabic)} }
      #start:lang(ar) * { letter-spacing: 0 !important; }
      :where(#start) i { flex-shrink: 0; font: 20px/1 Icons; }
      :where(#start) button { display: flex; align-items: center; justify-content: center; padding: 0; border: 0;
        background: none; font: inherit; color: inherit; cursor: pointer; -webkit-tap-highlight-color: transparent; }
      [dir="rtl"] .arrow { scale: -1 1; }
      #start button:active, #start [aria-busy] { opacity: 0.6; }
      #start [aria-busy] i { box-sizing: border-box; width: 20px; height: 20px; border: 2px solid; font-size: 0;
        border-top-color: transparent; border-radius: 10px; animation: turn 1s linear infinite; }
      @keyframes turn { to { rotate: 1turn; } }`;
