import type { Club } from '../../club';
import { number, secret } from '../../fields';
import { check } from '../../http';
import { seedPeople, type Person } from '../../seed/people';
import { roleId, seedRoles } from '../../seed/roles';
import { seedTeams } from '../../seed/sports';
import { addPerson, known } from '../people/people';

type Fields = Record<string, unknown>;

/** Makes these players the parent's children, and nobody else. */
export function setChildren(club: Club, parent: Person, players: number[]) {
  for (const person of club.data(seedPeople).values()) {
    if (person.role === roleId('Player') && players.includes(person.id)) person.parent = parent.id;
    else if (person.parent === parent.id) person.parent = null;
  }
}

type Owner = Pick<Person, 'mobile' | 'email' | 'photo' | 'sports'> & { name: string };

/** Makes the app account of a director or a member, or brings it up to date; gives its id. */
export function writeAccount(club: Club, body: Fields, { name, ...owner }: Owner, old?: Person): number {
  const role = number(body.user_type_id) ?? old?.role ?? 0;
  check({ user_type_id: !club.data(seedRoles).has(role) && 'Choose a role for the account.' });
  // Without a password the owner chooses one when activating the account.
  const account = old ?? addPerson(club, { role, password: secret(body.password_input) });

  const [firstName = '', ...others] = name.split(' ');
  Object.assign(account, owner, { role, firstName, lastName: others.join(' ') });
  if ('speciality' in body) account.speciality = number(body.speciality);
  if ('teams' in body) account.teams = known(club.data(seedTeams), body.teams);
  if ('players' in body) setChildren(club, account, known(club.data(seedPeople), body.players));
  return account.id;
}

const GRACE_DAYS = 14;

/** When those left who have deleted their own accounts. */
const seedLeavers = () => new Map<number, Date>();

export function closeAccount(club: Club, person: Person) {
  club.data(seedLeavers).set(person.id, club.now());
  person.active = false;
}

/** Who signs in again soon enough has everything back. */
export function reopenAccount(club: Club, person: Person) {
  const left = club.data(seedLeavers).get(person.id);
  if (!left || club.now().getTime() - left.getTime() > GRACE_DAYS * 86_400_000) return;
  club.data(seedLeavers).delete(person.id);
  person.active = true;
}
