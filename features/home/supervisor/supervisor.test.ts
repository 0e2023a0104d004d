import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';
import '@/i18n/testing';

import { fetchSupervisorLanding } from './hooks';
import { toSupervisorLanding } from './records';

const { sentBy } = testInClub(startClub);

test('only a chosen team is sent', async () => {
  const asked = async (team_id?: string | null) =>
    (await sentBy(() => fetchSupervisorLanding({ month: 6, year: 2026, team_id })))[0]?.[0];
  const landing = 'GET /supervisor/supervisor-landing/?month=6&year=2026';
  expect([await asked(null), await asked('7')]).toEqual([landing, `${landing}&team_id=7`]);
});

test('what a row lacks is missing, not zero', () => {
  const landing = toSupervisorLanding({
    filter: { team_id: '' },
    sessions: { calendar: [{ sessions_attended: '2' }] },
    priority_alerts: [{ coach_id: 12 }],
    team_performance: [{ weakness_level: 'low' }],
    achievements: [1, 2, 3, 4],
  });
  expect(landing).toMatchObject({
    teamId: null,
    summary: { totalCoaches: 0, avgPerformance: null },
    achievementsCount: 4,
  });
  expect(landing.sessions.calendar[0]).toMatchObject({ attended: 2, missed: 0 });
  expect(landing.priorityAlerts[0]).toMatchObject({ coachId: '12', coachName: '', teamId: null });
  expect(landing.teamPerformance[0]).toMatchObject({ coachName: null, weaknessLevel: 'low' });
});
