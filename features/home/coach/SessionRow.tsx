import { formatSpan } from '@/core/dates/timeValues';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { IconChip } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

import { sessionTypeName, shortDate } from '../landing/days';
import { LandingRow } from '../landing/LandingRow';
import { attendanceOf } from './sessions';
import type { CoachSession } from './sessions';

interface Props {
  session: CoachSession;
  namesDay: boolean;
  namesTeam: boolean;
}

/** Leads to where the attendance of the session is taken. */
export function SessionRow({ session, namesDay, namesTeam }: Props) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const { date, startTime, endTime, type, teamName } = session;
  return (
    <LandingRow
      start={<IconChip name="schedule" background={colors.gold} color={colors.onGold} />}
      title={startTime ? formatSpan(startTime, endTime) : shortDate(date)}
      detail={inOneLine([namesDay && shortDate(date), namesTeam && teamName, sessionTypeName(t, type)])}
      onPress={wayTo('/team-detail', attendanceOf(session))}
      a11yLabel={t('dashboard.a11y.recordSession', { team: teamName, date: longDate(date) })}
    />
  );
}
