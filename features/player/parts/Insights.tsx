import { View } from 'react-native';

import { Card, IconChip, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Insight {
  icon?: IconName;
  label?: string;
  text: string;
}

/** What the club makes of a player's figures. */
export function Insights({ rows }: { rows: readonly Insight[] }) {
  const said = rows.filter(({ text }) => text !== '');
  if (said.length === 0) return null;
  return (
    <Card accent={colors.gold} style={styles.card}>
      {said.map(({ icon, label, text }, index) => (
        <View key={index} style={styles.row}>
          {icon && <IconChip name={icon} size={30} color={colors.accentInk} background={colors.tintGold} />}
          <View style={styles.words}>
            {label !== undefined && (
              <Text size="micro" weight="bold" tracking={0.4} color={colors.muted}>
                {label.toUpperCase()}
              </Text>
            )}
            <Text size="small" weight="semibold">
              {text}
            </Text>
          </View>
        </View>
      ))}
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  card: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 1 },
}));
