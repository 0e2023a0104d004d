import { ctx as screens } from 'expo-router/_ctx';
import { use } from 'react';

import { whenIdle } from './whenIdle';

type Load = (path: string | string[]) => Promise<unknown>;
type Define = (module: unknown, id: number, needs: unknown) => void;
const bundler = globalThis as unknown as {
  __loadBundleAsync: Load;
  __d: Define;
  __r: (id: number) => unknown;
};
const { __loadBundleAsync: load, __d: define, __r: run } = bundler;
if (!load || !define || !run) {
  throw new Error('platform/scripts: the bundler has changed how it loads scripts');
}

/** Whether screens and texts come one by one. While the app is developed it is whole. */
export const COME_APART = !__DEV__;

let loadTexts = async () => {};
/** Sets what has to be there before the screen of an area, besides its scripts. */
export function loadBeforeAreas(task: () => Promise<void>): void {
  loadTexts = task;
}

let isAhead = false;
/** Asks for scripts that nobody waits for yet. */
export function ahead<T>(ask: () => T): T {
  isAhead = true;
  const asked = ask();
  isAhead = false;
  return asked;
}

/** What several screens share and hasn't come yet: the modules that are there may need it. */
const missing = new Set<string>();
async function loadShared(script: string): Promise<void> {
  missing.add(script);
  // Should they fail, the screen that needs them sees to it.
  await (script === 'texts' ? ahead(loadTexts) : load(script));
  missing.delete(script);
}

// The web build names all that a screen needs: see scripts/splitScripts.js. The screen's own script comes last: as soon
// as it is there, somebody may draw the screen.
bundler.__loadBundleAsync = async (path) => {
  const isWaitedFor = !isAhead;
  const needs = [path].flat();
  const own = needs.pop() ?? '';
  try {
    await Promise.all(needs.map(loadShared));
    await load(own);
  } catch (failure) {
    // Without a connection there is no telling.
    if (isWaitedFor) loadNewBuild().catch(() => {});
    throw failure;
  }
};

const buildOf = (page = '') => /entry-\w+/.exec(page)?.[0];
const build = buildOf(document.getElementById('files')?.innerHTML);
let left: string | undefined;
let hasAsked = false;

/** The scripts of a build are gone once another takes its place. Then the page is loaded anew, with its address. */
async function loadNewBuild(): Promise<void> {
  const page = await fetch(window.location.href, { cache: 'no-cache' });
  const next = buildOf(await page.text());
  // Each is left only once: a host may go on sending its page.
  left ??= sessionStorage.getItem('left-builds') ?? '';
  if (!build || !next || next === build || left.includes(build)) return;
  // For what isn't saved yet the browser asks, once. After a "no" this waits until it is.
  const isSaved = window.dispatchEvent(new Event('beforeunload', { cancelable: true }));
  if (!isSaved && hasAsked) return;
  hasAsked = true;
  sessionStorage.setItem('left-builds', left + build);
  window.location.reload();
}

/** Those on their way, and `null` for those that are there. */
const scripts = new Map<string, Promise<void> | null>();

function scriptOf(screen: string): Promise<void> | null {
  const known = scripts.get(screen);
  if (known !== undefined) return known;
  // What has come with another screen is there at once; the router looks in the same place.
  const { _result: coming } = screens(screen) as { _result?: unknown };
  const script =
    coming instanceof Promise
      ? coming.then(
          () => void scripts.set(screen, null),
          // Tried again as long as somebody waits for it.
          () => new Promise((resolve) => setTimeout(resolve, 1500)).then(() => void scripts.delete(screen)),
        )
      : null;
  scripts.set(screen, script);
  return script;
}

const pathOf = (screen: string) =>
  screen
    .slice(1)
    .replace(/\/\(\w+\)|\.tsx$/g, '')
    .replace(/\/index$/, '') || '/';

/** What has come after the start, and may not have run. */
const modules: number[] = [];
if (COME_APART) {
  const come = new Set([document.currentScript]);
  bundler.__d = (module, id, needs) => {
    come.add(document.currentScript);
    modules.push(id);
    define(module, id, needs);
  };
  // Many hosts send a page in place of a script that they don't have. To the bundler it would have come. Others, such as a
  // browser's extensions, load scripts too, which define no modules.
  document.addEventListener(
    'load',
    (event) => {
      if (!(event.target instanceof HTMLScriptElement) || come.has(event.target)) return;
      if (!event.target.src.includes('/_expo/')) return;
      event.stopPropagation();
      event.target.dispatchEvent(new Event('error'));
    },
    true,
  );
}

/** Modules run when they are first used, so a tap would wait for all that its answer is made of. */
async function runAhead(): Promise<void> {
  while (modules.length > 0) {
    await new Promise((idle) => whenIdle(idle));
    if (missing.size > 0) return;
    const end = performance.now() + 5;
    while (modules.length > 0 && performance.now() < end) run(modules.pop() ?? 0);
  }
}

/** One after the other, while the user does nothing: then each opens at once, also without a connection. */
export async function loadScreens(isWanted: (path: string) => boolean): Promise<void> {
  for (const screen of screens.keys()) {
    if (!isWanted(pathOf(screen))) continue;
    await ahead(() => scriptOf(screen));
    await runAhead();
  }
}

/** The script of the screen at that path, if it has yet to come. */
export function scriptAt(path: string): Promise<void> | null {
  const screen = screens.keys().find((one) => pathOf(one) === path);
  return screen ? scriptOf(screen) : null;
}

/** Waits for the script of the screen at that path. React may go on where it waited: then a second try is under way. */
export function useScreenScript(path: string): void {
  for (let script = scriptAt(path); script; script = scriptAt(path)) use(script);
}
