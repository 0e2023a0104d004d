import { named, page } from '../../answers';
import type { Club } from '../../club';
import { pdf } from '../../documents/pdf';
import { number, numbers, text, texts } from '../../fields';
import { blank, check, found, needs, type ClubApp, type ClubContext } from '../../http';
import { finds } from '../../search';
import { documentOf, seedDevelopmentPlans, type DevelopmentPlan } from '../../seed/developmentPlans';
import { seedMetrics } from '../../seed/kpis';
import { inLatin } from '../../seed/names';
import { fullName, seedPeople } from '../../seed/people';
import { roleId } from '../../seed/roles';
import { seedTeams } from '../../seed/sports';
import { insert } from '../../table';
import { openPerson } from '../people/people';

/** What players are to work on. */
export function developmentPlanCalls(app: ClubApp, club: Club) {
  const plans = () => club.data(seedDevelopmentPlans);
  const newestFirst = () =>
    [...plans().values()].sort((a, b) => b.created.localeCompare(a.created) || b.id - a.id);
  const contentOf = (plan: DevelopmentPlan) => plan.page ?? documentOf(club, plan);
  const playerOf = (id: number) => found(club.data(seedPeople).get(id), 'player');
  const teamOf = (id: number) => found(club.data(seedTeams).get(id), 'team');

  app.get('/stakeholders_dashboard/dev-plan-detailed/', needs('AI Plans-Development'), (c) => {
    const coaches = [...club.data(seedPeople).values()].filter(({ role }) => role === roleId('Coach'));
    const wanted = newestFirst().filter(({ player }) =>
      finds(c.req.query('search'), fullName(playerOf(player))),
    );
    return page(c, 'custom_dev_plans', wanted, (plan) => {
      const player = playerOf(plan.player);
      return {
        // This list counts its rows on its own; only a player's own plans come with the ids of the plans.
        id: 7000 + plan.id,
        player: { id: player.id, name: fullName(player), icon_url: player.photo, ID: player.membershipId },
        team: {
          ...named(teamOf(plan.team)),
          coaches: coaches.filter(({ teams }) => teams.includes(plan.team)).map(fullName),
        },
        weaknesses: plan.weaknesses.map((name) => ({ name })),
        plan: contentOf(plan),
        created_at: plan.created,
      };
    });
  });

  const write = (plan: DevelopmentPlan) => ({
    id: plan.id,
    title: plan.title,
    description: '',
    status: plan.progress < 100 ? 'Active' : 'Completed',
    progress_percent: plan.progress,
    duration_weeks: 4,
    player_id: plan.player,
    team: named(teamOf(plan.team)),
    weaknesses: plan.weaknesses,
    created_at: plan.created,
    plan: contentOf(plan),
  });

  app.get('/stakeholders_dashboard/player-development-plan/', (c) => {
    const { id } = openPerson(c, club, c.req.query('player_id'), 'player');
    return c.json({ results: newestFirst().flatMap((plan) => (plan.player === id ? write(plan) : [])) });
  });

  const single = '/core/custom-develpment-plan/:id/' as const;
  const planOf = (c: ClubContext) => {
    const plan = found(plans().get(Number(c.req.param('id'))), 'plan');
    openPerson(c, club, plan.player, 'player');
    return plan;
  };

  app.get(single, (c) => c.json(write(planOf(c))));

  app.delete(single, needs('Development Plan - Delete'), (c) => {
    plans().delete(planOf(c).id);
    return c.json({ message: 'The plan is deleted.' });
  });

  app.get(`${single}pdf/`, (c) => {
    const plan = planOf(c);
    const { firstName, lastName } = playerOf(plan.player);
    const { weeks } = documentOf(club, { ...plan, arabic: false });
    const lines = weeks.flatMap(({ theme, objectives }, index) => [
      '',
      `Week ${index + 1}: ${theme}`,
      ...objectives,
    ]);
    const file = pdf([plan.title, inLatin(firstName, lastName), ...lines]);
    return new Response(new Uint8Array(file), { headers: { 'Content-Type': 'application/pdf' } });
  });

  app.post('/core/generate/custom-develpment-plan/', needs('AI Plans-Development'), (c) => {
    const body = c.get('body');
    const team = teamOf(number(body.team_id) ?? 0).id;
    const title = text(body.title);
    const players = numbers(body.player_ids);
    check({ title: !title && blank, player_ids: !players.length && 'Choose at least one player.' });
    const metrics = numbers(body.kpi_weaknesses).flatMap((id) => club.data(seedMetrics).get(id)?.name ?? []);
    const chosen = [...metrics, ...texts(body.custom_weaknesses)];
    for (const player of players.map(playerOf)) {
      // Asked for again, a plan is replaced.
      const old = newestFirst().find(
        (plan) => plan.player === player.id && plan.team === team && plan.title === title,
      );
      if (old) plans().delete(old.id);
      insert<DevelopmentPlan>(plans(), {
        player: player.id,
        team,
        title,
        progress: 0,
        weaknesses: chosen.length ? chosen : ['Endurance', 'Focus'],
        created: `${club.now().toISOString().slice(0, 19)}Z`,
        arabic: body.language === 'arabic',
      });
    }
    return c.json({ message: 'The plans are being written.' }, 201);
  });
}
