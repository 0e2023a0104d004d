import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { isLayoutRTL } from '@/platform/layoutDirection';
import {
  Avatar,
  avatarColor,
  dashRowStyle,
  EmptyNote,
  ListCard,
  Pill,
  PressableRow,
  ProgressBar,
  scale,
  Text,
} from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';

import { useSportTopPerformers } from './hooks';

export function TopPerformers({ sportId }: { sportId: string }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  return (
    <ListCard
      icon="emoji_events"
      title={t('sports.overview.topPerformers')}
      onPress={wayTo('/rewards')}
      a11yLabel={t('sports.overview.a11y.openLeaderboard')}
      query={useSportTopPerformers(sportId)}
      empty={<EmptyNote>{t('sports.overview.noPerformers')}</EmptyNote>}
    >
      {(player, index) => {
        const { id, name, iconUrl, score, trend } = player;
        return (
          <PressableRow
            key={id}
            onPress={wayTo('/player-detail', player)}
            a11yLabel={t('sports.overview.a11y.openPlayer', { name })}
            style={dashRowStyle()}
          >
            <Avatar name={name} uri={iconUrl} color={avatarColor(index)} size={scale(38)} />
            <View style={styles.words}>
              <Text size="small" weight="bold" numberOfLines={1}>
                {name}
              </Text>
              <View style={styles.score}>
                <ProgressBar pct={score} color={colors.blueDeep} style={styles.bar} />
                <Text size="caption" weight="bold" color={colors.muted}>
                  {`${Math.round(score)}%`}
                </Text>
              </View>
            </View>
            {trend !== null && <Trend value={trend} />}
          </PressableRow>
        );
      }}
    </ListCard>
  );
}

function Trend({ value }: { value: number }) {
  const rising = value >= 0;
  // A sign would otherwise go behind its number.
  const mark = isLayoutRTL() ? '\u200E' : '';
  return (
    <Pill
      icon={rising ? 'trending_up' : 'trending_down'}
      label={`${mark}${rising ? '+' : ''}${Math.round(value)}%`}
      color={rising ? colors.greenDeep : colors.red}
      background={rising ? colors.tintGreen : colors.tintRed}
      style={styles.trend}
    />
  );
}

const styles = themedStyleSheet(() => ({
  words: { flex: 1, gap: 4 },
  score: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bar: { flex: 1 },
  trend: { alignSelf: 'center' },
}));
