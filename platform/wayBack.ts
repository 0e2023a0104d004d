/** A phone's own way back closes the uppermost layer by itself. */
export function useBackCloses(_open: boolean, _close: () => void): void {}
