import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { Icon, InSight, Stripe, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

interface Props {
  title: string;
  open: boolean;
  onToggle: () => void;
  accent?: boolean;
  children: ReactNode;
}

export function Accordion({ title, open, onToggle, accent = false, children }: Props) {
  const ink = accent ? colors.accentInk : colors.muted;
  return (
    <InSight open={open} style={styles.card}>
      {accent && <Stripe color={colors.gold} />}
      <Pressable
        onPress={onToggle}
        accessibilityRole="button"
        accessibilityLabel={title}
        aria-expanded={open}
        style={({ pressed }) => [styles.head, pressed && styles.pressed]}
      >
        <Icon name={open ? 'expand_more' : 'chevron_right'} size={20} color={ink} />
        <Text weight="extrabold" color={accent ? ink : colors.ink} style={styles.title}>
          {title}
        </Text>
      </Pressable>
      {open && <View style={styles.body}>{children}</View>}
    </InSight>
  );
}

const styles = themedStyleSheet((palette) => ({
  card: {
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.lg,
    backgroundColor: palette.surface,
    overflow: 'hidden',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, padding: 12 },
  title: { flex: 1 },
  body: { gap: 14, padding: 14, borderTopWidth: 1, borderTopColor: palette.borderSoft },
  pressed: { opacity: 0.7 },
}));
