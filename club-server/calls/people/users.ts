import { namesOf } from '../../answers';
import type { Club } from '../../club';
import { countryName, flag, number, secret, text } from '../../fields';
import { sentFile } from '../../files';
import { blank, check, found, needs, refuse, type ClubApp } from '../../http';
import { removePerson } from '../../removal';
import { fullName, seedPeople, type Person } from '../../seed/people';
import { seedRoles } from '../../seed/roles';
import { seedSports, seedTeams } from '../../seed/sports';
import { seedStaffRecords } from '../../seed/staffRecords';
import { shownOne } from '../../words';
import { closeAccount, setChildren } from '../account/accounts';
import { addPerson, holderOf, known, openPerson, specialities } from './people';
import { openAccount, staffRecord } from './staffRecords';

type Fields = Record<string, unknown>;

const childrenOf = (club: Club, parent: Person) =>
  [...club.data(seedPeople).values()].filter((person) => person.parent === parent.id);

/** An account needs a phone number and an e-mail address that nobody else has. */
function checkTaken(club: Club, body: Fields, self?: Person) {
  const taken = (field: 'mobile' | 'email') => {
    const value = text(body[field]).toLowerCase();
    const twin =
      value && [...club.data(seedPeople).values()].find((person) => person[field].toLowerCase() === value);
    return twin && twin !== self && 'Another account uses this already.';
  };
  check({ mobile: taken('mobile'), email: taken('email') });
}

/** The accounts of people who aren't players, and everybody's own profile. */
export function userCalls(app: ClubApp, club: Club) {
  const dashboard = '/stakeholders_dashboard';

  app.post(`${dashboard}/add-user/`, needs('Add User'), async (c) => {
    const body = c.get('body');
    const role = [...club.data(seedRoles).values()].find(({ name }) => name === text(body.user_type));
    check({
      first_name: !text(body.first_name) && blank,
      last_name: !text(body.last_name) && blank,
      email: !text(body.email) && blank,
      mobile: !text(body.mobile) && blank,
      user_type: !role && 'Choose a role.',
    });
    checkTaken(club, body);
    const person = addPerson(club, {
      role: role?.id ?? 0,
      firstName: text(body.first_name),
      lastName: text(body.last_name),
      email: text(body.email),
      mobile: text(body.mobile),
      nationality: countryName(body.nationality),
      birthday: text(body.dob),
      gender: body.gender === 'F' ? 'F' : 'M',
      password: secret(body.password),
      sports: known(club.data(seedSports), body.sports),
      teams: known(club.data(seedTeams), body.teams),
      speciality: number(body.speciality),
      photo: await sentFile(club, body.image, null),
    });
    setChildren(club, person, known(club.data(seedPeople), body.players));
    return c.json({ id: person.account, message: 'The user is added.' }, 201);
  });

  app.get(`${dashboard}/personas-details/`, (c) => {
    const person = openPerson(c, club, c.req.query('id'), 'user');
    const role = club.data(seedRoles).get(person.role)?.name ?? '';
    return c.json({
      form: {
        role_type: role,
        first_name: person.firstName,
        last_name: person.lastName,
        phone: person.mobile,
        nationality: person.nationality,
        profile_image: person.photo,
        sports: namesOf(club.data(seedSports), person.sports),
        teams: namesOf(club.data(seedTeams), person.teams),
        players: childrenOf(club, person).map((child) => ({ id: child.id, name: fullName(child) })),
        speciality: shownOne(c, specialities, person.speciality)?.name ?? '',
      },
      main_info: {
        id: person.account,
        name: fullName(person),
        role,
        status: person.active ? 'Active' : 'Inactive',
        email: person.email,
        phone: person.mobile,
        icon_url: person.photo,
      },
      ...staffRecord(club, person),
    });
  });

  app.patch('/user-generals/update-profile/', async (c) => {
    const body = c.get('body');
    const person = openAccount(c, club, body.user_id);
    checkTaken(club, body, person);
    const fields: Partial<Record<string, keyof Person>> = {
      first_name: 'firstName',
      last_name: 'lastName',
      email: 'email',
      mobile: 'mobile',
      dob: 'birthday',
    };
    for (const [field, key] of Object.entries(fields)) {
      if (key && text(body[field])) Object.assign(person, { [key]: text(body[field]) });
    }
    // The staff profile has no other name for the nationality.
    const [nationality, country] = [text(body.nationality), text(body.country)];
    const home = nationality || country;
    if (home) person.nationality = countryName(home);
    if ('city' in body) person.city = text(body.city);
    const years = number(body.experience_years);
    if (years !== null) club.data(seedStaffRecords).years.set(person.id, years);
    if ('is_active' in body) person.active = flag(body.is_active);
    if ('sports' in body) person.sports = known(club.data(seedSports), body.sports);
    if ('teams' in body) person.teams = known(club.data(seedTeams), body.teams);
    if ('players' in body) setChildren(club, person, known(club.data(seedPeople), body.players));
    if ('speciality' in body) person.speciality = number(body.speciality);
    if ('avatar' in body) person.photo = await sentFile(club, body.avatar, person.photo);
    return c.json({ message: 'The profile is updated.' });
  });

  app.delete(`${dashboard}/delete-user/:id/`, (c) => {
    const person = found(holderOf(club, c.req.param('id')), 'user');
    if (person === c.get('me')) {
      closeAccount(club, person);
      return c.json({ message: 'Your account is deleted.' });
    }
    if (!c.get('may')('User Management')) refuse(403, 'You may not change this account.');
    removePerson(club, person.id);
    return c.json({ message: 'The user is deleted.' });
  });
}
