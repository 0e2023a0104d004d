import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import {
  Card,
  Icon,
  LabeledPieChart,
  QueryBoundary,
  RankBadge,
  SectionHead,
  sliceColor,
  Text,
  TrendChart,
} from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet, withAlpha } from '@/theme';

import { scopeWord } from '../words';
import { useStatistics } from './statistics';
import type { LeaderboardStatistics } from './statistics';

export function StatisticsSection() {
  const { t } = useTranslation();
  const statistics = useStatistics();
  const {
    sportsDistribution = [],
    categoryPerformance = [],
    topSportsByEfficiency = [],
    keyBusinessInsights = [],
  } = statistics.data ?? {};
  return (
    <QueryBoundary
      query={statistics}
      loadingLabel={t('common.loading')}
      errorTitle={t('rewards.statistics.error')}
    >
      <SectionHead icon="bar_chart" title={t('rewards.statistics.performance')} />
      {sportsDistribution.length > 0 && (
        <Figure icon="pie_chart" color={colors.brandInk} title={t('rewards.statistics.distribution')}>
          <View style={styles.pie}>
            <LabeledPieChart
              size={220}
              data={sportsDistribution.map(({ name, percentage }, index) => ({
                label: name,
                value: percentage,
                color: sliceColor(index),
              }))}
            />
          </View>
        </Figure>
      )}
      {categoryPerformance.length > 1 && (
        <Figure icon="show_chart" color={colors.blueDeep} title={t('rewards.statistics.categories')}>
          <TrendChart
            variant="area"
            height={140}
            color={colors.blueDeep}
            totalLabel={t('rewards.statistics.players')}
            data={categoryPerformance.map(({ name, playerCount }) => ({
              label: scopeWord(name, t),
              total: playerCount,
            }))}
          />
        </Figure>
      )}
      {topSportsByEfficiency.length > 0 && (
        <Figure icon="emoji_events" color={colors.accentInk} title={t('rewards.statistics.efficiency')}>
          {topSportsByEfficiency.map((sport, index) => (
            <EfficiencyRow key={index} {...sport} />
          ))}
        </Figure>
      )}
      {keyBusinessInsights.length > 0 && (
        <SectionHead icon="track_changes" title={t('rewards.statistics.insights')} />
      )}
      {keyBusinessInsights.map((insight, index) => (
        <InsightCard key={index} {...insight} />
      ))}
    </QueryBoundary>
  );
}

interface FigureProps {
  icon: IconName;
  color: string;
  title: string;
  children: ReactNode;
}

const Figure = ({ icon, color, title, children }: FigureProps) => (
  <Card style={styles.figure}>
    <View style={styles.head}>
      <Icon name={icon} size={20} color={color} />
      <Text accessibilityRole="header" weight="extrabold">
        {title}
      </Text>
    </View>
    {children}
  </Card>
);

function EfficiencyRow({
  rank,
  name,
  playerCount,
  avgPoints,
}: LeaderboardStatistics['topSportsByEfficiency'][number]) {
  const { t } = useTranslation();
  return (
    <View accessible style={styles.sport}>
      <RankBadge index={rank - 1} />
      <View style={styles.words}>
        <Text weight="bold" numberOfLines={1}>
          {name}
        </Text>
        <Text size="caption" color={colors.muted}>
          {t('rewards.playerTotal', { count: playerCount })}
        </Text>
      </View>
      <View style={styles.average}>
        <Text size="heading" weight="extrabold" color={colors.brandInk}>
          {avgPoints}
        </Text>
        <Text size="micro" color={colors.muted}>
          {t('rewards.statistics.average')}
        </Text>
      </View>
    </View>
  );
}

const InsightCard = ({ title, content }: LeaderboardStatistics['keyBusinessInsights'][number]) => (
  <View style={styles.insight}>
    <Text weight="extrabold" color={colors.purple}>
      {title}
    </Text>
    <Text size="small" color={colors.inkSoft}>
      {content}
    </Text>
  </View>
);

const styles = themedStyleSheet((palette) => ({
  figure: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pie: { alignItems: 'center' },
  sport: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 1 },
  average: { alignItems: 'flex-end' },
  insight: {
    gap: 4,
    padding: 14,
    borderWidth: 1,
    borderColor: withAlpha(palette.purple, 0.25),
    borderRadius: radius.xl,
    backgroundColor: palette.tintPurple,
  },
}));
