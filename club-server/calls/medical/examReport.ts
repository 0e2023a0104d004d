import { namedAll } from '../../answers';
import type { Club } from '../../club';
import { number } from '../../fields';
import { keepSheet } from '../../files';
import { needs, refuse, type ClubApp, type ClubContext } from '../../http';
import { finds } from '../../search';
import { examinations, examined, examsOf, seedExams, type ExamStatus } from '../../seed/exams';
import { fullName } from '../../seed/people';
import { groupBy } from '../../seed/records';
import { seedSports, seedTeams } from '../../seed/sports';
import { shown } from '../../words';
import { severityOf } from './examReviews';

/** Below this percentage a player's papers are in a critical state. */
const criticalThreshold = 40;

const share = (part: number, whole: number) => (whole ? Math.round((part / whole) * 1000) / 10 : 0);
const stateOf = (completion: number) =>
  completion >= 100 ? 'complete' : completion < criticalThreshold ? 'critical' : 'incomplete';

/** How complete the players' medical papers are. */
export function examReportCalls(app: ClubApp, club: Club) {
  const readFiles = () => {
    const papers = groupBy([...club.data(seedExams).values()], ({ player }) => player);
    return examined(club).map((player) => {
      const exams = examsOf(papers.get(player.id) ?? []);
      const completion = share(exams.filter(({ complete }) => complete).length, exams.length);
      return { player, exams, completion, state: stateOf(completion) };
    });
  };
  type PlayerFile = ReturnType<typeof readFiles>[number];

  const isAskedFor = (c: ClubContext, { player, exams, state }: PlayerFile) => {
    const { search, status, verification_status, sport_id, team_id, severity_id, examination_id } =
      c.req.query();
    const [sport, team, severity] = [sport_id, team_id, severity_id].map(number);
    const asked = exams.filter(
      ({ examination }) => (number(examination_id) ?? examination.id) === examination.id,
    );
    const stateAsked = examination_id ? (asked[0]?.complete ? 'complete' : 'incomplete') : state;
    return (
      finds(search, fullName(player)) &&
      (!sport || player.sports.includes(sport)) &&
      (!team || player.teams.includes(team)) &&
      (!status || status === stateAsked) &&
      (!verification_status || asked.some(({ paper }) => paper?.status === verification_status)) &&
      (!severity || asked.some(({ paper }) => paper?.severity === severity))
    );
  };

  const write = (c: ClubContext, { player, exams, completion }: PlayerFile) => ({
    player_id: player.id,
    player_name: fullName(player),
    player_icon: player.photo,
    sport: namedAll(club.data(seedSports), player.sports),
    team: namedAll(club.data(seedTeams), player.teams),
    completion,
    examinations: exams.map(({ examination, paper, complete }) => ({
      examination_id: examination.id,
      examination_name: shown(c, examination.name),
      status: complete ? 'complete' : 'incomplete',
      verification_status: paper?.status ?? null,
      ...(c.get('may')('Medical Exams View Sensitive') && {
        severity: severityOf(c, paper),
      }),
      ai_confidence: paper?.confidence ?? null,
      latest_report_id: paper?.id ?? null,
    })),
  });

  const writeFigures = (files: PlayerFile[]) => {
    const count = (state: string) => files.filter((file) => file.state === state).length;
    const papers = files.flatMap(({ exams }) => exams.flatMap(({ paper }) => paper ?? []));
    const verified = (status: ExamStatus) => papers.filter((paper) => paper.status === status).length;
    return {
      total_players: files.length,
      total_complete_files: count('complete'),
      total_incomplete_files: count('incomplete') + count('critical'),
      total_critical_players: count('critical'),
      critical_threshold: criticalThreshold,
      total_exams_awaiting_review: [...club.data(seedExams).values()].filter(
        ({ status }) => status === 'pending_review',
      ).length,
      total_exams_ai_verified: verified('verified'),
      total_exams_doctor_approved: verified('approved'),
    };
  };

  const writeMissing = (c: ClubContext, files: PlayerFile[]) =>
    [...examinations.values()]
      .map(({ id, name }, place) => {
        const missing = files.filter(({ exams }) => !exams[place]?.complete).length;
        return {
          examination_id: id,
          examination_name: shown(c, name),
          missing_count: missing,
          missing_percentage: share(missing, files.length),
        };
      })
      .sort((a, b) => b.missing_count - a.missing_count);

  const writeSports = (files: PlayerFile[]) =>
    [...club.data(seedSports).values()].map(({ id, name }) => {
      const own = files.filter(({ player }) => player.sports.includes(id));
      const total = own.reduce((sum, { completion }) => sum + completion, 0);
      return {
        sport_id: id,
        sport_name: name,
        total_players: own.length,
        completion_percentage: share(total / 100, own.length),
      };
    });

  app.get('/stakeholders_dashboard/medical-exams-report/', needs('Medical Exam Report'), (c) => {
    const files = readFiles();
    const found = files.filter((file) => isAskedFor(c, file));
    if (c.req.query('is_export') === 'true') {
      if (!found.length) refuse(400, 'No player matches these filters.', { file_url: null });
      const rows = found.map(({ player, completion }) => [fullName(player), `${completion} %`]);
      return c.json({
        file_url: keepSheet(club, 'medical-exams-report', 'Medical exams', [['Player', 'On file'], ...rows]),
      });
    }
    const size = number(c.req.query('page_size')) || 10;
    const end = (number(c.req.query('page')) || 1) * size;
    return c.json({
      count: found.length,
      pages_count: Math.ceil(found.length / size),
      results: found.slice(end - size, end).map((file) => write(c, file)),
      statistics: writeFigures(files),
      most_missing_exams: writeMissing(c, files),
      exam_status_by_sport: writeSports(files),
    });
  });
}
