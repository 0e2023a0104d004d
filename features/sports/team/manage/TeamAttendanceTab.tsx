import type { TeamAttendanceTabProps } from '../tabs';

export function TeamAttendanceTab(_props: TeamAttendanceTabProps) {
  return null;
}
