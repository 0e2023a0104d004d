import type { MiddlewareHandler } from 'hono';

import type { ClubEnv } from './http';
import { matches } from './twists';

/** A score is known by its id alone. */
const ofScore = ['player_kpi_metric_id', 'team_id', 'kpi_id', 'metric_id', 'player_id', 'max_score'];

/** What the app has to say although this club does without it. */
const needless: Record<string, string[]> = {
  // The address says it as well.
  'GET /leaderboard/players-leaderboard/*': ['player_id'],
  'GET /leaderboard/teams-leaderboard/*': ['team_id'],
  'PUT /leaderboard/configurations/*': ['id'],
  'PUT /user-generals/emergency-contacts/*': ['user'],
  '* /workflows/*': ['id'],
  // Another field says it as well.
  'POST */player/examinations/': ['player', 'examination', 'examination_id', 'examination_ids', 'note'],
  'POST /core/player/supporting-team/': ['player', 'user'],
  'POST */add-event/': ['club', 'from_datetime', 'to_datetime'],
  'POST /core/player/score/notes/': [...ofScore, 'comment'],
  'POST */custom-develpment-plan/': ['kpi_metric_ids', 'metric_ids', 'custom_focus_areas', 'month', 'year'],
  // The notes follow in a call of their own.
  'PATCH */update-player-pkm-score/': [...ofScore, 'note', 'comment'],
  // It is always the same.
  'GET /leaderboard/*': ['get_top_three'],
  '* /medication/player-medications/*': ['interval_hours', 'interval_days'],
  'GET */teams-count/': ['year'],
  'GET */sports-count/': ['year'],
  // Nothing that the app could read again depends on it.
  'PATCH */player-update-attendance-*': ['checkin_time'],
  'POST /user-generals/login-otp/verify/': ['platform'],
  'POST /user-generals/user-device-id/': ['device_id', 'device_type'],
  // Only other hosts sign their links.
  'GET /files/*': ['sig'],
};

/**
 * Notes what a call leaves unread of a request: the app says it under a wrong name, or for nothing. Of a record
 * within, each field counts as soon as the call looks inside.
 */
export const noteUnread: MiddlewareHandler<ClubEnv> = async (c, next) => {
  const { method, path, query, body } = c.get('request');
  const unread = new Set<string>();
  const watched = (fields: object, within = ''): Record<string, unknown> => {
    const names = Array.isArray(fields) ? [] : Object.keys(fields);
    const note = () => names.splice(0).forEach((name) => unread.add(within + name));
    if (!within) note();
    return new Proxy(fields as Record<string, unknown>, {
      get: (_, name) => {
        const value = Reflect.get(fields, name);
        if (!Object.hasOwn(fields, name)) return value;
        note();
        unread.delete(within + String(name));
        const isRecord = Object(value) === value && !(value instanceof File);
        return isRecord ? watched(value, `${within}${String(name)}.`) : value;
      },
      ownKeys: () => {
        // Whoever takes everything has read nothing.
        if (!within) throw new Error(`${method} ${path} must name the fields that it takes.`);
        return Reflect.ownKeys(fields);
      },
    });
  };
  c.set('body', watched(body));
  const asked = watched(query);
  c.req.query = ((name?: string) => (name === undefined ? asked : asked[name])) as typeof c.req.query;
  await next();
  if (!c.res.ok) return;
  const calls = Object.keys(needless).filter((call) => matches(call, `${method} ${path}`));
  const known = calls.flatMap((call) => needless[call]);
  c.get('request').unread = [...unread].filter((name) => !known.includes(name.split('.').at(-1)));
};
