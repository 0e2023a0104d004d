// Renders each brand's vector sources to the pictures that the app and the stores take.
import { chromium } from '@playwright/test';
import { readFileSync } from 'node:fs';
import path from 'node:path';

import { browser, root } from './prepare.mjs';

const folderOf = (...names) => path.join(root, 'assets', 'brands', ...names);
const clubs = JSON.parse(readFileSync(folderOf('clubs.json'), 'utf8'));
/**
 * `art` is the share of the picture's side that the drawing may fill: 0.74 of 1024 leaves the
 * crest a box of about 758 pixels. Only a `filled` picture gets the brand's colour behind it; the
 * others stay transparent.
 */
const pictures = [
  { file: 'logo.png', source: 'crest', size: 512, art: 1 },
  { file: 'logo-mark.png', source: 'wordmark', size: 512, art: 1 },
  { file: 'icon.png', source: 'crest', size: 1024, art: 0.74, filled: true },
  // Android masks the outer third away.
  { file: 'icon-adaptive.png', source: 'crest', size: 1024, art: 0.56 },
  { file: 'splash.png', source: 'crest', size: 512, art: 0.96 },
  { file: 'favicon.png', source: 'crest', size: 64, art: 1 },
];

const program = await chromium.launch({ executablePath: browser() });
const page = await program.newPage();
for (const [id, { color }] of Object.entries(clubs)) {
  const folder = folderOf(id);
  for (const { file, source, size, art, filled } of pictures) {
    // Put into the page itself, the drawing needs no address to load from, and base64 keeps its
    // quotes from ending the attribute.
    const svg = readFileSync(path.join(folder, `${source}.svg`)).toString('base64');
    // The screenshot takes the viewport's size, and `vw` and `vh` below are measured by it.
    await page.setViewportSize({ width: size, height: size });
    await page.setContent(`<body style="margin:0;display:grid;place-items:center;height:100vh;
      background:${filled ? color : 'transparent'}">
      <img style="width:${art * 100}vw;height:${art * 100}vh;object-fit:contain" src="data:image/svg+xml;base64,${svg}"></body>`);
    // Without `omitBackground` the browser would lay white behind the transparent pictures.
    await page.screenshot({ path: path.join(folder, file), omitBackground: !filled });
  }
}
await program.close();
