import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/ui/base/Button';
import type { IconName } from '@/ui/base/Icon';

interface Props extends Omit<ComponentProps<typeof Button>, 'look' | 'pill' | 'value'> {
  icon: IconName;
  tone?: 'navy' | 'ghost';
  /** Beside others it takes an equal part of the row. */
  shares?: boolean;
}

/** What can be done about a section: add, export, start. */
export const PrimaryAction = ({ tone, shares = false, busy = false, disabled, style, ...button }: Props) => (
  <Button
    {...button}
    pill
    look={tone}
    busy={busy}
    disabled={disabled || busy}
    style={[shares && styles.shares, style]}
  />
);

const styles = StyleSheet.create({ shares: { flex: 1 } });
