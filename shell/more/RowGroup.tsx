import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { scale } from '@/ui/base/scale';
import { Text } from '@/ui/base/Text';
import { Card } from '@/ui/surface/Card';
import { IconChip } from '@/ui/surface/IconChip';

import type { MoreTool } from './tools';

interface RowGroupProps {
  tools: readonly MoreTool[];
  onOpen: (tool: MoreTool) => void;
}

export function RowGroup({ tools, onOpen }: RowGroupProps) {
  const { t } = useTranslation();
  return (
    <Card lifted padding={0} style={styles.card}>
      {tools.map((tool, index) => (
        <View key={tool.key}>
          {index > 0 && <View style={styles.line} />}
          <ToolRow
            tool={tool}
            title={t(`more.tools.${tool.key}.title`)}
            desc={t(`more.tools.${tool.key}.desc`)}
            onPress={() => onOpen(tool)}
          />
        </View>
      ))}
    </Card>
  );
}

interface ToolRowProps {
  tool: MoreTool;
  title: string;
  desc: string;
  onPress: () => void;
}

function ToolRow({ tool, title, desc, onPress }: ToolRowProps) {
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <IconChip name={tool.icon} size={CHIP} background={colors[tool.tint]} color={colors[tool.ink]} />
      <View style={styles.words}>
        <Text size="title" weight="extrabold">
          {title}
        </Text>
        <Text size="small" color={colors.muted}>
          {desc}
        </Text>
      </View>
      <Icon name="chevron_right" size={20} color={colors.faint} />
    </Pressable>
  );
}

const CHIP = scale(40);
const styles = themedStyleSheet((palette) => ({
  card: { overflow: 'hidden' },
  line: { height: 1, marginStart: 14 + CHIP + 12, backgroundColor: palette.borderSoft },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 11,
    paddingHorizontal: 14,
    borderRadius: radius.md,
  },
  pressed: { opacity: 0.85 },
  words: { flex: 1, gap: 2 },
}));
