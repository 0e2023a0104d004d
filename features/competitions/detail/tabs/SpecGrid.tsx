import { View } from 'react-native';

import { Icon, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

export interface SpecItem {
  icon: IconName;
  label: string;
  /** Empty when it isn't known. */
  value: string;
  /** Takes a row of its own. */
  wide?: boolean;
}

/** What is known of something, two to a row. */
export function SpecGrid({ specs }: { specs: readonly SpecItem[] }) {
  return (
    <View style={styles.grid}>
      {specs.map(({ icon, label, value, wide }) => (
        <View key={label} accessible style={[styles.spec, wide && styles.wide]}>
          <View style={styles.label}>
            <Icon name={icon} size={14} color={colors.faint} />
            <Text size="micro" weight="bold" color={colors.muted} numberOfLines={1} style={styles.word}>
              {label.toUpperCase()}
            </Text>
          </View>
          <Text size="small" weight="extrabold" numberOfLines={wide ? undefined : 2}>
            {value || '—'}
          </Text>
        </View>
      ))}
    </View>
  );
}

const GAP = 8;

const styles = themedStyleSheet((palette) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, marginTop: 12 },
  spec: {
    flexBasis: '45%',
    flexGrow: 1,
    // A last one without a neighbour stays as wide as the others.
    maxWidth: '48.8%',
    gap: 4,
    padding: 11,
    borderWidth: 1,
    borderColor: palette.borderSoft,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
  wide: { flexBasis: '100%', maxWidth: '100%' },
  label: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  word: { flexShrink: 1 },
}));
