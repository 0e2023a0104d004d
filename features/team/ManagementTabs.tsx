import { useCanAccessFeature } from '@/core/access/hooks';
import { classificationIdOf } from '@/data/teams/choices';
import type { TeamDetail } from '@/data/teams/records';
import { useTranslation } from '@/i18n/useTranslation';
import { SegmentedControl } from '@/shell/uiKit';

import { TeamAttendanceTab } from './manage/attendance/TeamAttendanceTab';
import { CalendarTab } from './manage/calendar/CalendarTab';
import { EvaluationTab } from './manage/evaluation/EvaluationTab';
import type { ManagementTab } from './usePlace';

interface Props {
  teamId: string;
  detail: TeamDetail;
  chosen: ManagementTab;
  onChoose: (tab: ManagementTab) => void;
  initialDate: string | undefined;
  initialTime: string | undefined;
}

/** What a coach does with a team: take attendance, plan sessions, rate the players. */
export function ManagementTabs({ teamId, detail, chosen, onChoose, initialDate, initialTime }: Props) {
  const { t } = useTranslation();
  const mayEvaluate = useCanAccessFeature('sports.teamEvaluation');
  const shown = chosen === 'evaluation' && !mayEvaluate ? 'attendance' : chosen;
  const team = { teamId, sportId: detail.sportId };
  const perSession = detail.attendancePer === 'Session';
  return (
    <>
      <SegmentedControl
        items={[
          { key: 'attendance', label: t('sports.teamDetail.tabAttendance') },
          { key: 'calendar', label: t('sports.teamDetail.tabCalendar') },
          ...(mayEvaluate
            ? [{ key: 'evaluation', label: t('sports.teamDetail.tabEvaluation') } as const]
            : []),
        ]}
        value={shown}
        onChange={onChoose}
      />
      {shown === 'attendance' && (
        <TeamAttendanceTab
          key={`${initialDate} ${initialTime}`}
          {...team}
          attendType={perSession ? 'SESSION' : 'DAY'}
          initialDate={initialDate}
          initialTime={initialTime}
        />
      )}
      {shown === 'calendar' && (
        <CalendarTab
          {...team}
          teamName={detail.name}
          perDay={!perSession}
          classificationId={classificationIdOf(detail)}
          branch={{ id: detail.branchId, name: detail.branch }}
        />
      )}
      {shown === 'evaluation' && <EvaluationTab {...team} assignedKpis={detail.kpis} />}
    </>
  );
}
