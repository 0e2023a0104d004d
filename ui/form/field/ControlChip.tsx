import type { IconName } from '@/ui/base/Icon';
import { IconChip } from '@/ui/surface/IconChip';
import { colors } from '@/theme';

interface Props {
  icon: IconName;
  tone?: 'navy' | 'gold';
  size?: number;
}

/** The small tinted tile at the end of a control: an arrow, a clock, a calendar. */
export function ControlChip({ icon, tone = 'navy', size = 30 }: Props) {
  const gold = tone === 'gold';
  return (
    <IconChip
      name={icon}
      size={size}
      iconSize={Math.round(size * 0.6)}
      rounded={9}
      color={gold ? colors.accentInk : colors.brandInk}
      background={gold ? colors.tintGold : colors.tintNavy}
    />
  );
}
