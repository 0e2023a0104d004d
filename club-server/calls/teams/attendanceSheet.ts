import type { Club } from '../../club';
import { period } from '../../dates';
import { pdf } from '../../documents/pdf';
import { spreadsheet } from '../../documents/spreadsheet';
import { number } from '../../fields';
import { keepFile } from '../../files';
import { found, needs, refuse, type ClubApp, type ClubContext } from '../../http';
import { inLatin } from '../../seed/names';
import { fullName } from '../../seed/people';
import { seedTeams } from '../../seed/sports';
import { invited, marksOf, playersOf, recordId, sessionsOf, type Session } from '../../seed/training';

const keyOf = ({ date, start }: Session) => `${date}_${start}`;

function readSheet(c: ClubContext, club: Club) {
  const asked = (name: string) => c.req.query(name) ?? '';
  const team = found(club.data(seedTeams).get(Number(asked('team_id'))), 'team');
  const [year, month] = [number(asked('year')), number(asked('month'))];
  if (!year || !month) return refuse(400, 'Choose a month and a year.');
  if (team.sport !== Number(asked('sport_id'))) return refuse(400, 'This team plays another sport.');
  const [chosen, from, to] = ['selected_session', 'session_start', 'session_end'].map(asked);
  const sessions = sessionsOf(club, team.id, ...period(year, month)).filter(
    ({ id, start, end }) =>
      (!chosen || id === Number(chosen)) && (!from || start >= from) && (!to || end <= to),
  );
  return { team, sessions, players: playersOf(club, team.id), mark: marksOf(club) };
}

type Sheet = ReturnType<typeof readSheet>;

function exportSheet(club: Club, { team, sessions, players, mark }: Sheet, format: string) {
  const table = (name: typeof fullName) => [
    ['Player', ...sessions.map(({ date, start }) => `${date} ${start}`)],
    ...players.map((player) => [
      name(player),
      ...sessions.map((session) => mark(session)(player.id).slice(0, 1).toUpperCase()),
    ]),
  ];
  const name = `attendance-${team.id}`;
  const excel = () =>
    keepFile(
      club,
      `${name}.xlsx`,
      'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
      spreadsheet(team.name, table(fullName)),
    );
  const document = () => {
    const rows = table(({ firstName, lastName }) => inLatin(firstName, lastName));
    const lines = rows.map(([player = '', ...marks], index) =>
      [player.padEnd(26), ...marks.map((cell) => (index ? cell || '-' : cell.slice(8, 10)).padEnd(3))].join(
        ' ',
      ),
    );
    return keepFile(club, `${name}.pdf`, 'application/pdf', pdf([team.name, '', ...lines]));
  };
  if (format === 'both') return { file_url_excel: excel(), file_url_pdf: document() };
  return { file_url: format === 'pdf' ? document() : excel() };
}

/** The month's attendance of a team as a table, on the screen or as a file. */
export function attendanceSheetCalls(app: ClubApp, club: Club) {
  const sheet = '/stakeholders_dashboard/attendance-sheet';

  app.get(`${sheet}/available-sessions/`, needs('Attendance Sheet'), (c) => {
    const { sessions } = readSheet(c, club);
    const windows = new Map(sessions.map((session) => [`${session.start} ${session.end}`, session]));
    return c.json({
      results: [...windows.values()].map(({ id, start, end }) => ({ id, start_time: start, end_time: end })),
    });
  });

  app.get(`${sheet}/`, needs('Attendance Sheet'), (c) => {
    const read = readSheet(c, club);
    if (c.req.query('is_export') === 'true') {
      return c.json(exportSheet(club, read, c.req.query('export_format') ?? 'excel'));
    }
    const { team, sessions, players, mark } = read;
    const perDay = team.attendPer === 'DAY';
    const column = (session: Session) => (perDay ? session.date : keyOf(session));
    return c.json({
      session_columns: perDay
        ? [...new Set(sessions.map(({ date }) => date))]
        : sessions.map((session) => ({
            key: keyOf(session),
            date: session.date,
            session_start: session.start,
            session_end: session.end,
          })),
      rows: players.map((player) => ({
        player_id: player.id,
        player_name: fullName(player),
        cells: Object.fromEntries(
          sessions
            .filter((session) => invited(club, session, [player]).length)
            .map((session) => [
              column(session),
              {
                status: mark(session)(player.id),
                id: recordId(session.id, player.id),
                session_id: session.id,
              },
            ]),
        ),
      })),
    });
  });
}
