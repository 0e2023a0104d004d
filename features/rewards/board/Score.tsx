import { View } from 'react-native';

import { MEDAL_KEYS } from '@/core/words/medals';
import { useTranslation } from '@/i18n/useTranslation';
import { Avatar, DetailGrid, heardAs, Icon, Pill, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { medalWord, rankColor } from '../words';
import type { LeaderboardMedals, LeaderboardRow } from './records';

/** What somebody has reached. */
export function Score({
  name,
  imageUrl,
  points,
  rank,
  medals,
}: Pick<LeaderboardRow, 'name' | 'imageUrl' | 'points' | 'rank' | 'medals'>) {
  const { t } = useTranslation();
  return (
    <>
      <View style={styles.panel}>
        <Avatar name={name} uri={imageUrl} size={56} rounded={radius.xl} />
        <View style={styles.words}>
          <Text size="display" weight="extrabold" color={colors.brandInk}>
            {points}
          </Text>
          <Text size="micro" weight="extrabold" tracking={0.7} color={colors.inkSoft}>
            {t('rewards.totalPoints').toUpperCase()}
          </Text>
        </View>
        <Icon name="emoji_events" size={30} color={rankColor(rank)} />
      </View>
      <DetailGrid
        items={[
          { icon: 'flag', label: t('rewards.rank'), value: `#${rank}` },
          { icon: 'workspace_premium', label: t('rewards.column.medals'), value: medals.total },
        ]}
      />
    </>
  );
}

export function MedalCounts({ medals }: { medals: LeaderboardMedals }) {
  const { t } = useTranslation();
  const won = MEDAL_KEYS.filter((medal) => medals[medal] > 0);
  if (won.length === 0) return null;
  return (
    <View style={styles.medals}>
      {won.map((medal) => (
        <View key={medal} {...heardAs(`${medals[medal]} ${medalWord(medal, t)}`)} style={styles.medal}>
          <Icon name="military_tech" size={18} color={colors[medal]} />
          <Text weight="extrabold" color={colors.inkSoft}>
            {medals[medal]}
          </Text>
        </View>
      ))}
    </View>
  );
}

export function Chips({ label, names }: { label: string; names: readonly string[] }) {
  if (names.length === 0) return null;
  return (
    <View style={styles.named}>
      <Text size="micro" weight="extrabold" tracking={0.7} color={colors.brandInk}>
        {label.toUpperCase()}
      </Text>
      <View style={styles.chips}>
        {names.map((name, index) => (
          <Pill key={index} label={name} color={colors.brandInk} background={colors.tintNavy} />
        ))}
      </View>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginBottom: 6,
    padding: 14,
    borderRadius: radius.xl,
    backgroundColor: palette.tintGold,
  },
  words: { flex: 1 },
  named: { gap: 6, marginTop: 8 },
  medals: { flexDirection: 'row', gap: 14, marginTop: 8 },
  medal: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
}));
