import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Card, IconChip, Text } from '@/shell/uiKit';
import type { IconName, ToneColors } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  icon: IconName;
  look: ToneColors;
  title: string;
  /** Empty lines aren't shown. */
  lines: readonly string[];
  /** Its facts, in a row. */
  children: ReactNode;
}

/** One line of a journal. */
export function Entry({ icon, look, title, lines, children }: Props) {
  return (
    <Card padding={13} style={styles.entry}>
      <IconChip name={icon} size={38} {...look} />
      <View style={styles.words}>
        {title !== '' && <Text weight="extrabold">{title}</Text>}
        {lines.filter(Boolean).map((line, index) => (
          <Text key={index} size="small" color={colors.muted}>
            {line}
          </Text>
        ))}
        <View style={styles.facts}>{children}</View>
      </View>
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  entry: { flexDirection: 'row', gap: 11 },
  words: { flex: 1, gap: 3 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 7, marginTop: 4 },
}));
