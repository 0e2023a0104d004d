/** Tells which one of several buttons is chosen. */
export const chosenState = (chosen?: boolean) => ({ accessibilityState: { selected: chosen } });
