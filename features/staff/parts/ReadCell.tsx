import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  label: string;
  /** A text, or what draws the value. */
  children: ReactNode;
}

/** A fact under its name. */
export function ReadCell({ label, children }: Props) {
  return (
    <View style={styles.cell}>
      <Text size="micro" weight="bold" tracking={0.4} color={colors.muted}>
        {label.toUpperCase()}
      </Text>
      {typeof children === 'string' ? <Text weight="extrabold">{children || '—'}</Text> : children}
    </View>
  );
}

const styles = themedStyleSheet(() => ({ cell: { gap: 5 } }));
