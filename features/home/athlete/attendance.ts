import type { DayTone } from '@/ui/dashboard/DayStrip';

/** What a session's or a day's status says of the athlete; null while nobody has taken attendance. */
export function attendedBy(status: string): boolean | null {
  const word = status.toLowerCase();
  if (/attend|present/.test(word)) return true;
  return /absent|miss/.test(word) ? false : null;
}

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
