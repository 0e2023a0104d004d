/*
 * Guards the readers of many features against mixing up two figures, such as wins and losses,
 * which the types can't tell apart because both are numbers. Each row of the table names what is
 * read, lists the server's field names and gives a function that wraps the figures in the answer
 * the reader expects and picks out the part that holds the result. The test body makes up a
 * different number for each name, calls that function once and compares. Some rows rebuild the
 * figures first: the requests turn all but the total and the average into pairs of name and count.
 */
import { startClub } from '@/club-server/testing';
import { toInsights } from '@/data/attendance/records/insights';
import { toActivity, toLeaderboardRow, toProfile } from '@/data/loyalty/records';
import { toReward } from '@/data/loyalty/rewards';
import { toStreak } from '@/data/loyalty/streak';
import { getMedicalStatistics } from '@/data/medical/statistics';
import { toOverview as toMedicationOverview, toPlayerRow as toPatientRow } from '@/data/medication/records';
import { testInClub } from '@/data/shared/testing';
import { toSport, toSportsSummary } from '@/data/sports/records';

import { toCompetition } from './competitions/records/competition';
import { toContractCounts } from './contracts/records';
import { toStats } from './evaluations/anomalies/alerts/records';
import { toCoachRow } from './evaluations/coaches/records';
import { toAthleteLanding } from './home/athlete/records';
import { toCoachLanding } from './home/coach/records';
import { toSupervisorLanding } from './home/supervisor/records';
import { toMatch } from './matches/records/match';
import { toLeaderboard, toStanding as toRival } from './matches/rivals/records';
import { toExamReport } from './medical/exams/records';
import { toOverview } from './planner/records/overview';
import { toDashboardOverview, toPlansOverview } from './plans/training/records/dashboard';
import { toAttendance } from './player/attendance/records';
import { toTopStatistics } from './rewards/board/details';
import { toBoardRow } from './rewards/board/records';
import { toStatistics } from './rewards/statistics/statistics';
import { toSeasonSummary, toTopTeam } from './sports/overview/records';
import { toTrophyMap } from './trophies/map/records';
import { toTopAthlete, toTrophyReport } from './trophies/report/records';
import { toRequestsReport } from './workflows/records/report';

/**
 * The club is got through a function, and the row for the injuries calls it while its test runs,
 * not while the table is being built. The other rows hand their figures straight to a reader and
 * never call it.
 */
const { club } = testInClub(startClub);

/**
 * Keyed by the server's names, as it is the answer that goes in and not the result that comes out.
 */
type Figures = Record<string, number>;

/**
 * Drops each underscore and raises the letter behind it, so win_rate becomes winRate and from_age
 * becomes fromAge. A name without an underscore stays as it is, capitals included, which is why
 * Gold on the map needs no name behind "=". A reader that renames a field in some other way does
 * need one, as with critical_cases=critical.
 */
const camelCase = (name: string) => name.replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase());

