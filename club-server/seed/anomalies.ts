import type { Club } from '../club';
import { addDays, today } from '../dates';
import { byId } from '../table';
import { detect, templates, type Finding, type Rule } from './detectors';
import { between, pick } from './random';

/** The rules of this club, one of them switched off. */
export const seedRules = (club: Club) =>
  byId(
    [1, 3, 5, 6].flatMap((id, index): Rule[] => {
      const made = templates.get(id);
      const last_run = `${addDays(today(club), -3)}T06:00:00`;
      return made ? [{ ...made, id: index + 1, is_enabled: id !== 6, last_run }] : [];
    }),
  );

export const alertStatuses = ['open', 'ignored', 'resolved', 'escalated', 'dismissed'] as const;

export interface Alert extends Finding {
  id: number;
  rule: Rule;
  status: (typeof alertStatuses)[number];
  created: string;
  from: string;
  to: string;
  resolved: string | null;
}

/** What the rules have found until now, the oldest first. */
export function seedAlerts(club: Club) {
  const now = today(club);
  const alerts = [...club.data(seedRules).values()].flatMap((rule) =>
    detect(club, rule).map((finding) => {
      const day = addDays(now, -between(3, 150, finding.coach, rule.id, 252));
      const status = pick(['open', 'open', 'open', ...alertStatuses] as const, finding.coach, rule.id, 253);
      const isClosed = status !== 'open' && status !== 'escalated';
      return {
        ...finding,
        rule,
        status,
        created: `${day}T06:00:00`,
        from: addDays(day, -30),
        to: day,
        resolved: isClosed ? `${addDays(day, 2)}T11:00:00` : null,
      };
    }),
  );
  alerts.sort((a, b) => a.created.localeCompare(b.created));
  return byId(alerts.map((alert, index): Alert => ({ ...alert, id: index + 1 })));
}
