import type { Club } from '../../club';
import { text } from '../../fields';
import { blank, check, found, needs, refuse, type ClubApp } from '../../http';
import { removeCourt } from '../../removal';
import { seedClub } from '../../seed/club';
import { seedPeople } from '../../seed/people';
import { seedBranches, seedCourts, type Branch } from '../../seed/places';
import { roleId } from '../../seed/roles';
import { seedSports, seedTeams } from '../../seed/sports';
import { insert } from '../../table';

export function branchCalls(app: ClubApp, club: Club) {
  const path = '/core/branches/';
  const branchOf = (id: unknown) => found(club.data(seedBranches).get(Number(id)), 'branch');

  const write = (branch: Branch) => {
    const teams = [...club.data(seedTeams).values()].filter((team) => team.branch === branch.id);
    const courts = [...club.data(seedCourts).values()].filter((court) => court.branch === branch.id);
    const sports = new Set(courts.flatMap(({ sport }) => sport));
    const ids = new Set(teams.map(({ id }) => id));
    const players = [...club.data(seedPeople).values()].filter(
      (person) => person.role === roleId('Player') && person.teams.some((id) => ids.has(id)),
    );
    return {
      ...branch,
      club: club.data(seedClub).name,
      sports: [...sports].flatMap((id) => club.data(seedSports).get(id)?.name ?? []),
      teams_count: teams.length,
      players_count: players.length,
      in_use: teams.length > 0,
    };
  };

  const read = (body: Record<string, unknown>, old?: Branch): Partial<Branch> => {
    const name = old && !('name' in body) ? old.name : text(body.name);
    check({ name: !name && blank });
    if (!('coordinates' in body)) return { name };
    const { lat, lng } = (body.coordinates ?? {}) as Record<string, unknown>;
    return { name, coordinates: typeof lat === 'number' && typeof lng === 'number' ? { lat, lng } : null };
  };

  app.get(path, (c) => c.json({ branches: [...club.data(seedBranches).values()].map(write) }));

  app.post(path, needs('Branches - Create'), (c) =>
    c.json(
      write(
        insert(club.data(seedBranches), { name: '', address: '', coordinates: null, ...read(c.get('body')) }),
      ),
      201,
    ),
  );

  app.patch(`${path}:id/`, needs('Branches - Edit'), (c) => {
    const branch = branchOf(c.req.param('id'));
    return c.json(write(Object.assign(branch, read(c.get('body'), branch))));
  });

  // Its courts go with it.
  app.delete(`${path}:id/`, needs('Branches - Delete'), (c) => {
    const branch = branchOf(c.req.param('id'));
    if (write(branch).in_use) refuse(400, 'Teams still train at this branch. Move them first.');
    for (const court of club.data(seedCourts).values())
      if (court.branch === branch.id) removeCourt(club, court.id);
    club.data(seedBranches).delete(branch.id);
    return c.json({ message: 'The branch is deleted.' });
  });
}
