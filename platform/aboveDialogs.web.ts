import type { View } from 'react-native';

/** For the `ref` of what takes no taps. Older browsers leave it below. */
export function liftAboveDialogs(view: View | null): void {
  const element = view as unknown as HTMLElement | null;
  if (!element?.showPopover) return;
  element.popover = 'manual';
  element.showPopover();
}
