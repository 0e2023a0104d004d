import { asRecord, pickArray, pickNamed, pickNumber, pickString } from '@/core/server/readers';

import { percentText, toPercent } from '../parts/percent';

interface AttendanceReport {
  /** In words. */
  rate: string;
  present: number;
  absent: number;
  total: number;
  /** What the club makes of it. */
  insights: string[];
  months: { name: string; attended: number; total: number; percent: number }[];
  days: { date: string; team: string; status: string }[];
}

export const toAttendance = (answer: unknown): AttendanceReport => ({
  rate: percentText(answer, 'attendance_rate', '0%'),
  present: pickNumber(asRecord(answer), ['present_days']),
  absent: pickNumber(asRecord(answer), ['absent_days']),
  total: pickNumber(asRecord(answer), ['total_days']),
  insights: ['overall_performance', 'activity_breakdown']
    .map((key) => pickString(asRecord(answer)?.attendance_insights, [key]))
    .filter(Boolean),
  months: pickArray(answer, ['monthly_attendance_overview'])
    .map((month) => ({
      name: pickString(month, ['month'], '—'),
      attended: pickNumber(month, ['attended']),
      total: pickNumber(month, ['total']),
      percent: toPercent(asRecord(month)?.percentage),
    }))
    // Months without training say nothing about the player.
    .filter(({ total }) => total > 0),
  days: pickArray(answer, ['attendance_records']).map((day) => ({
    date: pickString(day, ['date', 'day']),
    team: pickNamed(asRecord(day)?.team, ['name', 'team_name']),
    status: pickString(day, ['status'], '—'),
  })),
});
