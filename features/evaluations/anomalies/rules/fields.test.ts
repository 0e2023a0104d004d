import { fieldsOf, isComplete, NEW_RULE, toInput } from './fields';
import type { Fields } from './fields';
import { toRule } from './records';

const detector = toRule(
  {
    id: 5,
    template_slug: 'same_score_streak',
    rule_name_en: 'Same score',
    category: 'fairness',
    score_percentage: 85,
    consecutive_months: 2,
    minimum_sessions: 4,
  },
  0,
);

test('a rule is sent with what its detector looks at, and a new one with the detector', () => {
  const fields = { ...fieldsOf(detector), nameEn: ' Same score ', windowValue: '' };
  const limits = { score_percentage: 85, consecutive_months: 2 };
  const stored = toInput(fields, detector, false);
  expect(stored).toMatchObject({ rule_name_en: 'Same score', time_window_value: null, ...limits });
  expect(stored).not.toHaveProperty('minimum_sessions');
  expect(stored).not.toHaveProperty('category');
  expect(toInput(fields, detector, true)).toMatchObject({ from_template_id: 5, category: 'fairness' });
});

test('a rule needs a detector', () => {
  const asNew = (values: Fields) => ({ isNew: true, start: NEW_RULE, values });
  expect(isComplete(asNew({ ...fieldsOf(detector), severity: 'high' }))).toBe(true);
  expect(isComplete(asNew({ ...NEW_RULE, nameEn: 'Without a detector' }))).toBe(false);
});
