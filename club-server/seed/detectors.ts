import type { Sentence } from '../arabic';
import { isNew, type Club } from '../club';
import { byId } from '../table';
import { coachesOf } from './evaluations';
import { seedPeople } from './people';
import { chance } from './random';

/** How strictly a detector looks. A rule has only those that its detector knows. */
export const thresholds = [
  'minimum_sessions',
  'missed_sessions',
  'days_without_schedule',
  'score_percentage',
  'consecutive_months',
] as const;

export interface Rule extends Partial<Record<(typeof thresholds)[number], number | null>> {
  id: number;
  template_slug: string;
  rule_name_en: string;
  rule_name_ar: string;
  description: string;
  category: 'score' | 'attendance' | 'training_frequency' | 'fairness' | 'other';
  severity: 'high' | 'medium' | 'low';
  scope: 'coach' | 'coach_player';
  time_window_value: number | null;
  time_window_unit: 'days' | 'months' | null;
  window_type: 'monthly' | 'yearly' | null;
  is_enabled: boolean;
  last_run: string | null;
}

interface Detector {
  decides: (typeof thresholds)[number];
  /** What most coaches have, and the worst of them. */
  range: [usual: number, worst: number];
  tell: (value: number) => Sentence;
}

const template = (
  id: number,
  slug: string,
  names: [english: string, arabic: string],
  rest: Partial<Rule>,
) => ({
  id,
  template_slug: slug,
  rule_name_en: names[0],
  rule_name_ar: names[1],
  description: '',
  category: 'score' as const,
  severity: 'medium' as const,
  scope: 'coach' as const,
  time_window_value: 30,
  time_window_unit: 'days' as const,
  window_type: null,
  is_enabled: true,
  last_run: null,
  ...rest,
});

/** The detectors that come with the system; a club makes its rules from them. */
export const templates = byId<Rule>([
  template(1, 'low_training_sessions', ['Low training sessions', 'حصص تدريب قليلة'], {
    description: 'Finds coaches who hold too few sessions.',
    category: 'training_frequency',
    minimum_sessions: 6,
  }),
  template(2, 'missing_attendance', ['Missing attendance', 'حضور غير مسجّل'], {
    description: 'Finds coaches who leave sessions without attendance.',
    category: 'attendance',
    severity: 'high',
    missed_sessions: 8,
  }),
  template(3, 'missing_training_schedule', ['Missing training schedule', 'جدول تدريب ناقص'], {
    description: 'Finds coaches without a session in their schedule.',
    category: 'training_frequency',
    severity: 'low',
    time_window_value: 2,
    time_window_unit: 'months',
    days_without_schedule: 14,
  }),
  template(4, 'missing_player_evaluations', ['Missing player ratings', 'لاعبون بلا تقييم'], {
    description: 'Finds coaches who have stopped rating their players.',
    window_type: 'monthly',
    consecutive_months: 3,
  }),
  template(5, 'same_score_streak', ['Same score for everybody', 'الدرجة نفسها للجميع'], {
    description: 'Finds coaches who give nearly all players one score.',
    category: 'fairness',
    scope: 'coach_player',
    window_type: 'monthly',
    score_percentage: 85,
    consecutive_months: 2,
  }),
  template(6, 'suspicious_high_scores', ['Suspiciously high scores', 'درجات مرتفعة بشكل لافت'], {
    description: 'Finds coaches whose players nearly all have top scores.',
    category: 'fairness',
    severity: 'high',
    scope: 'coach_player',
    score_percentage: 90,
  }),
]);

const detectors: Record<string, Detector> = {
  low_training_sessions: {
    decides: 'minimum_sessions',
    range: [12, 1],
    tell: (value) => `Held only ${value} sessions.`,
  },
  missing_attendance: {
    decides: 'missed_sessions',
    range: [0, 14],
    tell: (value) => `${value} sessions have no attendance.`,
  },
  missing_training_schedule: {
    decides: 'days_without_schedule',
    range: [2, 25],
    tell: (value) => `No session was scheduled for ${value} days.`,
  },
  missing_player_evaluations: {
    decides: 'consecutive_months',
    range: [0, 6],
    tell: (value) => `Has rated no player for ${value} months.`,
  },
  same_score_streak: {
    decides: 'score_percentage',
    range: [20, 100],
    tell: (value) => `${value}% of the players got the same score.`,
  },
  suspicious_high_scores: {
    decides: 'score_percentage',
    range: [15, 100],
    tell: (value) => `${value}% of the players got a top score.`,
  },
};

export interface Finding {
  coach: number;
  summary: Sentence;
  evidence: Record<string, number>;
}

/** The coaches whom a rule would flag. */
export function detect(club: Club, rule: Rule): Finding[] {
  const detector = detectors[rule.template_slug];
  const limit = detector && rule[detector.decides];
  if (!detector || typeof limit !== 'number') return [];
  const { decides, range, tell } = detector;
  const [usual, worst] = range;
  const kind = Object.keys(detectors).indexOf(rule.template_slug);
  return coachesOf(club).flatMap(({ id: coach }) => {
    if (isNew(club, seedPeople, coach)) return [];
    const value = Math.round(usual + (worst - usual) * chance(coach, kind, 254) ** 4);
    const isFlagged = worst > usual ? value >= limit : value < limit;
    return isFlagged ? { coach, summary: tell(value), evidence: { found: value, [decides]: limit } } : [];
  });
}
