import type { ReactNode } from 'react';

import { Text } from '@/ui/base/Text';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  children: ReactNode;
  tone?: 'muted' | 'error';
  /** By which its control refers to it. */
  id?: string;
}

/** The one line under a control. An error is announced when it appears. */
export function FormHint({ children, tone = 'muted', id }: Props) {
  const isError = tone === 'error';
  return (
    <Text
      id={id}
      size="caption"
      weight="semibold"
      color={isError ? colors.red : colors.muted}
      role={isError ? 'alert' : undefined}
      style={styles.hint}
    >
      {children}
    </Text>
  );
}

const styles = themedStyleSheet(() => ({
  hint: { marginTop: 5 },
}));
