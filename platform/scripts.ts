/** A phone has the script of every screen from the start. */
export async function loadAllScreens(): Promise<void> {}
