/*
 * Two small lines of an icon beside text, which share a text style but differ in their ground and
 * in how they treat length. A fact is cut after two lines and has no ground of its own; a remark
 * has a filled box and takes all the lines it needs.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

interface MetaLineProps {
  icon: IconName;
  text: string;
  /** Of the icon. Its words are then darker than others: few such colours can be read. */
  color?: string;
}

/** One fact of a card: when, where, how many. */
export function MetaLine({ icon, text, color }: MetaLineProps) {
  return (
    <View style={styles.line}>
      <Icon name={icon} size={14} color={color ?? colors.muted} />
      <Text size="small" color={color ? colors.inkSoft : colors.muted} numberOfLines={2} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

interface NoteLineProps {
  icon?: IconName;
  tone?: 'muted' | 'warning';
  /**
   * Rendered inside a text element, so its words take on the ink and weight of the tone.
   */
  children: ReactNode;
}

/** A remark inside a card or a form. */
export function NoteLine({ icon = 'info', tone = 'muted', children }: NoteLineProps) {
  const warning = tone === 'warning';
  // One ink for both icon and words, so that they change together with the tone.
  const ink = warning ? colors.accentInk : colors.muted;
  return (
    <View style={[styles.note, warning && styles.warning]}>
      <Icon name={icon} size={16} color={ink} />
      <Text size="small" weight={warning ? 'bold' : 'medium'} color={ink} style={styles.text}>
        {children}
      </Text>
    </View>
  );
}

/**
 * The text may shrink below its natural width, and on the web it needs the minimum of 0 for that;
 * otherwise a long word would push the line out of its card.
 */
const styles = themedStyleSheet((palette) => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  text: { flexShrink: 1, minWidth: 0 },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 9,
    paddingVertical: 9,
    paddingHorizontal: 12,
    borderRadius: radius.md,
    backgroundColor: palette.canvasAlt,
  },
  warning: { backgroundColor: palette.tintGold },
}));
