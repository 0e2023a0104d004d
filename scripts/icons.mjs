// Icons are drawn by a font that holds only those the app uses: a tenth of the whole set's size.
// `npm run icons -- sports_rugby sailing` adds two; without names it only writes both files anew.
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';

import subset from 'subset-font';

import { root } from './prepare.mjs';

const set = path.dirname(createRequire(import.meta.url).resolve('@expo/vector-icons/package.json'));
const whole = path.join(set, 'build/vendor/react-native-vector-icons');
const codes = JSON.parse(readFileSync(path.join(whole, 'glyphmaps/MaterialIcons.json'), 'utf8'));
const table = path.join(root, 'ui/base/glyphs.ts');

const present = [...readFileSync(table, 'utf8').matchAll(/^ {2}(\w+): '/gm)].map(([, name]) => name);
const names = [...new Set([...present, ...process.argv.slice(2)])].sort();
const glyphs = names.map((name) => {
  const code = codes[name.replaceAll('_', '-')];
  if (!code) throw new Error(`The set has no icon "${name}".`);
  return { name, code };
});

const rows = glyphs.map(({ name, code }) => `  ${name}: '\\u${code.toString(16)}',\n`).join('');
writeFileSync(
  table,
  `/** The app's icons, by the character that draws them. \`npm run icons -- NAME\` adds one, here and to the font. */
export const glyphs = {
${rows}};

export type IconName = keyof typeof glyphs;
`,
);

const text = String.fromCodePoint(...glyphs.map(({ code }) => code));
const font = await subset(readFileSync(path.join(whole, 'Fonts/MaterialIcons.ttf')), text, {
  targetFormat: 'truetype',
});
writeFileSync(path.join(root, 'assets/fonts/Icons.ttf'), font);
console.log(`${names.length} icons, ${Math.round(font.length / 1024)} KB`);
