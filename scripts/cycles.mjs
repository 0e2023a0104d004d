// Files that import each other in a circle work until one of them runs too early. The linter can tell, but takes
// minutes for what one walk through all files finds in a second. And two names that differ by a capital only are one
// on a Mac or Windows: there an import takes the wrong file.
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

// Types are gone when the app runs, and what is loaded later comes when its asker is complete.
const IMPORT = /^(?:import|export)\s(?!type\b)(?:[^;'"]*?\sfrom\s)?['"]([^'"]+)['"]/gm;
const ENDINGS = ['.ts', '.tsx', '.web.ts', '.web.tsx', '/index.ts', '/index.tsx'];

function importsOf(file) {
  const named = [...readFileSync(path.join(root, file), 'utf8').matchAll(IMPORT)].map(([, name]) => name);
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

for (const circle of circles) console.error(circle.join('\n  → '));
for (const name of alike)
  console.error(`${name} and ${byLetters.get(name.toLowerCase())} differ by capitals only`);
console.log(`${files.size} files, ${circles.length} circles, ${alike.length} names alike`);
process.exitCode = circles.length + alike.length > 0 ? 1 : 0;
