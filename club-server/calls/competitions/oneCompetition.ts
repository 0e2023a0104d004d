import type { Club } from '../../club';
import { found, needs, type ClubContext } from '../../http';
import { seedCompetitions, type Competition } from '../../seed/competitions';
import { seedMatches } from '../../seed/matches';
import { byNearness } from '../matches/matches';

export const competitionsPath = '/stakeholders_dashboard/competitions';
export const competitionPath = `${competitionsPath}/:source{team|event}/:id{[0-9]+}/`;
export const seesCompetitions = needs('Competitions', 'Competitions - List');

export function competitionIn(club: Club, c: ClubContext): Competition {
  const competition = club.data(seedCompetitions).get(Number(c.req.param('id')));
  return found(competition?.source === c.req.param('source') ? competition : null, 'competition');
}

export const matchesOf = (club: Club, { id }: Competition) =>
  [...club.data(seedMatches).values()]
    .filter(({ league, championship }) => league === id || championship === id)
    .sort(byNearness(club));
