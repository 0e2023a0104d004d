/*
 * Serves a player's certificates, one certificate in detail, and championship results with their
 * medal counts. The list and the detail share write for their common fields, and the detail adds
 * the names of athlete, sport and team.
 */
import { namedOne } from '../answers';
import type { Club } from '../club';
import { found, type ClubApp } from '../http';
import { certificateCategories, certificateTypes, seedCertificates } from '../seed/certificates';
import type { Certificate } from '../seed/certificates';
import { achievementsOf } from '../seed/documents';
import { fullName } from '../seed/people';
import { seedSports, seedTeams } from '../seed/sports';
import { openPerson } from './people';
import { report } from './playerReports';

/** What a player has been awarded and has won. */
export function playerHonourCalls(app: ClubApp, club: Club) {
  const write = (one: Certificate) => ({
    id: one.id,
    certificate_type_name: certificateTypes.get(one.type)?.name ?? '',
    category_name: certificateCategories.get(one.category)?.name ?? '',
    achievement_description: one.text,
    date_certified: one.date,
    created_at: one.created,
  });

  report(app, club, 'certificates', ({ id }) => ({
    certificates: [...club.data(seedCertificates).values()]
      .filter(({ player }) => player === id)
      .sort((a, b) => b.date.localeCompare(a.date))
      .map(write),
  }));

  app.get('/stakeholders_dashboard/player-certificate-detail/:id/', (c) => {
    // The id in the path is the certificate's, so the certificate has to be found first: it names
    // the player to open.
    const one = found(club.data(seedCertificates).get(Number(c.req.param('id'))), 'certificate');
    const player = openPerson(c, club, one.player, 'player');
    return c.json({
      certificate: {
        ...write(one),
        athlete_name: fullName(player),
        sport_name: namedOne(club.data(seedSports), one.sport)?.name ?? '',
        team_name: namedOne(club.data(seedTeams), one.team)?.name ?? '',
      },
    });
  });

  app.get('/user-generals/player-achievements/:id/', (c) => {
    const player = openPerson(c, club, c.req.param('id'), 'player');
    // The player's first sport is shown on all the results, whatever the championship.
    const sport = namedOne(club.data(seedSports), player.sports[0] ?? 0);
    // Positions count from 1, so '2' picks index 1, '2nd'. A position past 4 gives undefined,
    // which leaves place out of the JSON.
    const results = achievementsOf(player).championships.map((one) => ({
      id: one.id,
      championship_name: one.name,
      place: ['1st', '2nd', '3rd', '4th'][Number(one.position) - 1],
      date: one.end_date,
      sport,
      championship_category: { id: 2, name: 'National' },
      location: one.location,
      country: '',
    }));
    // A fourth place is part of count but of no ranking.
    const having = (place: string) => results.filter((one) => one.place === place).length;
    return c.json({
      count: results.length,
      rankings: { Gold: having('1st'), Silver: having('2nd'), Bronze: having('3rd') },
      results,
    });
  });
}
