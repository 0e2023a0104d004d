import type { IconName } from '@/ui/base/Icon';
import { toneColors } from '@/ui/sheet/tones';
import type { Tone } from '@/ui/sheet/tones';
import { Pill } from '@/ui/surface/Pill';

interface Props {
  label: string | number;
  /** From the status's code, never from its translated word. */
  tone: Tone;
  icon?: IconName;
  dot?: boolean;
}

/** A status in the colours of its meaning. */
export function TonePill({ label, tone, icon, dot = false }: Props) {
  const { color, background } = toneColors(tone);
  return (
    <Pill
      label={label}
      color={color}
      background={background}
      icon={icon}
      dotColor={dot ? color : undefined}
      numberOfLines={1}
    />
  );
}
