/** Phones give the focus back by themselves. */
export function useFocusReturn(_open: boolean): void {}
