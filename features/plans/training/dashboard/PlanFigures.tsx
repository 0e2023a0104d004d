import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { CountTile, CountTiles, Eyebrow, Line, Lines, ProgressBar, Text, TonePill } from '@/shell/uiKit';
import { colors } from '@/theme';

import type { PlansOverview } from '../records/dashboard';
import { statusTone } from '../words';

const TILES = [
  { key: 'activePlans', icon: 'event_available', tone: 'positive' },
  { key: 'pendingPlans', icon: 'hourglass_top', tone: 'warning' },
  { key: 'totalWeeks', icon: 'calendar_month', tone: 'info' },
  { key: 'coaches', icon: 'sports', tone: 'neutral' },
  { key: 'totalRequests', icon: 'list_alt', tone: 'info' },
  { key: 'aiPlans', icon: 'smart_toy', tone: 'positive' },
] as const;

export function PlanFigures({ summary, byStatus, bySport }: PlansOverview) {
  const { t } = useTranslation();
  const most = Math.max(1, ...bySport.map(({ count }) => count));
  return (
    <>
      <CountTiles>
        {TILES.map(({ key, ...tile }) => (
          <CountTile key={key} {...tile} label={t(`trainingPlanner.dashboard.${key}`)} value={summary[key]} />
        ))}
      </CountTiles>
      {byStatus.some(({ count }) => count > 0) && (
        <>
          <Eyebrow label={t('trainingPlanner.dashboard.byStatus')} />
          <Lines>
            {byStatus.map(({ status, count, percent }, index) => (
              <Line key={index} end={count}>
                <View style={styles.share}>
                  <TonePill label={t.code('trainingPlanner.status', status)} tone={statusTone(status)} />
                </View>
                <Text size="small" color={colors.muted}>
                  {t('trainingPlanner.dashboard.percentOfTotal', { percent: Math.round(percent) })}
                </Text>
              </Line>
            ))}
          </Lines>
        </>
      )}
      {bySport.length > 0 && (
        <>
          <Eyebrow label={t('trainingPlanner.dashboard.bySport')} />
          <Lines>
            {bySport.map(({ sport, count }, index) => (
              <Line key={index} end={count}>
                <Text size="small" weight="bold" numberOfLines={1} style={styles.share}>
                  {sport}
                </Text>
                <ProgressBar pct={(count / most) * 100} color={colors.brandInk} style={styles.share} />
              </Line>
            ))}
          </Lines>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ share: { flex: 1 } });
