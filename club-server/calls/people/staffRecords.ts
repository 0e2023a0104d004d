import { namedAll } from '../../answers';
import { isNew, type Club } from '../../club';
import { addDays, today } from '../../dates';
import { number, text } from '../../fields';
import { blank, check, found, refuse, type ClubApp, type ClubContext } from '../../http';
import { seedPeople, type Person } from '../../seed/people';
import { between } from '../../seed/random';
import { seedSports, seedTeams } from '../../seed/sports';
import { seedStaffRecords } from '../../seed/staffRecords';
import { seedTrustedDevices } from '../../seed/trustedDevices';
import { insert, type Table } from '../../table';
import { holderOf, openPerson } from './people';

type Fields = Record<string, unknown>;
type Entry = { id: number; person: number };

/** The account of somebody who is to be changed: one's own, or any for those who look after accounts. */
export function openAccount(c: ClubContext, club: Club, id: unknown): Person {
  const person = found(holderOf(club, id), 'user');
  if (person !== c.get('me') && !c.get('may')('User Management'))
    refuse(403, 'You may not change this account.');
  return person;
}

/** What a staff profile shows beside the account. */
export function staffRecord(club: Club, person: Person) {
  const records = club.data(seedStaffRecords);
  const own = <Row extends Entry>(table: Table<Row>) =>
    [...table.values()].filter((row) => row.person === person.id).map(({ person: _owner, ...row }) => row);
  const lastLogin = `${addDays(today(club), -between(1, 20, person.id, 471))}T${between(10, 21, person.id, 472)}:20:00Z`;
  return {
    overview: {
      professional_info: {
        experience_years: records.years.get(person.id) ?? null,
        specializations: own(records.skills),
        sports_coverage: namedAll(club.data(seedSports), person.sports),
      },
      qualifications: {
        education: own(records.educations),
        certifications: own(records.courses),
        qualifications: own(records.qualifications),
      },
      teams_access: {
        assigned_teams: namedAll(club.data(seedTeams), person.teams),
        last_login: person.password && !isNew(club, seedPeople, person.id) ? lastLogin : null,
      },
    },
    personal: {
      personal_information: {
        date_of_birth: person.birthday,
        nationality: person.nationality,
        address: person.city,
        contact_information: { email: person.email, phone: person.mobile },
      },
      emergency_contacts: own(records.contacts),
    },
  };
}

/** What staff have learned, whom to call for them, and where they stay signed in. */
export function staffRecordCalls(app: ClubApp, club: Club) {
  const records = () => club.data(seedStaffRecords);

  /** A list that is written row by row; a new row names its person. */
  const rows = <Row extends Entry>(
    at: string,
    table: () => Table<Row>,
    read: (body: Fields) => Omit<Row, keyof Entry>,
    create = at,
  ) => {
    const rowOf = (c: ClubContext) => {
      const row = found(table().get(Number(c.req.param('id'))));
      openAccount(c, club, club.data(seedPeople).get(row.person)?.account);
      return row;
    };
    app.post(`/user-generals/${create}/`, (c) => {
      const person = openAccount(c, club, c.get('body').user).id;
      const row = { ...read(c.get('body')), person } as unknown as Omit<Row, 'id'>;
      return c.json({ id: insert(table(), row).id }, 201);
    });
    app.put(`/user-generals/${at}/:id/`, (c) => {
      const row = rowOf(c);
      return c.json({ id: Object.assign(row, read(c.get('body'))).id });
    });
    app.delete(`/user-generals/${at}/:id/`, (c) => {
      table().delete(rowOf(c).id);
      return c.json({});
    });
  };

  /** The texts of a row, none of which may be missing. */
  const given = <Name extends string>(body: Fields, ...names: Name[]) => {
    const fields = Object.fromEntries(names.map((name) => [name, text(body[name])])) as Record<Name, string>;
    check(Object.fromEntries(names.map((name) => [name, !fields[name] && blank])));
    return fields;
  };
  const name = (body: Fields) => given(body, 'name');
  rows('skills', () => records().skills, name, 'specializations/create');
  rows('courses', () => records().courses, name);
  rows('qualifications', () => records().qualifications, name);
  rows(
    'educations',
    () => records().educations,
    (body) => {
      // The field is spelled so.
      const { degree, universty } = given(body, 'degree', 'universty');
      return { degree, university: universty, year: number(body.year) ?? 0 };
    },
  );
  rows(
    'emergency-contacts/:person',
    () => records().contacts,
    (body) => given(body, 'name', 'relationship', 'phone'),
  );

  const devices = () => club.data(seedTrustedDevices);
  app.get('/user-generals/trusted-devices/', (c) => {
    const asked = c.req.query('user_id');
    const { id: owner } = asked ? openPerson(c, club, asked, 'user') : c.get('me');
    const own = [...devices().values()].filter(({ person }) => person === owner);
    return c.json({
      results: own.map(({ id, label, lastUsed }) => ({ id, label, last_used: lastUsed.toISOString() })),
    });
  });
  for (const which of ['', ':id/']) {
    app.delete(`/user-generals/trusted-devices/${which}`, (c) => {
      const { id: owner } = openAccount(c, club, c.req.query('user_id'));
      const one = c.req.param('id');
      for (const { id, person } of devices().values()) {
        if (person === owner && (!one || id === Number(one))) devices().delete(id);
      }
      return c.json({});
    });
  }
}