/** The server's names; behind "=" the app's, where it isn't the same one. */
test.each<[string, string, (figures: Figures) => unknown]>([
  ['a rival', 'played wins draws losses scheduled win_rate', (row) => toRival(row, 0)],
  ['all rivals', 'opponents played wins draws losses', (totals) => toLeaderboard({ totals }).totals],
  [
    'a competition',
    'players_count sessions_count matches_count reservations_count from_age to_age',
    (answer) => toCompetition(answer, 'team'),
  ],
  [
    'a competition’s record',
    'wins draws losses pending',
    (record) => toCompetition({ record }, 'team').record,
  ],
  [
    'a competition’s match',
    'team_score opponent_score',
    (match) => toCompetition({ matches: [match] }, 'team').matches[0],
  ],
  [
    'a match',
    'team_score opponent_score duration=durationHours primary_players_count=primaryCount substitutes_count=substituteCount',
    (row) => toMatch(row, 0),
  ],
  [
    'the requests',
    'total approved rejected pending returned average=avgPerDay',
    ({ total, average, ...states }) =>
      toRequestsReport({
        requests_count: total,
        requests_classification: Object.entries(states).map(([name, count]) => ({ name, count })),
        avg_requests_per_day: { average },
      }),
  ],
  [
    'the trophies',
    'total_medals countries_reached sports_covered teams_with_medals athletes_with_medals starred_athletes_with_medals',
    toTrophyReport,
  ],
  [
    'the medals',
    'gold_medals=Gold silver_medals=Silver bronze_medals=Bronze',
    (stats) => toTrophyReport(stats).counts,
  ],
  ['the medals on the map', 'Gold Silver Bronze', (rankings) => toTrophyMap({ rankings }).rankings],
  [
    'a sport’s medals',
    'total_medals=total percentage countries_count athletes_count',
    (row) => toTrophyReport({ medals_by_sport: [row] }).bySport[0],
  ],
  [
    'an athlete’s medals',
    'total_medals=total sports_count countries_count',
    (row) => toTopAthlete(row, 0).summary,
  ],
  [
    'points',
    'achievements_points=achievementPoints participation_points total_points',
    (points) => toBoardRow('players', { local_points_breakdown: points }, 0).categoryBreakdown.local,
  ],
  ['who has points', 'total_players total_sports', toTopStatistics],
  [
    'a sport’s points',
    'player_count avg_points rank',
    (row) => toStatistics({ top_sports_by_efficiency: [row] }).topSportsByEfficiency[0],
  ],
  [
    'the exams',
    'total_players total_complete_files total_incomplete_files total_critical_players critical_threshold total_exams_awaiting_review total_exams_ai_verified total_exams_doctor_approved',
    (statistics) => toExamReport({ statistics }).statistics,
  ],
  [
    'the injuries',
    'total_injuries total_active critical_cases=critical in_therapy avg_recovery',
    (answer) => {
      // This reader makes its own request instead of taking an answer, so the figures have to be
      // set as the body of that request before it is called. The order matters: the reply must be
      // in place when getMedicalStatistics asks. It is set for one time only, to match the one
      // call that follows.
      club().twist('GET */medical-reports/statistics/', { status: 200, body: answer, times: 1 });
      // Gives a promise where other rows give a plain object; the await in the test body takes
      // both.
      return getMedicalStatistics();
    },
  ],
  [
    'the sports',
    'total_players=players total_teams=teams total_coaches=coaches supervisors total_sports=sports total_kpis=kpis total_metrics=metrics',
    toSportsSummary,
  ],
  ['a sport', 'teams_count=teams players_count=players coverage', (row) => toSport(row, 0)],
  [
    'a sport’s season',
    'win_rate matches wins losses teams_count=teams players_count=players kpis_count=kpis',
    (answer) => toSeasonSummary('1', answer),
  ],
  ['a team’s season', 'win_rate matches_count=matches score', (row) => toTopTeam(row, 0)],
  [
    'a sport’s attendance',
    'players_count=players total_sessions=sessions attendance_percentage=presentPct absent_percentage=absentPct',
    (row) => toInsights({ by_sport: [row] }).bySport[0],
  ],
  [
    'the busiest sport',
    'events_count=events percentage=share',
    (figures) => toOverview({ most_active_sport: { name: 'Judo', ...figures } }).mostActiveSport,
  ],
  [
    'the events',
    'championships training_sessions camps special_events',
    (stats) => toDashboardOverview({ quick_stats: stats }).quickStats,
  ],
  [
    'the training plans',
    'active_plans pending_plans total_weeks coaches total_requests ai_plans',
    (summary) => toPlansOverview({ summary }).summary,
  ],
  [
    'the alerts',
    'total_alerts=total total_high_alerts=high total_medium_alerts=medium total_low_alerts=low',
    (stats) => toStats({ stats }),
  ],
  [
    'a coach’s evaluations',
    'average_score score_trend open_alerts_count=openAlerts',
    (row) => toCoachRow(row, 0),
  ],
  ['the contracts', 'total active expired expiring', toContractCounts],
  ['a player’s attendance', 'present_days=present absent_days=absent total_days=total', toAttendance],
  [
    'a supervisor’s sessions',
    'total attended missed',
    (sessions) => toSupervisorLanding({ sessions }).sessions,
  ],
  [
    'a coach’s players',
    'total_players active_teams weak_players',
    (summary) => toCoachLanding({ summary }).summary,
  ],
  [
    'a coach’s medals',
    'gold silver bronze',
    (medals) => toCoachLanding({ achievements: { medals } }).achievements,
  ],
  [
    'a coach’s session',
    'attended_count absent_count total_players',
    (session) => toCoachLanding({ calendar: { today: [session] } }).calendar.today[0],
  ],
  [
    'an athlete’s sessions',
    'total attended absent',
    (attendance) => toAthleteLanding({ attendance }).attendance,
  ],
  ['an athlete’s injuries', 'total recovered ongoing', (injuries) => toAthleteLanding({ injuries }).injuries],
  ['the medication', 'total_players active_today completed_today overdue', toMedicationOverview],
  [
    'a player’s medication',
    'medications_total todays_total todays_taken overdue',
    (row) => toPatientRow(row, 0),
  ],
  [
    'a streak',
    'current_streak longest_streak total_checkins points_balance lifetime_points missed_days grace_period_days',
    toStreak,
  ],
  [
    'the days that a streak may miss',
    'allowance used remaining',
    (restorations) => toStreak({ restorations }).restorations,
  ],
  ['points that came or went', 'id delta balance_after', toActivity],
  [
    'a member among the others',
    'rank account_id value current_streak longest_streak total_checkins points',
    toLeaderboardRow,
  ],
  [
    'a member’s streaks',
    'current_streak longest_streak total_checkins points_balance badges_earned',
    (stats) => toProfile({ stats }).stats,
  ],
  ['a reward', 'id points_cost stock progress_percent redeemed_count per_member_limit', toReward],
])('%s: no two figures change places', async (_what, names, read) => {
  // One list drives both sides of the comparison, so a name added to a row is sent and expected at
  // once. The names have to be parted by exactly one space, since two in a row would make an empty
  // name.
  const fields = names.split(' ').map((pair, place) => {
    // Splits duration=durationHours into the server's name and the app's. Where there is no "=",
    // the second piece is undefined and camelCase makes it from the first. The empty default for
    // the name is never used, as split gives at least one piece here.
    const [name = '', ours = camelCase(name)] = pair.split('=');
    // Counts up from 11, so no two figures in a row are equal and none is 0. For played, wins and
    // draws that is 11, 12 and 13: a reader that swapped the last two would give 13 wins and fail.
    // One that missed a field and fell back on 0 would fail as well.
    return { name, ours, figure: place + 11 };
  });
  // What the server would send, under its own names. The row's function decides where it goes: as
  // the whole answer, or inside a field such as stats or summary.
  const answer = Object.fromEntries(fields.map(({ name, figure }) => [name, figure]));
  // The same numbers under the app's names. Each figure ties the two sides together, so it must
  // come from the same field in both and not be counted anew.
  const expected = Object.fromEntries(fields.map(({ ours, figure }) => [ours, figure]));
  // Compares only the fields that the row names; whatever else the reader returns, such as a name
  // or a list, is let through. A figure that has turned into text fails, since 11 and '11' aren't
  // equal here.
  expect(await read(answer)).toMatchObject(expected);
});
