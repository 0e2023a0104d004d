import { page } from '../../answers';
import type { Club } from '../../club';
import { number } from '../../fields';
import { found, needs, refuse, say, type ClubApp, type ClubContext } from '../../http';
import { finds } from '../../search';
import { alertStatuses, seedAlerts, type Alert } from '../../seed/anomalies';
import { fullName, seedPeople } from '../../seed/people';

const severities = ['high', 'medium', 'low'] as const;
const categories = ['score', 'attendance', 'training_frequency', 'fairness', 'other'] as const;

/** What the club's rules have found about coaches. */
export function anomalyAlertCalls(app: ClubApp, club: Club) {
  const path = '/stakeholders_dashboard/anomaly-alerts/';
  const newest = () => [...club.data(seedAlerts).values()].reverse();
  const coachOf = ({ coach }: Alert) => found(club.data(seedPeople).get(coach), 'coach');

  app.get(`${path}dashboard/`, needs('Coach Evaluations - Anomalies'), (c) => {
    const [year, month] = [number(c.req.query('year')), number(c.req.query('month'))];
    const period = [year, month && String(month).padStart(2, '0')].filter(Boolean).join('-');
    const alerts = newest().filter(({ created }) => created.startsWith(period));
    const count = (fits: (alert: Alert) => boolean) => alerts.filter(fits).length;
    const open = alerts.filter(({ status }) => status === 'open');
    const flagged = [...new Map(open.map((alert) => [alert.coach, coachOf(alert)])).values()].map(
      (coach) => ({
        coach_id: coach.id,
        coach_name: fullName(coach),
        open_alerts_count: open.filter((alert) => alert.coach === coach.id).length,
      }),
    );
    return c.json({
      year,
      month,
      alerts_by_severity: Object.fromEntries(
        severities.map((name) => [name, count(({ rule }) => rule.severity === name)]),
      ),
      alerts_by_category: Object.fromEntries(
        categories.map((name) => [name, count(({ rule }) => rule.category === name)]),
      ),
      coaches_with_open_alerts: flagged.sort((a, b) => b.open_alerts_count - a.open_alerts_count),
    });
  });

  const writeRow = (c: ClubContext) => (alert: Alert) => {
    const coach = coachOf(alert);
    return {
      id: alert.id,
      rule: alert.rule.id,
      coach: { id: coach.id, name: fullName(coach), avatar_url: coach.photo },
      status: alert.status,
      severity: alert.rule.severity,
      rule_name_en: alert.rule.rule_name_en,
      rule_name_ar: alert.rule.rule_name_ar,
      summary: say(c, alert.summary),
      created_at: alert.created,
    };
  };

  app.get(path, needs('Coach Evaluations - Anomalies Alerts'), (c) => {
    const { status, severity, year = '', search } = c.req.query();
    const all = newest();
    const rows = all.filter(
      (alert) =>
        (!status || alert.status === status) &&
        (!severity || alert.rule.severity === severity) &&
        alert.created.startsWith(year) &&
        finds(search, fullName(coachOf(alert)), alert.rule.rule_name_en, alert.rule.rule_name_ar),
    );
    const totals = severities.map((name) => [
      `total_${name}_alerts`,
      all.filter(({ rule }) => rule.severity === name).length,
    ]);
    const stats = { total_alerts: all.length, ...Object.fromEntries(totals) };
    return page(c, 'results', rows, writeRow(c), { stats });
  });

  const stored = (c: ClubContext) => found(club.data(seedAlerts).get(Number(c.req.param('id'))), 'alert');

  app.get(`${path}:id/`, needs('Coach Evaluations - View Alert'), (c) => {
    const alert = stored(c);
    return c.json({
      ...writeRow(c)(alert),
      template_slug: alert.rule.template_slug,
      evidence: alert.evidence,
      period_start: alert.from,
      period_end: alert.to,
      resolved_at: alert.resolved,
    });
  });

  app.patch(`${path}:id/status/`, needs('Coach Evaluations - Update Alert'), (c) => {
    const alert = stored(c);
    const status = alertStatuses.find((name) => name === c.get('body').status);
    if (!status) return refuse(400, 'This is no status of an alert.');
    const isOpen = status === 'open' || status === 'escalated';
    Object.assign(alert, { status, resolved: isOpen ? null : club.now().toISOString() });
    return c.json({ message: 'The alert is updated.' });
  });
}
