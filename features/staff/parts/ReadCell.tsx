import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Icon, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  icon?: IconName;
  label: string;
  /** A text, or what draws the value. */
  children: ReactNode;
}

/** A fact under its name. */
export function ReadCell({ icon, label, children }: Props) {
  return (
    <View style={styles.cell}>
      <View style={styles.label}>
        {icon && <Icon name={icon} size={15} color={colors.accentInk} />}
        <Text size="micro" weight="bold" tracking={0.4} color={colors.muted}>
          {label.toUpperCase()}
        </Text>
      </View>
      {typeof children === 'string' ? <Text weight="extrabold">{children || '—'}</Text> : children}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  cell: { gap: 5 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 5 },
}));
