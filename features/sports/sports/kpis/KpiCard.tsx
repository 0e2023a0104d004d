import { View } from 'react-native';

import type { Kpi } from '@/data/kpis/records';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, IconChip, Pill, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';
import { IconButton } from '@/ui/base/IconButton';
import { PressableRow } from '@/ui/dashboard/PressableRow';

interface Props {
  kpi: Kpi;
  onOpen: () => void;
  onMenu?: () => void;
}

export function KpiCard({ kpi: { name, sport, category }, onOpen, onMenu }: Props) {
  const { t } = useTranslation();
  return (
    <Card lifted padding={0} style={styles.card}>
      <PressableRow onPress={onOpen} a11yLabel={t('sports.a11y.openKpi', { name })} style={styles.kpi}>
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
      </PressableRow>
      {onMenu && (
        <IconButton
          icon="more_vert"
          label={t('sports.a11y.kpiActions', { name })}
          onPress={onMenu}
          color={colors.mutedAlt}
          style={styles.menu}
        />
      )}
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  card: { flexDirection: 'row', alignItems: 'center' },
  kpi: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  words: { flex: 1, gap: 5 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  menu: { marginEnd: 2 },
}));
