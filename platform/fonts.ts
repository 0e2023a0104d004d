import { loadAsync } from 'expo-font';

import type { Fonts } from './fonts.types';
import { whenIdle } from './whenIdle';

/** Resolves when the first screen can be drawn; the other faces follow. Letters that a face lacks are the phone's own. */
export async function loadFonts({ files, first }: Fonts): Promise<void> {
  const load = async (inFirst: boolean) => {
    const wanted = Object.entries(files).filter(([name]) => first.has(name) === inFirst);
    // Without its faces the app still works.
    await loadAsync(Object.fromEntries(wanted)).catch((error) => console.warn('Font load error', error));
  };
  await load(true);
  whenIdle(() => void load(false));
}
