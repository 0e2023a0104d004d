import { StyleSheet, View } from 'react-native';

import { MEDAL_TYPES } from '@/core/words/medals';
import type { MedalCounts } from '@/core/words/medals';
import { useTranslation } from '@/i18n/useTranslation';
import { heardAs, Text } from '@/shell/uiKit';
import { colors } from '@/theme';

import { medalLabel } from '../medals';
import { MedalDot } from './MedalCount';

interface Props {
  counts: MedalCounts;
  onNavy?: boolean;
  compact?: boolean;
}

/** How many of each. */
export function MedalTally({ counts, onNavy = false, compact = false }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      {MEDAL_TYPES.map((medal) => {
        const label = medalLabel(medal, t);
        return (
          <View key={medal} {...heardAs(`${counts[medal]} ${label}`)} style={styles.cell}>
            <MedalDot medal={medal} />
            <Text
              size={compact ? 'title' : 'heading'}
              weight="extrabold"
              color={onNavy ? colors.onBrand : colors.ink}
            >
              {counts[medal]}
            </Text>
            <Text
              size="micro"
              weight="bold"
              color={onNavy ? colors.onBrandFaint : colors.muted}
              numberOfLines={1}
            >
              {label.toUpperCase()}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', gap: 2 },
});
