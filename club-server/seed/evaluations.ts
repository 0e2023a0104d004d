import type { Club } from '../club';
import { isoDate } from '../dates';
import { byId } from '../table';
import { seedPeople, type Person } from './people';
import { between, chance, pick } from './random';
import { roleId } from './roles';

export interface Evaluation {
  id: number;
  coach: number;
  teams: number[];
  year: number;
  /** 1 to 12. */
  month: number;
  strengths: string;
  improvements: string;
  comments: string;
  /** By the id of the criterion. */
  scores: Record<string, number>;
  status: 'draft' | 'unpublished' | 'published';
  created: string;
  published: string | null;
}

export const criteria = [
  { id: 1, label: 'Training quality', weight_percent: 60, score_min: 0, score_max: 10 },
  { id: 2, label: 'Player development', weight_percent: 40, score_min: 0, score_max: 10 },
];

/** From 0 to 10, by the criteria that have a score. */
export function overallScore({ scores }: Pick<Evaluation, 'scores'>): number | null {
  const scored = criteria.flatMap(({ id, weight_percent: weight }) => {
    const score = scores[id];
    return score === undefined ? [] : { weight, score };
  });
  const weights = scored.reduce((sum, { weight }) => sum + weight, 0);
  const weighted = scored.reduce((sum, { weight, score }) => sum + weight * score, 0);
  return weights ? Math.round((weighted / weights) * 100) / 100 : null;
}

export const coachesOf = (club: Club): Person[] =>
  [...club.data(seedPeople).values()].filter(({ role, active }) => active && role === roleId('Coach'));

const strengths = ['Clear sessions with a plan', 'Knows every player', 'يتواصل جيدًا مع أولياء الأمور', ''];
const improvements = ['Start on time', 'Give the substitutes more minutes', ''];
const comments = ['Works well with محمد and the goalkeepers.', 'أضف تمارين HIIT في اليوم الثاني.', '', ''];
const monthsBack = 15;

/** Some of the coaches have been evaluated each month. This month has only just begun to be. */
export function seedEvaluations(club: Club) {
  const now = club.now();
  const written: Omit<Evaluation, 'id'>[] = [];
  for (let back = monthsBack; back >= 0; back--) {
    const start = new Date(now.getFullYear(), now.getMonth() - back, 1);
    const [year, month] = [start.getFullYear(), start.getMonth() + 1];
    const key = year * 12 + month;
    for (const { id: coach, teams } of coachesOf(club)) {
      const isNew = coach % 9 === 0;
      if (isNew || chance(coach, key, 241) > (back ? 0.28 : coach > 20 ? 0.1 : 0)) continue;
      const day = new Date(year, month - 1, between(1, back ? 28 : now.getDate(), coach, key, 242));
      const created = `${isoDate(day)}T09:30:00`;
      const isPublished = chance(coach, key, 243) < (back > 1 ? 0.96 : back * 0.7);
      const usual = between(4, 9, coach, 244);
      const score = (criterion: number) => Math.min(10, usual + between(-1, 1, coach, key, 244 + criterion));
      written.push({
        coach,
        teams,
        year,
        month,
        strengths: pick(isPublished ? strengths : strengths.filter(Boolean), coach, key, 247),
        improvements: pick(isPublished ? improvements : improvements.filter(Boolean), coach, key, 248),
        comments: pick(isPublished ? comments : comments.filter(Boolean), coach, key, 249),
        scores: Object.fromEntries(criteria.map(({ id }) => [id, score(id)])),
        status: isPublished ? 'published' : chance(coach, key, 250) < 0.6 ? 'draft' : 'unpublished',
        created,
        published: isPublished ? created : null,
      });
    }
  }
  return byId(written.map((evaluation, index) => ({ ...evaluation, id: index + 1 })));
}

/** What stands on a coach's record, the latest month first. */
export const publishedOf = (club: Club, coach: number) =>
  [...club.data(seedEvaluations).values()]
    .filter((evaluation) => evaluation.coach === coach && evaluation.status === 'published')
    .sort((a, b) => b.year - a.year || b.month - a.month);
