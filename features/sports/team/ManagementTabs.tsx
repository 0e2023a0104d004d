import { useCanAccessFeature } from '@/core/accessHooks';
import type { TeamDetail } from '@/data/teams/records';
import { useTranslation } from '@/i18n/useTranslation';
import { SegmentedControl } from '@/ui/surface/SegmentedControl';

import type { ManagementTab } from './usePlace';

interface Props {
  teamId: string;
  detail: TeamDetail;
  chosen: ManagementTab;
  onChoose: (tab: ManagementTab) => void;
  initialDate: string | undefined;
}

/** What a coach does with a team: take attendance, plan sessions, rate the players. */
export function ManagementTabs({ chosen, onChoose }: Props) {
  const { t } = useTranslation();
  const mayEvaluate = useCanAccessFeature('sports.teamEvaluation');
  const shown = chosen === 'evaluation' && !mayEvaluate ? 'attendance' : chosen;
  return (
    <SegmentedControl
      items={[
        { key: 'attendance', label: t('sports.teamDetail.tabAttendance') },
        { key: 'calendar', label: t('sports.teamDetail.tabCalendar') },
        ...(mayEvaluate ? [{ key: 'evaluation', label: t('sports.teamDetail.tabEvaluation') } as const] : []),
      ]}
      value={shown}
      onChange={onChoose}
    />
  );
}
