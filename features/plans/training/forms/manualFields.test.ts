import { isComplete, newSession, toInput } from './manualFields';

const exercise = { exercise: 'Sprints', load_intensity: 'High', repetitions: '6', rest_period: '60s' };
const session = {
  ...newSession('2026-03-05'),
  team: { id: '4', name: 'U16' },
  duration: '60',
  objectives: ' Run ',
  warmupDuration: '0',
  warmupDescription: 'Walk',
  mainDuration: '50',
  coolDownDuration: '10',
  coolDownDescription: 'Walk',
  exercises: [exercise, exercise],
};

test.each([
  ['everything', {}, true],
  ['minutes below 0', { mainDuration: '-5' }, false],
  ['minutes that are no number', { mainDuration: 'long' }, false],
  ['objectives of blanks', { objectives: '  ' }, false],
  ['an unfinished exercise', { exercises: [exercise, { ...exercise, rest_period: ' ' }] }, false],
])('a session with %s', (_what, fields, complete) => {
  expect(isComplete({ isNew: true, start: session, values: { ...session, ...fields } })).toBe(complete);
});

test('another coach has another team', () => {
  const start = { ...session, team: null };
  const coach = { id: '2', name: 'Omar' };
  expect(isComplete({ isNew: false, start, values: start })).toBe(true);
  expect(isComplete({ isNew: false, start, values: { ...start, coach } })).toBe(false);
});

test('exercises are sent in their order, on the day of the session', () => {
  expect(toInput(session).main_training_details).toMatchObject([
    { order: 0, date: '2026-03-05' },
    { order: 1, date: '2026-03-05' },
  ]);
});

const start = 'x'.repeat(57);
test.each([
  ['fits', `${start}👍`, `${start}👍`],
  ['is cut', `${start}xx👍 more`, `${start}xx`],
  ['has a skin tone', `${start}👍🏽`, start],
  ['is a family', `${start}👨‍👩‍👧`, start],
  ['is a flag', `${start}🇪🇬`, start],
])('a title never ends inside an emoji that %s', (_what, objectives, title) => {
  expect(toInput({ ...session, objectives }).title).toBe(title);
});
