import { namedAll, namedOne } from '../../answers';
import type { Club } from '../../club';
import { flag, text, texts } from '../../fields';
import { sentFile } from '../../files';
import { blank, check, found, needs, type ClubApp, type ClubContext } from '../../http';
import { seedBoard, type Director } from '../../seed/board';
import { fullName, seedPeople } from '../../seed/people';
import { seedRoles } from '../../seed/roles';
import { seedSports, seedTeams } from '../../seed/sports';
import { insert } from '../../table';
import { writeAccount } from '../account/accounts';
import { known, specialities } from '../people/people';

type Fields = Record<string, unknown>;

const ownTexts = ['full_name', 'position', 'role_description', 'phone_number', 'email_address'] as const;

const blankDirector: Director = {
  id: 0,
  full_name: '',
  position: '',
  role_description: '',
  phone_number: '',
  email_address: '',
  sports: [],
  key_achievements_list: [],
  member_image: null,
  account: null,
};

export function boardCalls(app: ClubApp, club: Club) {
  const base = '/stakeholders_dashboard/board-directors';
  const directorOf = (c: ClubContext) =>
    found(club.data(seedBoard).get(Number(c.req.param('id'))), 'director');

  const read = async (body: Fields, old: Director): Promise<Director> => {
    const director = { ...old, member_image: await sentFile(club, body.member_image, old.member_image) };
    for (const name of ownTexts) if (name in body) director[name] = text(body[name]);
    if ('sports' in body) director.sports = known(club.data(seedSports), body.sports);
    if ('key_achievements_list' in body) {
      director.key_achievements_list = texts(body.key_achievements_list);
    }
    check({ full_name: !director.full_name && blank, position: !director.position && blank });
    return director;
  };

  /** Writes the account that belongs to a director, and makes it first when asked to. */
  const writeOwnAccount = (body: Fields, director: Director) => {
    const old = club.data(seedPeople).get(director.account ?? 0);
    if (!old && !flag(body.create_system_account)) return;
    const owner = {
      name: director.full_name,
      mobile: director.phone_number,
      email: director.email_address,
      photo: director.member_image,
      sports: director.sports,
    };
    director.account = writeAccount(club, body, owner, old);
  };

  app.get(`${base}/list/`, needs('Board Directors'), (c) =>
    c.json({
      directors: [...club.data(seedBoard).values()].map((director) => ({
        ...director,
        name: director.full_name,
        phone: director.phone_number,
        email: director.email_address,
        sports_responsibility_list: namedAll(club.data(seedSports), director.sports).map(({ name }) => name),
      })),
    }),
  );

  app.post(`${base}/create/`, needs('Add Board Director'), async (c) => {
    const director = await read(c.get('body'), blankDirector);
    writeOwnAccount(c.get('body'), director);
    return c.json(insert(club.data(seedBoard), director), 201);
  });

  app.get(`${base}/:id/`, needs('Board Directors'), (c) => {
    const director = directorOf(c);
    const account = club.data(seedPeople).get(director.account ?? 0);
    const children = [...club.data(seedPeople).values()].filter(
      ({ parent }) => account && parent === account.id,
    );
    return c.json({
      ...director,
      sports: namedAll(club.data(seedSports), director.sports),
      create_system_account: account !== undefined,
      user_type: club.data(seedRoles).get(account?.role ?? 0)?.name ?? '',
      teams: namedAll(club.data(seedTeams), account?.teams ?? []),
      players: children.map((child) => ({ id: child.id, name: fullName(child) })),
      speciality: namedOne(specialities, account?.speciality ?? null)?.name ?? '',
    });
  });

  app.patch(`${base}/:id/`, needs('Edit Board Director'), async (c) => {
    const old = directorOf(c);
    const director = await read(c.get('body'), old);
    writeOwnAccount(c.get('body'), director);
    return c.json(Object.assign(old, director));
  });

  app.delete(`${base}/:id/`, needs('Delete Board Director'), (c) => {
    club.data(seedBoard).delete(directorOf(c).id);
    return c.json({ message: 'The director is deleted.' });
  });
}
