/** By then it covers the screen, or will never come. */
const COMING = 1000;

let begun = -Infinity;

/**
 * Opens a dialog of the phone's that chooses files. A second tap before it stands chooses none: the phone would refuse
 * it as a failure, or open another one behind the first.
 */
export async function oneDialog<Chosen>(open: () => Promise<Chosen[]>): Promise<Chosen[]> {
  if (performance.now() - begun < COMING) return [];
  begun = performance.now();
  try {
    return await open();
  } finally {
    begun = -Infinity;
  }
}
