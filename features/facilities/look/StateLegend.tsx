import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Icon, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { SlotState } from '../records/availability';
import { stateLabel, stateLook } from './states';

export function StateLegend({ states }: { states: readonly SlotState[] }) {
  const { t } = useTranslation();
  return (
    <View style={styles.legend}>
      {states.map((state) => {
        const { tint, accent, glyph } = stateLook(state);
        return (
          <View key={state} style={styles.entry}>
            <View style={[styles.swatch, { backgroundColor: tint, borderColor: accent }]}>
              {glyph && <Icon name={glyph} size={9} color={accent} />}
            </View>
            <Text size="caption" color={colors.mutedAlt}>
              {stateLabel(state, t)}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  legend: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  swatch: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
  },
}));
