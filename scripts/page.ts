// Writes the page of a web build. It shows the club's colours and crest before any script has come.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import './page/theme';

import { authTheme } from '@/shell/sign-in/look/authTheme';
import { activeBrand, activeFontFiles, activeThemeFor } from '@/theme/brands';
import type { Appearance, FontFaces } from '@/theme/brandTypes';

const [folder = 'dist/web'] = process.argv.slice(2);
const built = readdirSync(folder, { recursive: true, encoding: 'utf8' });

/** The address of a built file, whose name has got a hash. */
function addressOf(name: string): string {
  const file = built.find((one) => one.startsWith(name) && !one.endsWith('.map'));
  if (!file) throw new Error(`The build has no ${name}`);
  return `/${file}`;
}
const script = (name: string) => addressOf(`_expo/static/js/web/${name}-`);

const { text, display, arabic } = activeThemeFor('light').fonts;
const fontFiles = activeFontFiles();
const fonts = (...families: FontFaces[]) => {
  const faces = new Set(families.flatMap((family) => Object.values(family)));
  return ['assets/fonts/Icons', ...[...faces].map((face) => `${fontFiles[face]}`.replace(/\.\w+$/, ''))].map(
    (file) => addressOf(`assets/${file}.`),
  );
};

const drawing = (name: string) => {
  const crest = `${activeThemeFor('light').assets.crest}`;
  const svg = readFileSync(path.join(path.dirname(crest), `${name}.svg`)).toString('base64');
  return `url(data:image/svg+xml;base64,${svg})`;
};
const look = (appearance: Appearance) => {
  const { canvas } = activeThemeFor(appearance).colors;
  return { color: canvas, background: `${drawing('crest')} center / 72px no-repeat ${canvas}` };
};
const { bgTop, bgMid, bgBottom } = authTheme;

const given = {
  looks: {
    light: look('light'),
    dark: look('dark'),
    // Where the landing screen has it.
    visitor: {
      color: bgTop,
      background: `${drawing('wordmark')} center calc(50% - 180px) / 132px no-repeat, linear-gradient(${bgTop}, ${bgMid} 46%, ${bgBottom})`,
    },
  },
  scripts: {
    runtime: script('__expo-metro-runtime'),
    en: script('firstEnglish'),
    ar: script('firstArabic'),
    tabs: script('tabs'),
    entry: script('entry'),
  },
  fonts: { en: fonts(text, display), ar: fonts(arabic) },
};

writeFileSync(
  path.join(folder, 'index.html'),
  `<!DOCTYPE html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1, shrink-to-fit=no" />
    <meta name="theme-color" />
    <title>${activeBrand.shortName}</title>
    <link rel="icon" href="/favicon.ico" />
    <style>
      html, body { height: 100%; }
      body { margin: 0; overflow: hidden; }
      #root { display: flex; height: 100%; }
      #start { position: fixed; inset: 0; pointer-events: none; transition: opacity 150ms; }
    </style>
  </head>
  <body>
    <noscript>This app needs JavaScript.</noscript>
    <div id="root"></div>
    <div id="start"></div>
    <script id="files" type="application/json">${JSON.stringify(given)}</script>
    <script>${readFileSync(path.join(__dirname, 'page', 'start.js'), 'utf8')}</script>
  </body>
</html>
`,
);
