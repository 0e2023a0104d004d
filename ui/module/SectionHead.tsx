import type { ReactNode } from 'react';
import { View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { IconChip } from '@/ui/surface/IconChip';
import { Pill } from '@/ui/surface/Pill';

interface Props {
  icon?: IconName;
  title: string;
  subtitle?: string;
  /** How much it lists: a number in a pill, or in words. */
  count?: number | string;
  /** At its end: what can be done about the section. */
  children?: ReactNode;
}

/** Begins a section of a tool. */
export function SectionHead({ icon, title, subtitle, count, children }: Props) {
  const told = typeof count === 'string' && (
    <Text size="small" weight="bold" color={colors.muted}>
      {count}
    </Text>
  );
  return (
    <View style={styles.head}>
      {icon ? (
        <IconChip name={icon} size={30} rounded={9} background={colors.navy} color={colors.gold} />
      ) : (
        <View style={styles.bar} />
      )}
      <View style={styles.title}>
        <View style={styles.line}>
          <Text accessibilityRole="header" size="title" weight="extrabold" style={styles.name}>
            {title}
          </Text>
          {told}
        </View>
        {subtitle && (
          <Text size="small" color={colors.muted}>
            {subtitle}
          </Text>
        )}
      </View>
      {typeof count === 'number' && <Count>{count}</Count>}
      {children && <View>{children}</View>}
    </View>
  );
}

/** How many things a section lists. */
export const Count = ({ children }: { children: number }) => (
  <Pill
    label={children}
    color={colors.accentInk}
    background={colors.tintGold}
    style={{ alignSelf: 'center' }}
  />
);

/** A small label above a group of tiles or lines. */
export function Eyebrow({ icon, label, children }: Pick<Props, 'icon' | 'children'> & { label: string }) {
  return (
    <View style={styles.eyebrow}>
      {icon ? <Icon name={icon} size={16} color={colors.accentInk} /> : <View style={styles.tick} />}
      <Text
        accessibilityRole="header"
        size="caption"
        weight="bold"
        tracking={0.8}
        color={colors.inkSoft}
        style={styles.title}
      >
        {label.toUpperCase()}
      </Text>
      {children}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 6 },
  title: { flex: 1 },
  // Where a button leaves no room for both, the number has a line of its own: a narrower title would break in a word.
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
  },
  name: { flexShrink: 1 },
  bar: { alignSelf: 'stretch', width: 3, borderRadius: 2, backgroundColor: palette.gold },
  eyebrow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tick: { width: 3, height: 12, borderRadius: 2, backgroundColor: palette.gold },
}));
