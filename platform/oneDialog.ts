let isOpen = false;

/**
 * Opens a dialog of the phone's that chooses files. A second tap before it stands chooses none: the phone would refuse
 * it as a failure, or open another one behind the first.
 */
export async function oneDialog<Chosen>(open: () => Promise<Chosen[]>): Promise<Chosen[]> {
  if (isOpen) return [];
  isOpen = true;
  try {
    return await open();
  } finally {
    isOpen = false;
  }
}
