import { namedAll, namedOne, page } from '../../answers';
import type { Club } from '../../club';
import { edited, number, numbers, text } from '../../fields';
import { blank, check, found, needs, refuse, type ClubApp, type ClubContext } from '../../http';
import { finds } from '../../search';
import {
  coachesOf,
  criteria,
  overallScore,
  publishedOf,
  seedEvaluations,
  type Evaluation,
} from '../../seed/evaluations';
import { fullName, seedPeople } from '../../seed/people';
import { roleId } from '../../seed/roles';
import { seedSports, seedTeams } from '../../seed/sports';
import { insert } from '../../table';
import { shown } from '../../words';

/** The monthly evaluations of the coaches, from the draft to the coach's record. */
export function coachEvaluationCalls(app: ClubApp, club: Club) {
  const path = '/stakeholders_dashboard/coach-evaluations/';
  const evaluations = () => club.data(seedEvaluations);
  const coachOf = (id: unknown) => found(club.data(seedPeople).get(Number(id)), 'coach');

  const writeRow = (one: Evaluation) => {
    const coach = coachOf(one.coach);
    return {
      id: one.id,
      coach: coach.id,
      coach_name: fullName(coach),
      coach_avatar_url: coach.photo,
      coach_sport: namedOne(club.data(seedSports), coach.sports[0] ?? null),
      teams: namedAll(club.data(seedTeams), one.teams),
      period: `${one.year}-${String(one.month).padStart(2, '0')}`,
      overall_score: overallScore(one),
      status: one.status,
      created_at: one.created,
    };
  };
  const write = (one: Evaluation) => ({
    ...writeRow(one),
    evaluation_year: one.year,
    evaluation_month: one.month,
    strengths: one.strengths,
    areas_for_improvement: one.improvements,
    training_comments: one.comments,
    criterion_scores: one.scores,
    published_at: one.published,
  });

  app.get(path, needs('Coach Evaluations - Evaluations'), (c) => {
    const { status, year, month, search } = c.req.query();
    const rows = [...evaluations().values()].filter(
      (one) =>
        (!status || one.status === status) &&
        (!year || one.year === Number(year)) &&
        (!month || one.month === Number(month)) &&
        finds(search, fullName(coachOf(one.coach))),
    );
    return page(c, 'results', rows.reverse(), writeRow);
  });

  app.get(`${path}criteria-scores/`, (c) =>
    c.json({ criteria_scores: criteria.map((one) => ({ ...one, label: shown(c, one.label) })) }),
  );
  app.get(`${path}coach/:id/published/`, needs('Coach Evaluations - View Coach'), (c) => {
    const { id, role } = coachOf(c.req.param('id'));
    if (role !== roleId('Coach')) refuse(404, 'This coach no longer exists.');
    return c.json({ results: publishedOf(club, id).map(write) });
  });
  app.get('/stakeholders_dashboard/teams-list-by-coach/:id/', (c) =>
    c.json(namedAll(club.data(seedTeams), coachOf(c.req.param('id')).teams)),
  );

  const stored = (c: ClubContext) => found(evaluations().get(Number(c.req.param('id'))), 'evaluation');
  app.get(`${path}:id/`, needs('Coach Evaluations - View Evaluation', ...edits), (c) =>
    c.json(write(stored(c))),
  );

  const read = (body: Record<string, unknown>, old?: Evaluation) => {
    const coach = coachesOf(club).find(({ id }) => id === number(body.coach_id));
    const teams = numbers(body.team_ids).filter((id) => coach?.teams.includes(id));
    const [year, month] = [number(body.evaluation_year) ?? 0, number(body.evaluation_month) ?? 0];
    const isTwin = (one: Evaluation) =>
      one !== old && one.coach === coach?.id && one.year === year && one.month === month;
    check({
      coach_id: !coach && blank,
      team_ids: !teams.length && blank,
      evaluation_month: !(year && month >= 1 && month <= 12) && 'Choose a month and a year.',
    });
    if ([...evaluations().values()].some(isTwin))
      refuse(400, 'This coach already has an evaluation for this month.');
    const scores = Object.entries(Object(body.criterion_scores)).flatMap(([id, value]) => {
      const score = number(value);
      return score === null ? [] : [[id, score] as const];
    });
    return {
      coach: coach?.id ?? 0,
      teams,
      year,
      month,
      strengths: text(body.strengths),
      improvements: text(body.areas_for_improvement),
      comments: text(body.training_comments),
      scores: Object.fromEntries(scores),
      status: body.status === 'unpublished' ? ('unpublished' as const) : ('draft' as const),
    };
  };

  app.post(path, needs('Coach Evaluations - Create Evaluation', 'Manage Evaluation'), (c) => {
    const fields = { ...read(c.get('body')), created: club.now().toISOString(), published: null };
    return c.json(write(insert<Evaluation>(evaluations(), fields)), 201);
  });

  const unpublished = (c: ClubContext) => {
    const one = stored(c);
    if (one.status === 'published') refuse(400, 'A published evaluation can’t be changed.');
    return one;
  };

  app.patch(`${path}:id/`, needs(...edits), (c) => {
    const one = unpublished(c);
    const body = c.get('body');
    const old = { ...write(one), coach_id: one.coach, team_ids: one.teams };
    if (body.status !== 'published') return c.json(write(Object.assign(one, read(edited(body, old), one))));
    if (!c.get('may')('Coach Evaluations - Publish Evaluation', 'Manage Evaluation'))
      refuse(403, 'You do not have permission to perform this action.');
    return c.json(write(Object.assign(one, { status: body.status, published: club.now().toISOString() })));
  });

  app.delete(`${path}:id/`, needs('Coach Evaluations - Delete Evaluation', 'Manage Evaluation'), (c) => {
    evaluations().delete(unpublished(c).id);
    return c.json({ message: 'The evaluation is deleted.' });
  });
}

const edits = [
  'Coach Evaluations - Edit Evaluation',
  'Coach Evaluations - Publish Evaluation',
  'Manage Evaluation',
];
