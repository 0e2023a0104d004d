import { named, page } from '../../answers';
import type { Club } from '../../club';
import { number } from '../../fields';
import { needs, type ClubApp } from '../../http';
import { finds } from '../../search';
import { logOf, logTypes, seedSecurityAlerts } from '../../seed/logs';
import { openPerson } from '../people/people';

/** The journals that the club keeps by itself. */
export function logCalls(app: ClubApp, club: Club) {
  app.get('/stakeholders_dashboard/log-types/', needs('Logs'), (c) =>
    c.json({ log_types: [...logTypes.values()] }),
  );

  app.get('/stakeholders_dashboard/player-logs/', needs('Logs'), (c) => {
    const player = openPerson(c, club, c.req.query('player_id'), 'player');
    const type = number(c.req.query('log_type_id'));
    const entries = logOf(club, player).filter((entry) => !type || entry.type === type);
    return page(c, 'results', entries, (entry) => {
      const kind = logTypes.get(entry.type);
      return {
        id: entry.id,
        title: entry.title,
        description: entry.description,
        log_type: kind ? named(kind) : null,
        on_date: entry.date,
        created_at: `${entry.date}T12:00:00Z`,
        duration: entry.duration,
        injury_level: entry.level,
      };
    });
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
    return page(c, 'results', alerts, (alert) => alert);
  });
}
