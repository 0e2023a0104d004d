/*
 * Shows a tick box and its content as one pressable row. It keeps no state: a press calls
 * onToggle, and the box changes once the parent passes a new checked value.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Icon } from '@/ui/base/Icon';

import { authTheme } from '../look/authTheme';
import { ShortGoldFill } from './gold';

interface Props {
  checked: boolean;
  onToggle: () => void;
  /** "top" sets the box beside the first of several lines. */
  align?: 'center' | 'top';
  /**
   * Lies inside the pressable, so a press on plain text toggles the box as well.
   */
  children: ReactNode;
}

export function Checkbox({ checked, onToggle, align = 'center', children }: Props) {
  return (
    <Pressable
      onPress={onToggle}
      accessibilityRole="checkbox"
      aria-checked={checked}
      style={[styles.row, align === 'top' && styles.top]}
    >
      {checked ? (
        <ShortGoldFill style={[styles.box, align === 'top' && styles.lowered]}>
          <Icon name="check" size={15} color={authTheme.onGold} />
        </ShortGoldFill>
      ) : (
        <View style={[styles.box, styles.unticked, align === 'top' && styles.lowered]} />
      )}
      <View style={styles.content}>{children}</View>
    </Pressable>
  );
}

/**
 * Both forms of the box share one 20 by 20 style, so ticking doesn't shift the content. The row's
 * minimum of 44 gives the small box a larger touch area.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 11, minHeight: 44 },
  top: { alignItems: 'flex-start' },
  lowered: { marginTop: 1 },
  box: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
  unticked: { borderWidth: 1.5, borderColor: authTheme.checkboxOffBorder },
  content: { flex: 1 },
});
