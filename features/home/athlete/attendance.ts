import { attendedBy } from '@/data/player-calendar/records';
import type { DayTone } from '@/shell/uiKit';

/**
 * The tone of a day: what its sessions say counts more than its own word, and one absence more than any
 * attendance.
 */
export function toneOf(status: string, sessions: readonly { status: string }[], isBusy: boolean): DayTone {
  const marks = sessions.map((session) => attendedBy(session.status));
  if (marks.includes(false)) return 'danger';
  if (marks.includes(true)) return 'good';
  const attended = attendedBy(status);
  if (attended !== null) return attended ? 'good' : 'danger';
  return isBusy ? 'upcoming' : 'neutral';
}
