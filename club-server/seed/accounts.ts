import type { RoleName } from './roles';

/** What the people of this table, and everybody else in the club, sign in with. */
export const samplePassword = 'Club1234';
export const sampleCode = '123456';

interface Account {
  role: RoleName;
  name: [first: string, last: string];
  gender: 'M' | 'F';
  /** What is special about signing in with it. */
  note?: string;
}

/** The people to sign in as. Their ids are their places in this table, counted from 1. */
export const accounts = {
  admin: { role: 'Admin', name: ['Nadia', 'Haddad'], gender: 'F' },
  coach: { role: 'Coach', name: ['Omar', 'Farouk'], gender: 'M' },
  supervisor: { role: 'Supervisor', name: ['Claire', 'Bennett'], gender: 'F' },
  parent: { role: 'Parent', name: ['Youssef', 'Mansour'], gender: 'M' },
  player: { role: 'Player', name: ['Karim', 'Mansour'], gender: 'M' },
  moderator: { role: 'Moderator', name: ['Salma', 'Aziz'], gender: 'F' },
  physiotherapist: {
    role: 'Physiotherapist',
    name: ['Daniel', 'Okafor'],
    gender: 'M',
    note: 'asks for a code',
  },
  attendanceCoach: {
    role: 'Attendance Coach',
    name: ['Hana', 'Selim'],
    gender: 'F',
    note: 'attendance sheet only',
  },
  newcomer: {
    role: 'Coach',
    name: ['Tarek', 'Nabil'],
    gender: 'M',
    note: 'first time: "Sign up" comes before the password',
  },
  unverified: { role: 'Coach', name: ['Lina', 'Shaker'], gender: 'F', note: 'phone not verified yet' },
  withoutEmail: {
    role: 'Physiotherapist',
    name: ['Peter', 'Novak'],
    gender: 'M',
    note: 'must add an e-mail for codes',
  },
} satisfies Record<string, Account>;

export type Persona = keyof typeof accounts;

export const accountTable = Object.entries<Account>(accounts).map(([persona, account], index) => ({
  ...account,
  persona: persona as Persona,
  id: index + 1,
  mobile: `+2010000000${String(index + 1).padStart(2, '0')}`,
  email: `${persona.toLowerCase()}@club.example`,
}));

export function accountOf(persona: Persona) {
  const account = accountTable.find((entry) => entry.persona === persona);
  if (!account) throw new Error(`No account for ${persona}`);
  return account;
}
