import { page } from '../answers';
import type { Club } from '../club';
import { isDate } from '../dates';
import { flag, number, text } from '../fields';
import { blank, check, found, needs, refuse, say, type ClubApp, type ClubContext } from '../http';
import { finds } from '../search';
import {
  alertStatuses,
  detect,
  seedAlerts,
  seedRules,
  templates,
  thresholds,
  type Alert,
  type Rule,
} from '../seed/anomalies';
import { fullName, seedPeople } from '../seed/people';
import { insert } from '../table';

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
    const asked = (name: string) => c.req.query(name);
    const all = newest();
    const rows = all.filter(
      (alert) =>
        (!asked('status') || alert.status === asked('status')) &&
        (!asked('severity') || alert.rule.severity === asked('severity')) &&
        alert.created.startsWith(asked('year') ?? '') &&
        finds(asked('search'), fullName(coachOf(alert)), alert.rule.rule_name_en, alert.rule.rule_name_ar),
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

/** The rules themselves, and their search for coaches to flag. */
export function anomalyRuleCalls(app: ClubApp, club: Club) {
  const path = '/stakeholders_dashboard/anomaly-rules/';
  const rules = () => club.data(seedRules);
  const stored = (c: ClubContext) => found(rules().get(Number(c.req.param('id'))), 'rule');

  app.get(path, needs('Coach Evaluations - Anomalies Rules'), (c) =>
    c.json({ results: [...(flag(c.req.query('templates_only')) ? templates : rules()).values()] }),
  );

  const change = (rule: Rule, body: Record<string, unknown>): Rule => {
    check({ rule_name_en: 'rule_name_en' in body && !text(body.rule_name_en) && blank });
    const sent = [...changeable, ...thresholds].filter((name) => name in body);
    return Object.assign(rule, Object.fromEntries(sent.map((name) => [name, body[name]])));
  };

  app.post(path, needs('Coach Evaluations - Create Rule', 'Manage Rules'), (c) => {
    const made = found(templates.get(number(c.get('body').from_template_id) ?? 0), 'detector');
    return c.json(insert<Rule>(rules(), change({ ...made, last_run: null }, c.get('body'))), 201);
  });
  app.patch(`${path}:id/`, needs('Coach Evaluations - Edit Rule', 'Manage Rules'), (c) =>
    c.json(change(stored(c), c.get('body'))),
  );
  app.delete(`${path}:id/`, needs('Coach Evaluations - Delete Rule', 'Manage Rules'), (c) => {
    rules().delete(stored(c).id);
    return c.json({ message: 'The rule is deleted.' });
  });

  const run = (c: ClubContext, chosen: Rule[]) => {
    const [from, to] = [text(c.get('body').from_date), text(c.get('body').to_date)];
    check({ from_date: !(isDate(from) && isDate(to) && from <= to) && 'Enter a valid date.' });
    const alerts = club.data(seedAlerts);
    const created = club.now().toISOString();
    const known = new Set([...alerts.values()].map(({ rule, coach }) => `${rule.id} ${coach}`));
    const findings = chosen
      .flatMap((rule) => detect(club, rule).map((finding) => ({ ...finding, rule: { ...rule } })))
      .filter(({ rule, coach }) => !known.has(`${rule.id} ${coach}`));
    for (const finding of findings)
      insert<Alert>(alerts, { ...finding, status: 'open', created, from, to, resolved: null });
    for (const rule of chosen) rule.last_run = created;
    return c.json({ alerts_created: findings.length });
  };
  const mayRun = needs('Coach Evaluations - Run Rule', 'Run Rule');

  app.post(`${path}run-detection/`, mayRun, (c) =>
    run(
      c,
      [...rules().values()].filter((rule) => rule.is_enabled),
    ),
  );
  app.post(`${path}:id/run-detection/`, mayRun, (c) => {
    const rule = stored(c);
    if (!rule.is_enabled) refuse(400, 'This rule is switched off.');
    return run(c, [rule]);
  });
}

const changeable = [
  'rule_name_en',
  'rule_name_ar',
  'description',
  'severity',
  'is_enabled',
  'time_window_value',
  'time_window_unit',
  'window_type',
];
