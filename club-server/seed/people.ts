import type { Club } from '../club';
import { byId } from '../table';
import { accountTable, samplePassword, type Persona } from './accounts';
import { personName } from './names';
import { between, chance, pick } from './random';
import { roleId, type RoleName } from './roles';
import { squads } from './sports';

export interface Person {
  id: number;
  /** The person's number once more, or null without an account. */
  account: number | null;
  role: number;
  firstName: string;
  lastName: string;
  gender: 'M' | 'F';
  /** "YYYY-MM-DD", or empty. */
  birthday: string;
  mobile: string;
  email: string;
  nationality: string;
  city: string;
  active: boolean;
  photo: string | null;
  /** Null until the person has activated the account. */
  password: string | null;
  phoneVerified: boolean;
  sports: number[];
  /** Where a player plays, or where somebody of the staff works. */
  teams: number[];
  parent: number | null;
  speciality: number | null;
  starred: boolean;
  starCategory: number | null;
  statuses: number[];
  captain: boolean;
  height: number | null;
  weight: number | null;
  nationalId: string;
  nationalIdExpiry: string;
  passportNumber: string;
  passportExpiry: string;
  membershipId: string;
  biography: string;
}

export const fullName = ({ firstName, lastName }: Pick<Person, 'firstName' | 'lastName'>) =>
  `${firstName} ${lastName}`.trim();

export const clubSize = 5000;
/** The youngest have no account. */
const accountAge = 9;
const firstPlayer = 201;
const waitingForTeam = 230;
/** The year of which the ages below are true. */
const ageYear = 2026;

export const blankPerson: Readonly<Person> = {
  id: 0,
  account: null,
  role: 0,
  firstName: '',
  lastName: '',
  gender: 'M',
  birthday: '',
  mobile: '',
  email: '',
  nationality: '',
  city: '',
  active: true,
  photo: null,
  password: null,
  phoneVerified: true,
  sports: [],
  teams: [],
  parent: null,
  speciality: null,
  starred: false,
  starCategory: null,
  statuses: [],
  captain: false,
  height: null,
  weight: null,
  nationalId: '',
  nationalIdExpiry: '',
  passportNumber: '',
  passportExpiry: '',
  membershipId: '',
  biography: '',
};

const biographies = [
  'Began at the club’s summer camp and has stayed ever since.',
  'يتدرب في النادي منذ السادسة من عمره.',
  'Came from a neighbouring club, and plays in the school team too.',
  '',
];
const cities = ['Cairo', 'Giza', 'Alexandria', 'New Cairo', '6th of October'];

const twoDigits = (number: number) => String(number).padStart(2, '0');

function makePerson(id: number, role: number, gender: 'M' | 'F', age: number, family = id): Person {
  // A copy that is then written to is much quicker than one made of several spreads.
  const person = { ...blankPerson };
  Object.assign(person, personName(id, gender, family));
  person.id = id;
  person.account = id;
  person.role = role;
  person.gender = gender;
  person.birthday = `${ageYear - age}-${twoDigits(between(1, 12, id, 11))}-${twoDigits(between(1, 28, id, 12))}`;
  person.mobile = `+201${pick(['0', '1', '2', '5'], id, 13)}${between(1e7, 99999999, id, 14)}`;
  person.email = `person${id}@club.example`;
  person.city = pick(cities, family, 15);
  person.active = chance(id, 16) < 0.96;
  person.photo = chance(id, 17) < 0.6 ? `/pictures/person/${id}.svg` : null;
  person.password = samplePassword;
  return person;
}

function makePlayer(id: number, squad: number | null): Person {
  const { sport, squad: name, ages } = squads[squad ?? id % squads.length] ?? {};
  const [from = 8, to = 12] = ages ?? [];
  const women = name === 'Women';
  const men = !women && sport !== undefined && sport <= 4;
  const age = Math.max(5, between(from, to, id, 21));
  const parent = age < 18 ? firstParent + (id % parents) : null;
  // Brothers and sisters share their parent's family name.
  const gender = women || (!men && chance(id, 20) < 0.45) ? 'F' : 'M';
  const person = makePerson(id, roles.player, gender, age, parent ?? id);
  if (age < accountAge) Object.assign(person, { account: null, mobile: '', email: '', password: null });
  const grown = Math.min(age, 18) - 4;
  person.sports = sport ? [sport] : [];
  person.teams = squad === null ? [] : [squad + 1];
  person.parent = parent;
  person.starred = chance(id, 22) < 0.08;
  person.starCategory = person.starred ? between(1, 3, id, 23) : null;
  person.statuses = [chance(id, 24) < 0.05 ? 2 : chance(id, 25) < 0.04 ? 3 : 1];
  person.height = 100 + grown * 5 + between(0, 14, id, 26);
  person.weight = 17 + grown * 3 + between(0, 12, id, 27);
  person.nationalId = `3${between(1e12, 9.9e12, id, 28)}`;
  person.nationalIdExpiry = `${between(2026, 2032, id, 29)}-06-30`;
  person.passportNumber = `A${between(1e7, 99999999, id, 43)}`;
  person.passportExpiry = `${between(2027, 2033, id, 44)}-03-31`;
  person.membershipId = `P-${10000 + id}`;
  person.biography = pick(biographies, id, 45);
  return person;
}

