import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Card, CountTile, CountTiles, Eyebrow, IconChip, Line, Lines, RankBadge, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { ActivityHighlight, DashboardOverview } from '../records/dashboard';

const PAIRS = [
  [
    { key: 'championships', icon: 'emoji_events', tone: 'positive' },
    { key: 'trainingSessions', icon: 'fitness_center', tone: 'info' },
  ],
  [
    { key: 'camps', icon: 'cabin', tone: 'neutral' },
    { key: 'specialEvents', icon: 'celebration', tone: 'warning' },
  ],
] as const;

export function EventFigures({ quickStats, mostActiveSport, mostActiveTeam, topCoaches }: DashboardOverview) {
  const { t } = useTranslation();
  return (
    <>
      {PAIRS.map((tiles, index) => (
        <CountTiles key={index}>
          {tiles.map(({ key, ...tile }) => (
            <CountTile
              key={key}
              {...tile}
              label={t(`trainingPlanner.dashboard.${key}`)}
              value={quickStats[key]}
            />
          ))}
        </CountTiles>
      ))}
      {mostActiveSport.eventsCount + mostActiveTeam.eventsCount > 0 && (
        <View style={styles.pair}>
          <Highlight
            icon="sports_soccer"
            label={t('trainingPlanner.dashboard.mostActiveSport')}
            {...mostActiveSport}
          />
          <Highlight
            icon="groups"
            label={t('trainingPlanner.dashboard.mostActiveTeam')}
            {...mostActiveTeam}
          />
        </View>
      )}
      {topCoaches.length > 0 && (
        <>
          <Eyebrow label={t('trainingPlanner.dashboard.topCoaches')} />
          <Lines>
            {topCoaches.map(({ name, eventsCount }, index) => (
              <Line key={index}>
                <RankBadge plain index={index} />
                <Text weight="bold" numberOfLines={1} style={styles.name}>
                  {name}
                </Text>
                <Text size="small" color={colors.muted}>
                  {t('trainingPlanner.dashboard.eventsCount', { count: eventsCount })}
                </Text>
              </Line>
            ))}
          </Lines>
        </>
      )}
    </>
  );
}

interface HighlightProps extends ActivityHighlight {
  icon: IconName;
  label: string;
}

function Highlight({ icon, label, name, eventsCount }: HighlightProps) {
  const { t } = useTranslation();
  return (
    <Card padding={14} style={styles.highlight}>
      <IconChip name={icon} size={30} rounded={9} color={colors.accentInk} background={colors.tintGold} />
      <Text size="micro" weight="bold" color={colors.muted}>
        {label.toUpperCase()}
      </Text>
      <Text weight="extrabold">{name || '—'}</Text>
      <Text size="small" color={colors.muted}>
        {t('trainingPlanner.dashboard.eventsCount', { count: eventsCount })}
      </Text>
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  pair: { flexDirection: 'row', gap: 10 },
  highlight: { flex: 1, gap: 5 },
  name: { flex: 1 },
}));
