/*
 * Asks for two reports on the current year and draws two cards from them: the most frequent
 * injuries with their shares, and one bar for each month. The months come from the trends if these
 * have a count above zero, otherwise from the analytics. While either is awaited, placeholders
 * hold the layout. Only a failure of the trends shows a line with a retry.
 */
import { View } from 'react-native';

import { monthKey } from '@/core/dates/months';
import { useToday } from '@/core/dates/useToday';
import { figure } from '@/core/words/numbers';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, FailureLine, MiniBars, Pill, ProgressBar, Skeleton, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { useMedicalAnalytics, useMedicalTrends } from './hooks';
import type { MonthValue, TopInjury } from './statistics';

/** Holds the place of the usual five: what can be pressed stands below them. */
const COMING: TopInjury[] = Array.from({ length: 5 }, () => ({ name: '\u00A0', pct: 0, count: 0 }));

/**
 * An absent list counts as empty, and so does a year in which each month is 0.
 */
const hasAny = (months: readonly MonthValue[] = []) => months.some(({ value }) => value > 0);

/** What happened most often this year, and when. */
export function Trends() {
  const { t } = useTranslation();
  const year = useToday().slice(0, 4);
  const trends = useMedicalTrends(year);
  // Some clubs count the months in another place. Asked one after the other, a year without injuries would move the
  // players below twice.
  const analytics = useMedicalAnalytics(year);
  const months = hasAny(trends.data?.byMonth) ? trends.data?.byMonth : analytics.data;
  // One month above zero in the trends ends the waiting, even if the analytics are still under
  // way. They are waited for only while the months at hand are empty.
  const isComing = trends.isLoading || (!hasAny(months) && analytics.isLoading);
  const found = trends.data?.topInjuries ?? [];
  // Injuries already found are shown though the months are still awaited. Once all has arrived and
  // none was found, the card disappears.
  const top = isComing && !found.length ? COMING : found;
  // Rows are keyed by place because the placeholders all bear the same name. The months have to
  // run from January: index 0 becomes monthKey(1).
  return (
    <>
      {trends.isLoadingError && <FailureLine error={trends.error} onRetry={trends.refetch} />}
      {top.length > 0 && (
        <Card style={styles.card}>
          <Text weight="extrabold" accessibilityRole="header">
            {t('medical.topInjuries')}
          </Text>
          {top.map((injury, place) => (
            <Share key={place} {...injury} color={colorAt(place)} />
          ))}
        </Card>
      )}
      {(isComing || hasAny(months)) && (
        <Card style={styles.card}>
          <View style={styles.line}>
            <Text weight="extrabold" accessibilityRole="header" style={styles.name}>
              {t('medical.totalInjuries')}
            </Text>
            <Pill label={year} color={colors.muted} background={colors.tintNeutral} />
          </View>
          {isComing || !months ? (
            <Skeleton height={110} label={t('common.loading')} />
          ) : (
            <MiniBars
              showValues={false}
              color={colors.red}
              data={months.map(({ value }, month) => ({
                label: t(`dates.months.${monthKey(month + 1)}`).slice(0, 1),
                value,
              }))}
            />
          )}
        </Card>
      )}
    </>
  );
}

/**
 * Starts again after six colours: place 6 is red like place 0, since 6 % 6 is 0.
 */
function colorAt(place: number): string {
  const palette = [colors.red, colors.green, colors.blueDeep, colors.orange, colors.purple, colors.gold];
  return palette[place % palette.length] ?? colors.red;
}

/**
 * The percentage comes first, then the count, then nothing: a pct of 0 with a count of 3 reads
 * "3", and a placeholder with both at 0 stays blank.
 */
function Share({ name, pct, count, color }: TopInjury & { color: string }) {
  return (
    <View style={styles.share}>
      <View style={styles.line}>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <Text size="small" weight="semibold" style={styles.name}>
          {name}
        </Text>
        <Text size="small" weight="extrabold">
          {pct ? `${figure(pct)}%` : count || ''}
        </Text>
      </View>
      <ProgressBar pct={pct} color={color} />
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  card: { gap: 14 },
  share: { gap: 7 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  dot: { width: 9, height: 9, borderRadius: 5 },
}));
