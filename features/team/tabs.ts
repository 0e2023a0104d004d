import type { NamedOption } from '@/data/shared/options';
import type { TeamDetail, TeamPerson } from '@/data/teams/records';

/**
 * What the team screen hands to its tabs. Each tab is mounted anew for another team, the attendance also for another
 * day. All but the roster are there only once the team is read, so what they get is the team's own.
 */
export interface TeamOverviewTabProps {
  detail: TeamDetail;
}

export interface AthletesTabProps {
  teamId: string;
  /** Empty until the team is read. */
  sportId: string;
  /** The staff; undefined until it is read, since an assignment writes the whole list. */
  coaches: readonly TeamPerson[] | undefined;
}

export interface TeamAttendanceTabProps {
  teamId: string;
  sportId: string;
  attendType: 'SESSION' | 'DAY';
  /** The day that the link asks for, unchecked, and on it the session that begins then. */
  initialDate: string | undefined;
  initialTime?: string;
}

export interface CalendarTabProps {
  teamId: string;
  teamName: string;
  sportId: string;
  /** The team takes attendance once a day, so it trains once a day. */
  perDay: boolean;
  classificationId: string;
  branch: NamedOption;
}

export interface EvaluationTabProps {
  teamId: string;
  sportId: string;
  assignedKpis: readonly NamedOption[];
}
