import { ctx as screens } from 'expo-router/_ctx';

type Load = (path: string | string[]) => Promise<unknown>;
const bundler = globalThis as { __loadBundleAsync?: Load };
const load = bundler.__loadBundleAsync;

// The web build names several scripts where a screen needs what it shares with others: see scripts/firstLoad.js.
// The screen's own comes last: as soon as it is there, somebody may draw the screen.
if (load) {
  bundler.__loadBundleAsync = async (path) => {
    for (const script of [path].flat()) await load(script);
  };
}

/** One after the other, behind whatever the user does: then each opens at once, also without a connection. */
export async function loadAllScreens(): Promise<void> {
  for (const screen of screens.keys()) await screens(screen);
}
