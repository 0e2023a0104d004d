import { notesIn } from './notes';
import { parsePlayerKpis, scoreLabel } from './records';

const kpiOf = (detail: object, score?: object) =>
  parsePlayerKpis({
    kpi_details: [{ kpi_id: 7, ...detail }],
    kpi_scores: score && [{ kpi_id: '7', ...score }],
  }).kpis[0];

test.each([
  [{ current_score: '72%' }, undefined, '72%', 72, true],
  [{}, { scores_sum: 7, max_scores_sum: '10', percentage: 0 }, '7 / 10', 70, true],
  [{}, undefined, '—', 0, false],
])('%j with %j is rated %s', (detail, score, label, percent, rated) => {
  const kpi = kpiOf(detail, score);
  expect(kpi && scoreLabel(kpi)).toBe(label);
  expect(kpi).toMatchObject({ percent, rated });
});

test('notes are found wherever they lie, each once, with their metric', () => {
  const kpi = kpiOf({
    coach_note: ' Calm on the ball ',
    comments: ['More speed', '', 'calm on the ball'],
    has_notes: 'yes',
    note_id: '4',
    description: { note: 'not a note' },
    metrics: [
      { metric_name: 'First touch', score: 4, coach_name: 'Omar', review: { remark: 'Soft' } },
      { metric_name: 'First touch', score: 4, review: { remark: 'soft' } },
    ],
    last_review: { metrics: [{ metric_name: 'First touch', remark: 'Soft' }] },
  });
  expect(kpi?.notes.map(({ source, text, author }) => [source, text, author])).toEqual([
    ['', 'Calm on the ball', ''],
    ['', 'More speed', ''],
    ['First touch', 'Soft', ''],
  ]);
  expect(kpi?.metrics[0]).toMatchObject({ name: 'First touch', scoreValue: 4 });
});

test('metrics are found beside a list of their ids', () => {
  const kpi = kpiOf({ metrics: [3], metric_scores: [{ metric_id: 3, metric_name: 'Passing', score: 4 }] });
  expect(kpi?.metrics).toMatchObject([{ metricId: '3', name: 'Passing', score: '4' }]);
});

test('a note that lies too deep is left alone', () => {
  expect(notesIn({ a: { b: { c: { d: { note: 'here' } } } } }, '')).toHaveLength(1);
  expect(notesIn({ a: { b: { c: { d: { e: { note: 'too deep' } } } } } }, '')).toEqual([]);
});
