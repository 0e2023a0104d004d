import { Button } from '@/ui/base/Button';
import type { IconName } from '@/ui/base/Icon';

interface Props {
  label: string;
  look?: 'filled' | 'outlined' | 'danger';
  icon?: IconName;
  disabled?: boolean;
  onPress: () => void;
}

const LOOKS = { filled: 'navy', outlined: 'ghost', danger: 'danger' } as const;

/** A button as wide as its dialog. */
export const DialogButton = ({ look = 'filled', ...button }: Props) => (
  <Button {...button} look={LOOKS[look]} style={{ minHeight: 46, borderRadius: 15 }} />
);
