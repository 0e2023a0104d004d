import type { IconName } from '@/ui/base/Icon';
import { useAfterClosing } from '@/ui/base/ModalLayer';

import type { Tone } from './tones';

export interface SheetAction {
  /** Unique within its list. */
  label: string;
  /** Says more than the label. */
  accessibilityLabel?: string;
  onPress: () => void;
  icon?: IconName;
  /** A footer's button is "ghost", "danger", "gold" or "navy"; a menu's row is "danger" or a tone. */
  tone?: Tone | 'ghost' | 'danger' | 'gold' | 'navy';
  /** Shown in menus. */
  subtitle?: string;
  disabled?: boolean;
  /** What it began is still under way; for a footer's button. */
  busy?: boolean;
  /** Runs at once, and the sheet stays. Others run when the sheet has closed. */
  keepOpen?: boolean;
}

/** What a sheet's buttons do: most actions open something of their own, which needs the screen to be free. */
export function useSheetActions(onClose: () => void) {
  const { defer, run } = useAfterClosing();
  const choose = ({ onPress, keepOpen }: Pick<SheetAction, 'onPress' | 'keepOpen'>) => {
    if (keepOpen) return onPress();
    defer(onPress);
    onClose();
  };
  return { choose, runChosen: run };
}
