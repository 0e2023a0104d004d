import { useInsights } from '@/data/attendance/hooks';
import type { TeamAttendanceRank } from '@/data/attendance/records/insights';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyNote, Icon, ListCard, scale, Text } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

import { percentText } from '../landing/percentText';
import { ListedRow } from './ListedRow';

const THRESHOLD = 75;
const ALARMING = 65;

/** The teams that attend worst, without those that haven't trained. */
const underTarget = (teams: readonly TeamAttendanceRank[]) =>
  teams.filter(({ rate }) => rate > 0 && rate < THRESHOLD).sort((a, b) => a.rate - b.rate);

export function UnderTarget({ year }: { year: number }) {
  const { t } = useTranslation();
  const openAttendance = useWayTo()('/attendance');
  const { data, error, refetch } = useInsights({ year });
  return (
    <ListCard
      icon="warning_amber"
      title={t('dashboard.underperformingAttendance')}
      trailing={t('dashboard.underperformingHint', { value: THRESHOLD })}
      onPress={openAttendance}
      a11yLabel={t('dashboard.a11y.openAttendance')}
      query={{ data: data && underTarget(data.teamRankings), error, refetch }}
      empty={
        <>
          <Icon name="check_circle" size={scale(18)} color={colors.green} />
          <EmptyNote>{t('dashboard.allTeamsOnTarget')}</EmptyNote>
        </>
      }
    >
      {({ rank, team, sport, sessions, rate }, index) => (
        <ListedRow
          key={`${rank} ${team}`}
          index={index}
          name={team}
          detail={inOneLine([sport, t('dashboard.sessionsCount', { count: sessions })])}
          onPress={openAttendance}
          a11yLabel={t('dashboard.a11y.openTeamAttendance', { team })}
        >
          <Text weight="extrabold" color={rate < ALARMING ? colors.red : colors.orange}>
            {percentText(rate)}
          </Text>
        </ListedRow>
      )}
    </ListCard>
  );
}
