import { View } from 'react-native';

import { figure } from '@/core/words/numbers';
import type { TeamAttendanceRank } from '@/data/attendance/records/insights';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, ProgressBar, RankBadge, SectionHeader, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

export function TeamRankings({ teams }: { teams: readonly TeamAttendanceRank[] }) {
  const { t } = useTranslation();
  if (teams.length === 0) return null;
  return (
    <>
      <SectionHeader title={t('attendanceTabs.rankings')} />
      {teams.map(({ rank, team, sport, sessions, rate }, index) => (
        <Card key={index} style={styles.card}>
          <View style={styles.row}>
            <RankBadge index={rank - 1} />
            <View style={styles.words}>
              <Text weight="extrabold" numberOfLines={2}>
                {team}
              </Text>
              <Text size="small" color={colors.muted} numberOfLines={1}>
                {inOneLine([sport, t('attendanceTabs.sessions', { count: sessions })])}
              </Text>
            </View>
            <Text size="title" weight="extrabold" color={colors.brandInk}>
              {`${figure(rate)}%`}
            </Text>
          </View>
          <ProgressBar pct={rate} height={7} />
        </Card>
      ))}
    </>
  );
}

const styles = themedStyleSheet(() => ({
  card: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 2 },
}));
