import { createHmac, randomBytes } from 'node:crypto';

import { seedPeople, type Person } from './seed/people';
import type { Table } from './table';

/** One running club. Each has data of its own, so that they can run side by side. */
export interface Club {
  now: () => Date;
  /** The clock goes on from there. */
  setDate: (date: Date | string) => void;
  /** What a seed has made, with everything that has changed since. */
  data: <Data>(seed: (club: Club) => Data) => Data;
  /** The club as somebody first found it. Seeds see it so however late they are asked, and nothing changes it. */
  opening: () => Club;
  /** What it has stored at this moment, each kind of record as JSON. */
  stored: () => string[];
  issueToken: (person: Person) => string;
  personOf: (token: string) => Person | undefined;
  /** Makes all tokens invalid that were given out until now. */
  expireTokens: () => void;
}

const sign = (text: string) => createHmac('sha256', 'sample club').update(text).digest('hex').slice(0, 16);

let latest: Club | undefined;

/** Clubs that open in the same minute share what they begin with. */
function openingAt(now: Date): Club {
  const minute = new Date(now).setSeconds(0, 0);
  if (latest?.now().getTime() !== minute) latest = openClub(new Date(minute));
  return latest;
}

/** Whether a record has come since the club opened. Of such a one nothing is made up. */
export const isNew = (club: Club, seed: (club: Club) => Table<unknown>, id: number) =>
  !club.opening().data(seed).has(id);

/** The clock of a club that is only looked back at stands still. */
export function openClub(standstill?: Date): Club {
  let ahead = 0;
  let generation = 0;
  let opening: Club | undefined;
  const made = new Map<unknown, unknown>();

  const club: Club = {
    now: () => standstill ?? new Date(Date.now() + ahead),
    setDate: (date) => {
      ahead = new Date(date).getTime() - Date.now();
    },
    data: (seed) => {
      if (!made.has(seed)) made.set(seed, seed(club.opening()));
      return made.get(seed) as ReturnType<typeof seed>;
    },
    opening: () => (opening ??= standstill ? club : openingAt(club.now())),
    stored: () =>
      [...made.values()].map((kind) =>
        JSON.stringify(kind, (_key, value) => (value instanceof Map ? [...value] : value)),
      ),
    // A signed token needs no list, so a developer stays signed in when the club starts again.
    issueToken: ({ id }) => {
      const content = `${id}.${generation}.${randomBytes(8).toString('hex')}`;
      return `${content}.${sign(content)}`;
    },
    personOf: (token) => {
      const [id, issued, random, signature] = token.split('.');
      const genuine = signature === sign(`${id}.${issued}.${random}`) && Number(issued) === generation;
      const person = genuine ? club.data(seedPeople).get(Number(id)) : undefined;
      return person?.active ? person : undefined;
    },
    expireTokens: () => {
      generation += 1;
    },
  };
  return club;
}
