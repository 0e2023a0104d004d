import { View } from 'react-native';

import type { DevPlanNote } from '@/data/plans/development/document';
import { Icon, Text, toneColors } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { radius } from '@/theme';

import { Bullets } from '../Bullets';

interface Props {
  icon: IconName;
  title: string;
  tone: 'positive' | 'info';
  items: readonly DevPlanNote[];
}

/** Advice for beside the training. Without any it draws nothing. */
export function TipPanel({ icon, title, tone, items }: Props) {
  const { color, background } = toneColors(tone);
  if (items.length === 0) return null;
  return (
    <View style={{ gap: 10, padding: 14, borderRadius: radius.lg, backgroundColor: background }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        <Icon name={icon} size={18} color={color} />
        <Text accessibilityRole="header" weight="extrabold" color={color}>
          {title}
        </Text>
      </View>
      <Bullets ink={color} items={items.map((item) => ({ title: item.title, text: item.detail }))} />
    </View>
  );
}
