import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Icon, Legend } from '@/shell/uiKit';

import type { SlotState } from '../records/availability';
import { stateLabel, stateLook } from './states';

export function StateLegend({ states }: { states: readonly SlotState[] }) {
  const { t } = useTranslation();
  return (
    <Legend
      entries={states.map((state) => ({ label: stateLabel(state, t), mark: <Swatch state={state} /> }))}
    />
  );
}

function Swatch({ state }: { state: SlotState }) {
  const { tint, accent, glyph } = stateLook(state);
  return (
    <View style={[styles.swatch, { backgroundColor: tint, borderColor: accent }]}>
      {glyph && <Icon name={glyph} size={9} color={accent} />}
    </View>
  );
}

const styles = StyleSheet.create({
  swatch: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
  },
});
