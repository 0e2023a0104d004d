import { toCriteria, toCriterionScores } from '@/data/evaluations/criteria';
import { toAlertDetail, toDashboard, toEvidence } from './anomalies/alerts/records';
import { toDetectionResult, toRule } from './anomalies/rules/records';
import { toCoachRow } from './coaches/records';
import { toEvaluationDetail, weightedScore } from './evaluations/records';
import { formatScore, formatTrend, scoreTone } from '@/features/evaluations/shared/words';

test('odd answers become whole records', () => {
  expect(toCoachRow({ average_score: '7.5', sport: { name: 'No id' }, last_evaluation: null }, 3)).toEqual({
    id: '3',
    noId: true,
    name: '',
    avatarUrl: null,
    sport: null,
    averageScore: null,
    scoreTrend: null,
    openAlerts: 0,
    lastEvaluation: null,
  });
  const answer = {
    errors: false,
    data: { id: 5, overall_score: '7.50', status: 'lost', teams: [{ name: 'x' }] },
  };
  expect(toEvaluationDetail(answer)).toMatchObject({
    id: '5',
    overallScore: 7.5,
    status: '',
    teams: [],
  });
  expect(toAlertDetail({ id: 1, status: 'gone', severity: 'urgent', resolved_at: '' })).toMatchObject({
    status: 'open',
    severity: 'low',
    resolvedAt: null,
  });
  const odd = {
    category: 'luck',
    scope: 'club',
    time_window_unit: 'weeks',
    is_enabled: 'true',
    score_percentage: ' ',
  };
  expect(toRule(odd, 0)).toMatchObject({
    category: 'other',
    scope: 'coach',
    timeWindowUnit: null,
    isEnabled: false,
    thresholds: { score_percentage: null },
  });
  expect(toDashboard({}, 2026)).toMatchObject({
    bySeverity: { high: 0, medium: 0, low: 0 },
    coachesWithOpenAlerts: [],
  });
});

test('maps keep what they can show', () => {
  expect(toCriterionScores({ 4: '8', 5: 'good', 6: 7, 7: ' ' })).toEqual({ 4: 8, 6: 7 });
  expect(toEvidence({ missed: 3, days: [1, 2], none: null, late: true })).toEqual({
    missed: '3',
    days: '[1,2]',
    late: 'true',
  });
  expect([{ created_count: 3 }, { created: '3' }].map(toDetectionResult)).toEqual([
    { alertsCreated: 3 },
    { alertsCreated: null },
  ]);
});

describe('the weighted score', () => {
  const criterion = (id: string, weight: number, min = 0, max = 10) => ({
    id,
    weight_percent: weight,
    score_min: min,
    score_max: max,
  });
  test.each([
    ['by weight', [criterion('a', 60), criterion('b', 40)], { a: 7, b: 8 }, 7.4],
    [
      'with two decimals',
      [1, 1, 1].map((weight, id) => criterion(String(id), weight)),
      { 0: 10, 1: 0, 2: 0 },
      3.33,
    ],
    ['on scales of their own', [criterion('a', 50, 1, 5), criterion('b', 50)], { a: 4, b: 7 }, 7.25],
    ['on a scale without length', [criterion('a', 50, 5, 5), criterion('b', 50)], { a: 5, b: 8 }, 4],
    ['only of what has a score', [criterion('a', 60), criterion('b', 40)], { b: 8 }, 8],
    ['of nothing that has weight', [criterion('a', 0), criterion('b', 40)], { a: 7 }, null],
  ])('%s', (_case, criteria, scores, expected) => {
    expect(weightedScore(toCriteria({ criteria_scores: criteria }), scores)).toBe(expected);
  });
});

test('scores and trends read as figures', () => {
  expect([8, 7.456, 7.005, null].map(formatScore)).toEqual(['8', '7.46', '7.01', '—']);
  const trends = [0.5, -1.234, 0.004, -0.004, null].map(formatTrend);
  expect(trends.map((text) => text.replace('\u200E', ''))).toEqual(['+0.5', '-1.23', '0', '0', '—']);
  expect([7, 6.99, 4.99, null].map(scoreTone)).toEqual(['positive', 'warning', 'negative', 'neutral']);
});
