import { View } from 'react-native';

import { Card, IconChip, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet, themedValue } from '@/theme';

interface Payment {
  title: string;
  when: string;
  amount: string;
  icon: IconName;
  chip: { background: string; color: string };
}

const payments = themedValue((palette): Payment[] => {
  const gold = { background: palette.tintGold, color: palette.accentInk };
  return [
    {
      title: 'Club Café — Lunch',
      when: 'Today · 1:24 PM',
      amount: '-185',
      icon: 'restaurant',
      chip: gold,
    },
    {
      title: 'Juice Bar',
      when: 'Today · 10:02 AM',
      amount: '-60',
      icon: 'local_cafe',
      chip: { background: palette.tintBlue, color: palette.blue },
    },
    {
      title: 'Wallet top-up',
      when: 'Yesterday · 6:40 PM',
      amount: '+1,000',
      icon: 'add_card',
      chip: { background: palette.tintGreen, color: palette.green },
    },
    {
      title: 'Pro Shop — Cap',
      when: 'Jun 21 · 4:15 PM',
      amount: '-220',
      icon: 'storefront',
      chip: gold,
    },
    {
      title: 'Pool — Day pass',
      when: 'Jun 20 · 9:10 AM',
      amount: '-150',
      icon: 'pool',
      chip: { background: palette.tintPurple, color: palette.purple },
    },
    {
      title: 'Tennis court — 1h',
      when: 'Jun 19 · 5:30 PM',
      amount: '-130',
      icon: 'sports_tennis',
      chip: gold,
    },
  ];
});

export function SpendingHistory() {
  return (
    <Card bordered={false}>
      <View style={styles.head}>
        <Text size="caption" weight="extrabold" tracking={1.2} accessibilityRole="header">
          SPENDING HISTORY
        </Text>
        <Text size="small" weight="bold" color={colors.accentInk}>
          See all
        </Text>
      </View>
      {payments.map(({ title, when, amount, icon, chip }, index) => (
        <View key={title} style={[styles.row, index > 0 && styles.divided]}>
          <IconChip name={icon} size={38} {...chip} />
          <View style={styles.words}>
            <Text weight="bold">{title}</Text>
            <Text size="caption" color={colors.muted}>
              {when}
            </Text>
          </View>
          <Text weight="extrabold" color={amount.startsWith('+') ? colors.green : colors.red}>
            {amount}
          </Text>
        </View>
      ))}
    </Card>
  );
}

const styles = themedStyleSheet((palette) => ({
  head: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 11 },
  divided: { borderTopWidth: 1, borderTopColor: palette.borderSoft },
  words: { flex: 1, gap: 1 },
}));
