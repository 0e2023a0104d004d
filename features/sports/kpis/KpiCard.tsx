import { View } from 'react-native';

import type { Kpi } from '@/data/kpis/records';
import { useTranslation } from '@/i18n/useTranslation';
import { IconChip, Pill, RowCard, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  kpi: Kpi;
  onOpen: () => void;
  onMenu?: () => void;
}

export function KpiCard({ kpi: { name, sport, category }, onOpen, onMenu }: Props) {
  const { t } = useTranslation();
  return (
    <RowCard
      onPress={onOpen}
      onLongPress={onMenu}
      accessibilityHint={t('sports.a11y.openKpi', { name })}
      actionsLabel={t('sports.a11y.kpiActions', { name })}
      style={styles.kpi}
    >
      <IconChip name="leaderboard" size={44} background={colors.tintNavy} color={colors.brandInk} />
      <View style={styles.words}>
        <Text weight="extrabold" numberOfLines={1}>
          {name}
        </Text>
        {sport || category ? (
          <View style={styles.tags}>
            {!!sport && <Pill label={sport} background={colors.tintNeutral} color={colors.inkSoft} />}
            {!!category && <Pill label={category} background={colors.tintGold} color={colors.accentInk} />}
          </View>
        ) : (
          <Text size="small" color={colors.muted}>
            {t('sports.tapForDetails')}
          </Text>
        )}
      </View>
    </RowCard>
  );
}

const styles = themedStyleSheet(() => ({
  kpi: { flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1, gap: 5 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
}));
