import { isNew, type Club } from '../club';
import { paperAddress } from '../files';
import { byId } from '../table';
import { accountOf } from './accounts';
import { medalOf, medalsOf } from './honours';
import { seedPeople, type Person } from './people';
import { pick } from './random';
import { roleId } from './roles';

export interface PlayerDocument {
  id: number;
  player: number;
  title: string;
  document_type: string;
  document_url: string;
  created_at: string;
}

/** The sample player and every ninth other one have papers on file. */
export const seedDocuments = (club: Club) =>
  byId(
    [...club.data(seedPeople).values()]
      .filter(({ id, role }) => role === roleId('Player') && (id === accountOf('player').id || id % 9 === 0))
      .flatMap(({ id }) =>
        ['Consent form', 'Medical certificate'].map((title, place): PlayerDocument => ({
          id: id * 10 + place,
          player: id,
          title,
          document_type: place ? 'Medical' : 'Consent',
          document_url: paperAddress('certificate.pdf'),
          created_at: '2025-09-01T09:30:00Z',
        })),
      ),
  );

/** What a player has won, and the schools before the club. */
export function achievementsOf(club: Club, player: Person) {
  const { id } = player;
  const championships = medalsOf(club, player).map((one) => ({
    ...{ id: one.id, name: one.name, location: one.location },
    ...{ start_date: one.start, end_date: one.end, medal: medalOf(one), position: `${one.place}` },
  }));
  if (isNew(club, seedPeople, id)) return { championships, achievements: [], education: [] };
  return {
    championships,
    achievements: id % 3 ? [] : [{ id: 1, name: 'Player of the month', start_date: '2025-11-01' }],
    education: [
      {
        id: 1,
        name: pick(['Nile School', 'Orchard School', 'Harbour College'], id, 83),
        start_date: '2019-09-01',
      },
    ],
  };
}
