import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  title: string;
  hint?: string;
  trailing?: ReactNode;
}

export const Section = ({ title, hint, trailing }: Props) => (
  <View style={styles.section}>
    <View style={styles.tick} />
    <View style={styles.words}>
      <Text accessibilityRole="header" size="title" weight="extrabold">
        {title}
      </Text>
      {hint ? (
        <Text size="small" color={colors.mutedAlt}>
          {hint}
        </Text>
      ) : null}
    </View>
    {trailing}
  </View>
);

const styles = themedStyleSheet((palette) => ({
  section: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  tick: { alignSelf: 'stretch', width: 3, borderRadius: 2, backgroundColor: palette.gold },
  words: { flex: 1, gap: 1 },
}));
