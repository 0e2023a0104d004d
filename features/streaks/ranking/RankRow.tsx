import { memo } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { LoyaltyLeaderboardRow } from '@/data/loyalty/records';
import { inOneLine } from '@/i18n/inOneLine';
import { localised } from '@/i18n/localised';
import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { metalFor } from '../badges/metalFor';
import { localNumber } from '../format';
import { Medallion } from '../look/Medallion';
import { StreakCard } from '../look/StreakCard';

export const RankRow = memo(({ row }: { row: LoyaltyLeaderboardRow }) => {
  const { t } = useTranslation();
  const { rank, tier, isMe, memberName, currentStreak, totalCheckins, value } = row;
  const numbers = { streak: currentStreak, count: totalCheckins, checkins: localNumber(totalCheckins) };
  return (
    <Place
      rank={rank}
      ahead={rank <= 3}
      mine={isMe}
      name={isMe ? t('streaks.leaderboard.you') : memberName}
      hint={inOneLine([t('streaks.leaderboard.rowMeta', numbers), tier && localised(tier.name, tier.nameAr)])}
      value={value}
    >
      {tier && <Medallion tier={metalFor(tier)} size={26} earned />}
    </Place>
  );
});
RankRow.displayName = 'RankRow';

/** Where the member stands when the rows don't reach that far. */
export function OwnRank({ rank, value }: { rank: number; value: number }) {
  const { t } = useTranslation();
  return (
    <Place
      rank={rank}
      ahead
      mine
      name={t('streaks.leaderboard.you')}
      hint={t('streaks.leaderboard.yourStanding')}
      value={value}
    />
  );
}

interface PlaceProps {
  rank: number;
  /** The rank stands out. */
  ahead: boolean;
  mine: boolean;
  name: string;
  hint: string;
  value: number;
  children?: ReactNode;
}

const Place = ({ rank, ahead, mine, name, hint, value, children }: PlaceProps) => (
  <StreakCard style={[styles.card, mine && styles.mine]}>
    <View accessible style={styles.row}>
      <Text weight="extrabold" color={ahead ? colors.accentInk : colors.muted} style={styles.rank}>
        {`#${rank}`}
      </Text>
      {children}
      <View style={styles.words}>
        <Text weight={mine ? 'extrabold' : 'bold'} numberOfLines={1}>
          {name}
        </Text>
        <Text size="caption" color={colors.muted}>
          {hint}
        </Text>
      </View>
      <Text weight="extrabold">{localNumber(value)}</Text>
    </View>
  </StreakCard>
);

const styles = themedStyleSheet((palette) => ({
  card: { borderWidth: 1.5, borderColor: 'transparent' },
  mine: { borderColor: palette.gold, backgroundColor: palette.tintGold },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  // The names line up.
  rank: { minWidth: 34 },
  words: { flex: 1, gap: 1 },
}));
