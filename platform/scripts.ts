/** Whether screens and texts come one by one. A phone has them all from the start. */
export const COME_APART = false;

export function loadBeforeAreas(_task: () => Promise<void>): void {}

export const ahead = <T>(ask: () => T): T => ask();

export async function loadScreens(_isWanted: (path: string) => boolean): Promise<void> {}

/** A phone has all scripts: there is nothing to wait for. */
export function useScreenScript(_path: string): void {}

export const scriptAt = (_path: string): Promise<void> | null => null;