const roles = { player: roleId('Player'), parent: roleId('Parent') };
const players = squads.reduce((sum, { size }) => sum + size, 0) + waitingForTeam;
const firstParent = firstPlayer + players;
const parents = clubSize - firstParent + 1;

const staff: RoleName[] = [
  'Coach',
  'Coach',
  'Coach',
  'Coach',
  'Moderator',
  'Supervisor',
  'Physiotherapist',
  'Coach',
];

function makeStaff(id: number): Person {
  const role = id === 200 ? 'Admin' : (staff[id % staff.length] ?? 'Coach');
  const person = makePerson(id, roleId(role), chance(id, 30) < 0.35 ? 'F' : 'M', between(25, 58, id, 31));
  const team = id % squads.length;
  const works = role === 'Coach' || (role === 'Moderator' && id < 100);
  // The last ones also train those teams that would have nobody.
  const teams = id >= 160 && id % staff.length < 3 ? [team, team + 4] : [team];
  if (works) {
    person.teams = teams.map((index) => index + 1);
    person.sports = [...new Set(teams.flatMap((index) => squads[index]?.sport ?? []))];
  }
  if (role === 'Supervisor') person.sports = [(id % 14) + 1];
  if (role === 'Physiotherapist') person.speciality = (id % 4) + 1;
  return person;
}

/** The football U16: what the accounts to sign in with have in common. */
export const sampleTeam = 4;

const special: Partial<Record<Persona, Partial<Person>>> = {
  coach: { sports: [1], teams: [sampleTeam, 5] },
  attendanceCoach: { sports: [1], teams: [sampleTeam] },
  supervisor: { sports: [1, 2] },
  player: {
    parent: 4,
    birthday: '2011-05-20',
    sports: [1],
    teams: [sampleTeam],
    captain: true,
    starred: true,
    starCategory: 1,
    biography: 'Captain of the U16. Began at the club’s summer camp and has stayed ever since.',
  },
  physiotherapist: { speciality: 2, sports: [1, 2] },
  newcomer: { password: null, sports: [1], teams: [6] },
  unverified: { phoneVerified: false },
  withoutEmail: { email: '', speciality: 3 },
};

function makeAccount({
  id,
  role,
  name,
  gender,
  mobile,
  email,
  persona,
}: (typeof accountTable)[number]): Person {
  const base =
    persona === 'player' ? makePlayer(id, sampleTeam - 1) : makePerson(id, roleId(role), gender, 38);
  const [firstName, lastName] = name;
  const photo = `/pictures/person/${id}.svg`;
  return {
    ...base,
    firstName,
    lastName,
    gender,
    mobile,
    email,
    photo,
    nationality: 'Egypt',
    city: 'Cairo',
    active: true,
    ...special[persona],
  };
}

function makePeople() {
  const people = accountTable.map(makeAccount);
  for (let id = people.length + 1; id < firstPlayer; id++) people.push(makeStaff(id));
  const places = [
    ...squads.flatMap(({ size }, squad) => Array.from({ length: size }, () => squad)),
    ...Array.from({ length: waitingForTeam }, () => null),
  ].map((squad, index) => ({ squad, order: chance(index, 42) }));
  // Players of all sports have joined in turn.
  places.sort((a, b) => a.order - b.order);
  for (const { squad } of places) people.push(makePlayer(people.length + 1, squad));
  while (people.length < clubSize) {
    const id = people.length + 1;
    people.push(makePerson(id, roles.parent, chance(id, 40) < 0.5 ? 'F' : 'M', between(40, 50, id, 41)));
  }
  // The sample parent has a second child, so that there is something to choose.
  const sibling = people.find(({ id, teams }) => id > firstPlayer && teams.includes(sampleTeam + 1));
  if (sibling) Object.assign(sibling, { parent: 4, lastName: 'Mansour', firstName: 'Adam' });
  return people;
}

let original: Person[] | undefined;

/** Made once; each club gets its own copies, whose lists are replaced, never changed in place. */
export function seedPeople(club: Club) {
  // Players fit their teams in any year.
  const later = club.now().getFullYear() - ageYear;
  const born = ({ birthday }: Person) => `${Number(birthday.slice(0, 4)) + later}${birthday.slice(4)}`;
  return byId(
    (original ??= makePeople()).map((person) => ({
      ...person,
      birthday: later ? born(person) : person.birthday,
    })),
  );
}
