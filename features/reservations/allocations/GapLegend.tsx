import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

/** What the bars beside free times mean. */
export function GapLegend() {
  const { t } = useTranslation();
  return (
    <View style={styles.legend}>
      <Entry color={colors.greenDeep} label={t('planner.legendWholeRun')} />
      <Entry color={colors.accentInk} label={t('planner.legendShared')} />
    </View>
  );
}

const Entry = ({ color, label }: { color: string; label: string }) => (
  <View style={styles.entry}>
    <View style={[styles.bar, { backgroundColor: color }]} />
    <Text size="caption" color={colors.muted}>
      {label}
    </Text>
  </View>
);

const styles = themedStyleSheet(() => ({
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 16, rowGap: 6 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  bar: { width: 4, height: 12, borderRadius: 2 },
}));
