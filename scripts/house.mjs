// What keeps the house in order and the linter can't tell, or only in minutes:
// - Files that import each other in a circle work until one of them runs too early.
// - Two names that differ by a capital only are one on a Mac or Windows, where an import then takes the wrong file.
// - `data/` is for what several need: a folder with one user belongs to that user.
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

const root = path.resolve(path.dirname(fileURLToPath(import.meta.url)), '..');
const listed = execFileSync('git', ['ls-files', '-co', '--exclude-standard', '*.ts', '*.tsx'], { cwd: root });
const files = new Set(
  String(listed)
    .split('\n')
    .filter((file) => file && existsSync(path.join(root, file))),
);

const IMPORT = /^(?:import|export)\s(?:[^;'"]*?\sfrom\s)?['"]([^'"]+)['"]/gm;
// Types are gone when the app runs, and what is loaded later comes when its asker is complete.
const LOADING = /^(?:import|export)\s(?!type\b)(?:[^;'"]*?\sfrom\s)?['"]([^'"]+)['"]/gm;
const ENDINGS = ['.ts', '.tsx', '.web.ts', '.web.tsx', '/index.ts', '/index.tsx'];

function importsOf(file, imports = LOADING) {
  const named = [...readFileSync(path.join(root, file), 'utf8').matchAll(imports)].map(([, name]) => name);
  return named.flatMap((name) => {
    if (!/^(@\/|\.)/.test(name)) return [];
    const place = name.startsWith('@/') ? name.slice(2) : path.join(path.dirname(file), name);
    return ENDINGS.map((ending) => place + ending).filter((found) => files.has(found));
  });
}

const done = new Set();
const circles = [];

function walk(file, way) {
  if (way.includes(file)) circles.push([...way.slice(way.indexOf(file)), file]);
  if (done.has(file) || way.includes(file)) return;
  for (const next of importsOf(file)) walk(next, [...way, file]);
  done.add(file);
}
for (const file of files) walk(file, []);

const names = new Set([...files].map((file) => file.replace(/(\/index)?(\.web)?\.tsx?$/, '')));
const byLetters = new Map([...names].map((name) => [name.toLowerCase(), name]));
const alike = [...names].filter((name) => byLetters.get(name.toLowerCase()) !== name);

/** An area, a folder of `data/`, or another room. */
const placeOf = (file) => file.split('/', /^(features|data)\//.test(file) ? 2 : 1).join('/');
const users = new Map();
for (const file of files) {
  if (/^features\/[^/]+$|\.test\.|(^|\/)testing\./.test(file)) continue;
  for (const used of importsOf(file, IMPORT).map(placeOf)) {
    if (!used.startsWith('data/') || used === placeOf(file)) continue;
    users.set(used, (users.get(used) ?? new Set()).add(placeOf(file)));
  }
}
const strays = [...users].filter(([, { size }]) => size === 1);

for (const circle of circles) console.error(circle.join('\n  → '));
for (const name of alike)
  console.error(`${name} and ${byLetters.get(name.toLowerCase())} differ by capitals only`);
for (const [folder, [user]] of strays) console.error(`${folder} is used by ${user} alone, and belongs there`);
console.log(
  `${files.size} files, ${circles.length} circles, ${alike.length} names alike, ${strays.length} strays in data/`,
);
process.exitCode = circles.length + alike.length + strays.length > 0 ? 1 : 0;
