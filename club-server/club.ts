import { createHmac, randomBytes } from 'node:crypto';

import { seedPeople, type Person } from './seed/people';
import { roleId, seedRoles, type Role } from './seed/roles';

export interface TrustedDevice {
  id: number;
  person: number;
  token: string;
  fingerprint: string;
  label: string;
  lastUsed: Date;
}

/** Everything that one running club knows. Each has its own, so that they can run side by side. */
export interface Club {
  now: () => Date;
  setDate: (date: Date | string) => void;
  issueToken: (person: Person) => string;
  personOf: (token: string) => Person | undefined;
  /** Makes all tokens invalid that were given out until now. */
  expireTokens: () => void;
  people: Map<number, Person>;
  roles: Map<number, Role>;
  /** Roles that sign in with a one-time code after the password. */
  rolesWithCode: Set<number>;
  trustedDevices: TrustedDevice[];
}

export const byId = <Row extends { id: number }>(rows: Row[]) => new Map(rows.map((row) => [row.id, row]));

const sign = (text: string) => createHmac('sha256', 'sample club').update(text).digest('hex').slice(0, 16);

export function openClub(): Club {
  let ahead = 0;
  let generation = 0;
  const people = byId(seedPeople());

  return {
    now: () => new Date(Date.now() + ahead),
    setDate: (date) => {
      ahead = new Date(date).getTime() - Date.now();
    },
    // A signed token needs no list, so a developer stays signed in when the club starts again.
    issueToken: ({ id }) => {
      const content = `${id}.${generation}.${randomBytes(8).toString('hex')}`;
      return `${content}.${sign(content)}`;
    },
    personOf: (token) => {
      const [id, issued, random, signature] = token.split('.');
      const genuine = signature === sign(`${id}.${issued}.${random}`) && Number(issued) === generation;
      const person = genuine ? people.get(Number(id)) : undefined;
      return person?.active ? person : undefined;
    },
    expireTokens: () => {
      generation += 1;
    },
    people,
    roles: byId(seedRoles()),
    rolesWithCode: new Set([roleId('Physiotherapist')]),
    trustedDevices: [],
  };
}
