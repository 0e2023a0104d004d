/*
 * Draws a centred card of icon, title, optional body and the caller's children, and hands the same
 * words to useAnnouncement.
 */
import type { ReactNode } from 'react';

import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { useAnnouncement } from '@/ui/base/useAnnouncement';
import { Card } from '@/ui/surface/Card';
import { IconChip } from '@/ui/surface/IconChip';
import { colors, radius, themedStyleSheet } from '@/theme';

interface Props {
  icon: IconName;
  tint: string;
  ink: string;
  title: string;
  body?: string;
  /**
   * Takes the vertical padding from 40 to 24 and the chip from 48 to 40.
   */
  compact: boolean;
  children?: ReactNode;
}

/** What stands in the place of content that isn't there. */
export function StateCard({ icon, tint, ink, title, body, compact, children }: Props) {
  // An empty body counts as none, here and in the drawing. Title "No teams" with body "Add one"
  // becomes "No teams. Add one".
  useAnnouncement(body ? `${title}. ${body}` : title);
  return (
    <Card style={[styles.card, { paddingVertical: compact ? 24 : 40 }]}>
      <IconChip name={icon} size={compact ? 40 : 48} rounded={radius.xl} background={tint} color={ink} />
      <Text align="center" weight="extrabold">
        {title}
      </Text>
      {body ? (
        <Text align="center" size="small" color={colors.muted} style={styles.body}>
          {body}
        </Text>
      ) : null}
      {children}
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  card: { alignItems: 'center', gap: 9 },
  body: { maxWidth: 300, lineHeight: 18 },
}));
