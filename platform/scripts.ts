/** Whether screens and texts come one by one. A phone has them all from the start. */
export const COME_APART = false;

export function loadBeforeAreas(_task: () => Promise<void>): void {}

export async function loadAllScreens(): Promise<void> {}

/** Nothing to wait for. */
export function useScreenScript(_path: string): void {}
