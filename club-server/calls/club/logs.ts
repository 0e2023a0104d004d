import { page } from '../../answers';
import type { Club } from '../../club';
import { number } from '../../fields';
import { needs, type ClubApp } from '../../http';
import { finds } from '../../search';
import { logOf, logTypes, seedSecurityAlerts } from '../../seed/logs';
import { shown, shownAll, shownOne } from '../../words';
import { openPerson } from '../people/people';

/** The journals that the club keeps by itself. */
export function logCalls(app: ClubApp, club: Club) {
  app.get('/stakeholders_dashboard/log-types/', needs('Logs'), (c) =>
    c.json({ log_types: shownAll(c, logTypes) }),
  );

  app.get('/stakeholders_dashboard/player-logs/', needs('Logs'), (c) => {
    const player = openPerson(c, club, c.req.query('player_id'), 'player');
    const type = number(c.req.query('log_type_id'));
    const entries = logOf(club, player).filter((entry) => !type || entry.type === type);
    return page(c, 'results', entries, (entry) => ({
      id: entry.id,
      title: shown(c, entry.title),
      description: shown(c, entry.description),
      log_type: shownOne(c, logTypes, entry.type),
      on_date: entry.date,
      created_at: `${entry.date}T12:00:00Z`,
      duration: shown(c, entry.duration),
      injury_level: entry.level,
    }));
  });

  app.get('/user-generals/security_alerts/', needs('Logs - Security Alerts'), (c) => {
    const { alert_type: type, search } = c.req.query();
    const alerts = club
      .data(seedSecurityAlerts)
      .filter(
        (alert) =>
          (!type || alert.alert_type === type) &&
          finds(search, `${alert.title} ${alert.user_name}`, alert.identifier_masked),
      );
    return page(c, 'results', alerts, (alert) => ({
      ...alert,
      title: shown(c, alert.title),
      description: shown(c, alert.description),
    }));
  });
}
