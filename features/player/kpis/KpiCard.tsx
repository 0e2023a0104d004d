import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Icon, MetaLine, ProgressBar, RowCard, Text, TonePill } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { scoreLabel } from './records';
import type { PlayerKpi } from './records';

interface Props {
  kpi: PlayerKpi;
  onOpen: (kpi: PlayerKpi) => void;
}

export function KpiCard({ kpi, onOpen }: Props) {
  const { t } = useTranslation();
  const { category, description, percent, lastEvaluated, notes } = kpi;
  const name = kpi.name || t('player.kpis.kpi');
  return (
    <RowCard onPress={() => onOpen(kpi)} accessibilityHint={t('player.kpis.viewDetails')}>
      <View style={styles.line}>
        <Text weight="extrabold" numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        {category !== '' && <TonePill tone="neutral" label={category} />}
        <Text weight="extrabold" color={colors.brandInk}>
          {scoreLabel(kpi)}
        </Text>
        <Icon name="chevron_right" size={20} color={colors.mutedAlt} />
      </View>
      {description !== '' && description !== name && (
        <Text size="small" color={colors.muted}>
          {description}
        </Text>
      )}
      <ProgressBar pct={percent} track={colors.borderSoft} />
      <View style={styles.facts}>
        <MetaLine
          icon="calendar_today"
          text={
            lastEvaluated
              ? t('player.kpis.lastEvaluated', { date: longDate(lastEvaluated) })
              : t('player.kpis.notEvaluated')
          }
        />
        {notes.length > 0 && (
          <TonePill
            tone="warning"
            icon="sticky_note_2"
            label={t('player.kpis.notes', { count: notes.length })}
          />
        )}
      </View>
    </RowCard>
  );
}

const styles = themedStyleSheet(() => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    rowGap: 6,
  },
}));
