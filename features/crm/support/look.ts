import type { IconName } from '@/shell/uiKit';
import { colors } from '@/theme';

interface PriorityLook {
  icon: IconName;
  color: string;
  background: string;
}

/** A priority that the app doesn't know looks like an ordinary one. */
export function priorityLook(priority: string): PriorityLook {
  switch (priority) {
    case 'urgent':
      return { icon: 'priority_high', color: colors.red, background: colors.tintRed };
    case 'high':
      return { icon: 'flag', color: colors.orange, background: colors.tintOrange };
    case 'low':
      return { icon: 'flag', color: colors.blue, background: colors.tintBlue };
    default:
      return { icon: 'flag', color: colors.accentInk, background: colors.tintGold };
  }
}
