/*
 * Checks how development plans are read, told apart and generated. The first tests give hand-made
 * rows to the readers, the next ones let planMeant choose among a few plans, and the last ones go
 * through the calls to a club started for the tests. The test of generating also reads the plan
 * back from that club, so it covers the request and the readers together.
 */
import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';

import {
  generateDevelopmentPlan,
  getDevelopmentPlan,
  getDevelopmentPlans,
  getPlayerDevelopmentPlans,
} from './calls';
import { devPlanDocOf } from './document';
import { planMeant, toDevelopmentPlan, toDevelopmentPlanRow } from './records';

const { club, sentBy } = testInClub(startClub);

// The limits of a title: the second note has its colon at index 0 and the third at 45, behind nine
// times five characters, so both stay whole as detail.
test.each([
  ['Speed: short sprints', { title: 'Speed', detail: 'short sprints' }],
  [': short sprints', { title: '', detail: ': short sprints' }],
  [`${'long '.repeat(9)}: sprints`, { title: '', detail: `${'long '.repeat(9)}: sprints` }],
  [
    { title: 'Speed', description: 'sprints' },
    { title: 'Speed', detail: 'sprints' },
  ],
])('the note %j', (note, read) => {
  // The empty text and the empty record must vanish, which leaves exactly the one note. The bare
  // week is needed, since without any week there would be no document to look into.
  expect(devPlanDocOf({ weeks: [{}], key_areas: [note, '', {}] })?.keyAreas).toEqual([read]);
});

test('a plan without weeks is no document, and a page is none either', () => {
  expect(devPlanDocOf({ title: 'Plan', weeks: [] })).toBeNull();
  // A text in `plan` wins over the weeks in `plan_json`: it becomes the page, and no document is
  // made.
  expect(toDevelopmentPlanRow({ plan: '<p>Run</p>', plan_json: { weeks: [{}] } }, 0)).toMatchObject({
    html: '<p>Run</p>',
    doc: null,
  });
});

// The team comes as a record, as an id with the name beside it, or as a name with the id beside
// it. Both readers have to find the same id in each, and give it as text.
test.each([{ team: { id: 4, name: 'Owls' } }, { team: 4, team_name: 'Owls' }, { team: 'Owls', team_id: 4 }])(
  '%j: a new plan goes to the team of the old one',
  (row) => {
    const plans = [toDevelopmentPlanRow(row, 0), toDevelopmentPlan(row, 0)];
    expect(plans).toMatchObject([{ teamId: '4' }, { teamId: '4' }]);
  },
);

const plan = (id: number, team: number, created_at: string, title = '') =>
  toDevelopmentPlan({ id, team: { id: team }, created_at, title }, 0);
const wanted = { teamId: '4', createdAt: '2026-03-01', title: 'Speed' };

// A lone plan of the team is taken even if its day and title differ. Between two of the team the
// day outweighs the title, and a time on that day counts as the day; on the same day the title
// decides. Two that fit equally well give none, so that no wrong plan is picked.
test.each([
  ['the only one of the team', [plan(1, 4, '2026-01-01'), plan(2, 5, '2026-03-01', 'Speed')], '1'],
  ['never one of another team', [plan(2, 5, '2026-03-01', 'Speed')], undefined],
  ['that of the day', [plan(1, 4, '2026-01-01', 'Speed'), plan(2, 4, '2026-03-01T10:00:00Z')], '2'],
  ['on the same day that of the title', [plan(1, 4, '2026-03-01'), plan(2, 4, '2026-03-01', 'Speed')], '2'],
  ['none in doubt', [plan(1, 4, '2026-03-01', 'Speed'), plan(2, 4, '2026-03-01', 'Speed')], undefined],
])('the plan that is meant: %s', (_which, plans, id) => {
  expect(planMeant(plans, wanted)?.id).toBe(id);
});

test('plans are asked for by metrics and by words', async () => {
  const input = { playerIds: ['5'], teamId: '4', title: ' May ', month: 5, year: 2026 };
  const areas = { kpiWeaknessIds: ['3'], customWeaknesses: ['Calm'] };
  const [sent] = await sentBy(() => generateDevelopmentPlan({ ...input, ...areas }));
  // The input names no language, so this also pins the default, along with the trimmed title and
  // the ids turned into numbers.
  expect(sent).toEqual([
    'POST /core/generate/custom-develpment-plan/',
    {
      player_ids: [5],
      team_id: 4,
      title: 'May',
      kpi_weaknesses: [3],
      kpi_metric_ids: [3],
      metric_ids: [3],
      custom_weaknesses: ['Calm'],
      custom_focus_areas: ['Calm'],
      month: 5,
      year: 2026,
      language: 'english',
    },
  ]);
  const [newest] = await getPlayerDevelopmentPlans('5');
  // Metric 3 comes back by its name and stands in one list with the weakness that was given in
  // words.
  expect(newest).toMatchObject({ title: 'May', weaknesses: ['Weak foot', 'Calm'], teamId: '4' });
  expect((await getDevelopmentPlans(1, 'Karim Mansour')).items[0]?.doc?.title).toBe('May');
});

test('a single plan may come in a list', async () => {
  club().twist('GET *', { status: 200, body: [{ id: 4, plan: { weeks: [{}] } }], times: 1 });
  expect(await getDevelopmentPlan('4')).toMatchObject({ id: '4', doc: { weeks: [{ theme: '' }] } });
});
