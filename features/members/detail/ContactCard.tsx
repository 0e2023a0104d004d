import { Pressable, View } from 'react-native';

import { reach } from '@/shell/reach';
import { Card, Icon, IconChip, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  icon: IconName;
  label: string;
  /** As it is stored; it reads from the left in every language. */
  value: string;
  /** A "tel:" or "mailto:" address. */
  url: string;
  /** What a press does. */
  hint: string;
}

/** How to reach somebody, one tap away. */
export function ContactCard({ icon, label, value, url, hint }: Props) {
  return (
    <Card padding={0}>
      <Pressable
        onPress={() => reach(url)}
        accessibilityRole="button"
        accessibilityLabel={`${hint}: ${value}`}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <IconChip name={icon} color={colors.accentInk} background={colors.tintGold} />
        <View style={styles.words}>
          <Text size="micro" weight="bold" tracking={0.4} color={colors.muted}>
            {label.toUpperCase()}
          </Text>
          <Text weight="extrabold" color={colors.brandInk} style={styles.value}>
            {value}
          </Text>
        </View>
        <Icon name="chevron_right" size={20} color={colors.mutedAlt} />
      </Pressable>
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  words: { flex: 1, gap: 2 },
  value: { writingDirection: 'ltr' },
  pressed: { opacity: 0.7 },
}));
