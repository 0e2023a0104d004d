/** Tells which one of several buttons is chosen. Browsers know buttons only as pressed or not. */
export const chosenState = (chosen?: boolean) => ({
  accessibilityState: { selected: chosen },
  'aria-pressed': chosen,
});
