/*
 * Manages the certificates awarded to athletes: a filtered list with an export, the choices for
 * the form, and creating, viewing and deleting one. Rows hold ids, and the writers look up the
 * names when answering, with writeCertificate giving the fields that the list and the full form
 * share. The filtering in asked serves both the page and the export, so the two agree on their
 * rows.
 */
import { namedOne, page } from '../../answers';
import type { Club } from '../../club';
import { isDate } from '../../dates';
import { number, text } from '../../fields';
import { keepSheet } from '../../files';
import { blank, check, found, needs, type ClubApp, type ClubContext } from '../../http';
import { finds } from '../../search';
import { certificateCategories, certificateTypes, seedCertificates } from '../../seed/certificates';
import type { Certificate } from '../../seed/certificates';
import { fullName, seedPeople } from '../../seed/people';
import { roleId } from '../../seed/roles';
import { seedSports, seedTeams } from '../../seed/sports';
import { playersOf } from '../../seed/training';
import { insert } from '../../table';
import { shownAll, shownOne } from '../../words';

export const writeCertificate = (c: ClubContext, one: Certificate) => ({
  id: one.id,
  certificate_type_name: shownOne(c, certificateTypes, one.type)?.name ?? '',
  category_name: shownOne(c, certificateCategories, one.category)?.name ?? '',
  achievement_description: one.text,
  date_certified: one.date,
  created_at: one.created,
});

/**
 * Gives an empty name when the player can't be found, so the certificate can still be listed.
 */
const athleteOf = (club: Club, { player }: Certificate) => {
  const person = club.data(seedPeople).get(player);
  return person ? fullName(person) : '';
};

export const certificateInFull = (c: ClubContext, club: Club, one: Certificate) => ({
  ...writeCertificate(c, one),
  athlete_name: athleteOf(club, one),
  sport_name: namedOne(club.data(seedSports), one.sport)?.name ?? '',
  team_name: namedOne(club.data(seedTeams), one.team)?.name ?? '',
});

/** What the club awards its athletes on paper. */
export function certificateCalls(app: ClubApp, club: Club) {
  const path = '/stakeholders_dashboard/certificate/';
  const sees = needs('Rewards-Hub', 'Leaderboard', 'Trophy Trail', 'Rewarding-Certificates');

  const asked = (c: ClubContext) => {
    const [sport, category, type] = ['sport', 'category', 'certificate_type'].map((name) =>
      number(c.req.query(name)),
    );
    // Dates compare as text, and '2026-05-01' sorts before '9', so a missing date_to sets no upper
    // limit.
    const { search, date_from: from = '', date_to: to = '9' } = c.req.query();
    // Id filters that are missing or 0 let rows through. Equal created times fall back to the
    // higher id, which keeps the order steady from page to page.
    return [...club.data(seedCertificates).values()]
      .filter(
        (one) =>
          (!sport || one.sport === sport) &&
          (!category || one.category === category) &&
          (!type || one.type === type) &&
          one.date >= from &&
          one.date <= to &&
          finds(search, athleteOf(club, one), certificateTypes.get(one.type)?.name ?? '', one.text),
      )
      .sort((a, b) => b.created.localeCompare(a.created) || b.id - a.id);
  };

  app.get(`${path}list/`, sees, (c) => {
    const rows = asked(c);
    const write = (one: Certificate) => ({
      ...writeCertificate(c, one),
      athlete_name: athleteOf(club, one),
      sport: namedOne(club.data(seedSports), one.sport),
    });
    // The export answers before paging, so the sheet gets the filtered rows in full, and the
    // caller receives a file URL in place of rows.
    if (c.req.query('is_export') === 'true') {
      const cells = rows
        .map(write)
        .map((one) => [one.athlete_name, one.certificate_type_name, one.category_name, one.date_certified]);
      return c.json({
        file_url: keepSheet(club, 'certificates', 'Certificates', [
          ['Athlete', 'Type', 'Category', 'Awarded'],
          ...cells,
        ]),
      });
    }
    // The set counts a player with three certificates once.
    const certified = new Set(rows.map(({ player }) => player)).size;
    const players = [...club.data(seedPeople).values()].filter(
      ({ role }) => role === roleId('Player'),
    ).length;
    // Multiplying by 1000 and dividing by 10 after rounding leaves one decimal: 7 of 30 players
    // give 233 and then 23.3. The certified side follows the filters, the number of players
    // doesn't.
    const statistics = {
      total_certificates: rows.length,
      total_athletes_certified: certified,
      rate_percentage: Math.round((certified / players) * 1000) / 10,
    };
    return page(c, 'results', rows, write, { size: 10, statistics });
  });

  // Fixed paths such as this are registered ahead of :id/, as matching handlers run in order of
  // registration; below it, 'types' would be taken for a certificate id.
  app.get(`${path}types/`, (c) => c.json({ results: shownAll(c, certificateTypes) }));
  app.get(`${path}categories/`, (c) => c.json({ results: shownAll(c, certificateCategories) }));

  app.get('/stakeholders_dashboard/personas-details-per-team/', sees, (c) => {
    const players = playersOf(club, Number(c.req.query('id')));
    return c.json({ players: players.map((player) => ({ id: player.id, name: fullName(player) })) });
  });

  app.post(`${path}create/`, needs('Rewarding-Certificates - Create', 'Rewarding-Certificates'), (c) => {
    const body = c.get('body');
    const id = (field: string) => number(body[field]) ?? 0;
    // The player is looked up before the checks because the team has to be one of the player's
    // own.
    const player = found(club.data(seedPeople).get(id('athlete_id')), 'player');
    const date = text(body.date_certified);
    check({
      sport_id: !club.data(seedSports).has(id('sport_id')) && 'Choose a sport.',
      team_id: !player.teams.includes(id('team_id')) && 'Choose a team.',
      type_id: !certificateTypes.has(id('type_id')) && 'Choose one of the list.',
      category_id: !certificateCategories.has(id('category_id')) && 'Choose one of the list.',
      date_certified: !isDate(date) && 'Enter a valid date.',
      achievement_description: !text(body.achievement_description) && blank,
    });
    const certificate = insert(club.data(seedCertificates), {
      player: player.id,
      sport: id('sport_id'),
      team: id('team_id'),
      type: id('type_id'),
      category: id('category_id'),
      text: text(body.achievement_description),
      date,
      created: club.now().toISOString(),
    });
    return c.json(certificateInFull(c, club, certificate), 201);
  });

  // Shared by viewing and deleting, so an unknown id is handled the same way in both.
  const certificateOf = (c: ClubContext) =>
    found(club.data(seedCertificates).get(Number(c.req.param('id'))), 'certificate');

  app.get(`${path}:id/`, needs('Rewarding-Certificates - View', 'Rewarding-Certificates'), (c) =>
    c.json(certificateInFull(c, club, certificateOf(c))),
  );

  app.delete(`${path}:id/`, needs('Rewarding-Certificates - Delete'), (c) => {
    club.data(seedCertificates).delete(certificateOf(c).id);
    return c.json({ message: '' });
  });
}
