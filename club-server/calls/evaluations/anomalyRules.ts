import type { Club } from '../../club';
import { isDate } from '../../dates';
import { flag, number, text } from '../../fields';
import { blank, check, found, needs, refuse, type ClubApp, type ClubContext } from '../../http';
import { seedAlerts, seedRules, type Alert } from '../../seed/anomalies';
import { detect, templates, thresholds, type Rule } from '../../seed/detectors';
import { insert } from '../../table';

/** The rules by which the club has its coaches checked, and the check itself. */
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
  'category',
  'scope',
];
