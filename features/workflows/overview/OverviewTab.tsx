/*
 * Draws the report on requests: the total, a tile and a bar for each state, and the daily average
 * with its trend. OverviewTab reads the report and leaves waiting and failure to QueryBoundary;
 * Report and PerDay get loaded data and only lay it out. STATES drives both the tiles and the
 * bars, so its keys must be properties of the report as well as endings of translation keys.
 */
import { View } from 'react-native';

import { figure, grouped } from '@/core/words/numbers';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, CountTile, CountTiles, Icon, MiniBars, QueryBoundary, Sparkline, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { useRequestsReport } from '../hooks';
import { STATES } from '../parts/states';
import type { RequestsReport } from '../records/report';

/**
 * These are endings of translation keys such as 'workflows.daySun', not words to show. They label
 * the trend only when the report brings no labels, and their order then decides which point gets
 * which day, with Sunday first.
 */
const DAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'] as const;

/** How many requests there are, and what became of them. */
export function OverviewTab() {
  const { t } = useTranslation();
  const report = useRequestsReport();
  return (
    <QueryBoundary
      query={report}
      loadingLabel={t('workflows.loadingReport')}
      errorTitle={t('workflows.loadReportError')}
    >
      {report.data && <Report report={report.data} />}
    </QueryBoundary>
  );
}

function Report({ report }: { report: RequestsReport }) {
  const { t } = useTranslation();
  // The total is written once and shown twice, in the tile and beside the heading of the bars, so
  // both read alike.
  const total = grouped(report.total);
  return (
    <>
      <CountTiles>
        <CountTile icon="description" label={t('workflows.totalRequests')} value={total} />
      </CountTiles>
      <CountTiles>
        {STATES.map(({ key, icon, tone }) => (
          <CountTile
            key={key}
            icon={icon}
            tone={tone}
            label={t(`workflows.${key}`)}
            value={grouped(report[key])}
          />
        ))}
      </CountTiles>
      <Card style={styles.card}>
        <View style={styles.line}>
          <Text accessibilityRole="header" size="title" weight="extrabold" style={styles.title}>
            {t('workflows.classificationByRequests')}
          </Text>
          <Text size="title" weight="extrabold">
            {total}
          </Text>
        </View>
        <MiniBars
          height={156}
          data={STATES.map(({ key, color }) => ({
            label: t(`workflows.${key}`),
            value: report[key],
            color: colors[color],
          }))}
        />
      </Card>
      <PerDay report={report} />
    </>
  );
}

/**
 * The line is left out when the trend is empty, while the average and its percentage are shown
 * even then.
 */
function PerDay({ report: { avgPerDay, avgTrendPct, trend, trendLabels } }: { report: RequestsReport }) {
  const { t } = useTranslation();
  // No change counts as a rise: 0 gives the upward icon, green and a plus sign. For a figure below
  // 0 no sign is added here, so the minus has to come from the number itself.
  const rises = avgTrendPct >= 0;
  const color = rises ? colors.green : colors.red;
  return (
    <Card style={styles.card}>
      <Text accessibilityRole="header" size="title" weight="extrabold">
        {t('workflows.avgRequestsPerDay')}
      </Text>
      <View style={styles.line}>
        <Icon name={rises ? 'trending_up' : 'trending_down'} size={18} color={color} />
        <Text size="small" weight="extrabold" color={color}>
          {`${rises ? '+' : ''}${figure(avgTrendPct)}%`}
        </Text>
        <Text size="figure" weight="extrabold">
          {figure(avgPerDay)}
        </Text>
      </View>
      {trend.length > 0 && (
        <Sparkline
          id="requests"
          height={110}
          color={colors.brandInk}
          data={trend}
          labels={trendLabels.length > 0 ? trendLabels : DAYS.map((day) => t(`workflows.day${day}`))}
        />
      )}
    </Card>
  );
}

/**
 * The title takes up the free width of its line, which pushes the total to the far end.
 */
const styles = themedStyleSheet(() => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  card: { gap: 12 },
}));
