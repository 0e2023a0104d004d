import type { NamedOption } from '@/data/shared/options';
import type { TeamDetail, TeamPerson } from '@/data/teams/records';

/**
 * What the team screen hands to its tabs. Until the team is read, ids are empty and lists too: a tab that writes
 * what it got here (the staff, say) waits for `detail`. Each tab is mounted anew for another team.
 */
export interface TeamOverviewTabProps {
  detail: TeamDetail | undefined;
}

export interface AthletesTabProps {
  teamId: string;
  sportId: string;
  /** The staff; undefined until it is read, since an assignment writes the whole list. */
  coaches: readonly TeamPerson[] | undefined;
}

export interface TeamAttendanceTabProps {
  teamId: string;
  sportId: string;
  attendType: 'SESSION' | 'DAY';
  /** The day that the link asks for, unchecked. */
  initialDate: string | undefined;
}

export interface CalendarTabProps {
  teamId: string;
  sportId: string;
  /** The team takes attendance once a day, so it trains once a day. */
  perDay: boolean;
  classificationId: string;
  branchId: string;
}

export interface EvaluationTabProps {
  teamId: string;
  sportId: string;
  assignedKpis: readonly NamedOption[];
}
