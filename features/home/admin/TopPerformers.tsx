import { View } from 'react-native';

import { figure } from '@/core/words/numbers';
import { usePlayerIdByName } from '@/data/players/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { isLayoutRTL } from '@/platform/layoutDirection';
import { EmptyNote, ListCard, Text } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';

import { useLeaderboard } from './hooks';
import { ListedRow } from './ListedRow';
import type { TopPerformer } from './records';

export function TopPerformers({ year }: { year: number }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  return (
    <ListCard
      icon="emoji_events"
      title={t('dashboard.topPerformers')}
      trailing={t('dashboard.leaderboardHint')}
      onPress={wayTo('/rewards')}
      a11yLabel={t('dashboard.a11y.openLeaderboard')}
      query={useLeaderboard({ year })}
      empty={<EmptyNote>{t('dashboard.noPerformers')}</EmptyNote>}
    >
      {(entry, index) => <LeaderRow key={index} entry={entry} index={index} />}
    </ListCard>
  );
}

export function LeaderRow({ entry, index }: { entry: TopPerformer; index: number }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const { name, sport, iconUrl, score, delta } = entry;
  const found = usePlayerIdByName(entry.id === null && name !== '—' ? name : '');
  const id = entry.id ?? found.data;
  return (
    <ListedRow
      ranked
      index={index}
      name={name}
      detail={sport}
      imageUrl={iconUrl}
      onPress={id ? wayTo('/player-detail', { id }) : undefined}
      a11yLabel={t('dashboard.a11y.openProfile', { name })}
    >
      <View style={styles.score}>
        <Text weight="extrabold">{score}</Text>
        {delta !== null && (
          <Text size="caption" weight="bold" color={delta < 0 ? colors.red : colors.green}>
            {signed(delta)}
          </Text>
        )}
      </View>
    </ListedRow>
  );
}

/** In Arabic a sign would otherwise go behind its number. */
const signed = (value: number) => `${isLayoutRTL() ? '\u200E' : ''}${value < 0 ? '' : '+'}${figure(value)}`;

const styles = themedStyleSheet(() => ({ score: { alignItems: 'flex-end' } }));
