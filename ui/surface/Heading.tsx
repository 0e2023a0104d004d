import type { ReactNode } from 'react';
import { View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

interface Props {
  icon: IconName;
  color?: string;
  title: string;
  /** What can be done about it, beside it. */
  children?: ReactNode;
}

/** Begins a part of a tab. */
export function Heading({ icon, color = colors.brandInk, title, children }: Props) {
  return (
    <View style={styles.heading}>
      <Icon name={icon} size={18} color={color} />
      <Text size="title" weight="extrabold" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {children && <View style={styles.action}>{children}</View>}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 6 },
  title: { flexShrink: 1 },
  action: { flex: 1, flexDirection: 'row', minWidth: 140, maxWidth: 180, marginStart: 'auto' },
}));
