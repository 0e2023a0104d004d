/*
 * Presents "nothing here" as a `StateCard` in neutral colours, with an inbox icon unless another
 * is given and the hint as its body.
 */
import type { IconName } from '@/ui/base/Icon';
import { colors } from '@/theme';

import { StateCard } from './StateCard';

interface Props {
  icon?: IconName;
  title: string;
  hint?: string;
  compact?: boolean;
}

export function EmptyState({ icon = 'inbox', title, hint, compact = false }: Props) {
  return (
    <StateCard
      icon={icon}
      tint={colors.tintNeutral}
      ink={colors.brandInk}
      title={title}
      body={hint}
      compact={compact}
    />
  );
}
