import { openClub } from './club';
import { accountOf, type Persona } from './seed/accounts';
import { seedPeople } from './seed/people';
import { clubServer, listen } from './server';
import type { SeenRequest } from './twists';

export { accountOf, sampleCode, samplePassword, type Persona } from './seed/accounts';
export type { SeenRequest, Twist } from './twists';

export interface ClubOptions {
  /** The club's present moment; its clock goes on from there. That of whoever starts it, when not given. */
  date?: Date | string;
  /** Any free one, when not given. */
  port?: number;
}

/**
 * Starts a club of one's own on a free port, within milliseconds:
 *
 *     import * as config from '@/core/config';
 *
 *     const club = await startClub();
 *     jest.replaceProperty(config, 'API_URL', club.url);
 *     setAuthToken(club.tokenFor('coach'));
 *     club.twist('GET /user-generals/profile/', { after: 300 }); // slow; a promise holds it until it resolves
 *     club.twist('POST *', { status: 500, body: { message: 'No' }, times: 1 }); // fails once
 *     const reconnect = club.twist('*', { status: 0 }); // no connection
 *     club.expire(); // every token so far is invalid
 *     expect(club.requests.at(-1)?.body).toEqual({ … });
 *     await club.close(); // fails when the app has sent something that no call has read
 */
export async function startClub({ date, port = 0 }: ClubOptions = {}) {
  const club = openClub();
  if (date) club.setDate(date);
  const requests: SeenRequest[] = [];
  const { app, twist } = clubServer(club, requests);
  const { url, close } = await listen(app, port);

  return {
    url,
    close: async () => {
      await close();
      const unread = requests.flatMap(({ method, path, unread }) =>
        unread.map((name) => `${method} ${path}: ${name}`),
      );
      if (unread.length > 0) throw new Error(`The club has not read\n${[...new Set(unread)].join('\n')}`);
    },
    /** What has come in, oldest first. */
    requests,
    /** Changes how calls are answered; gives a function that takes it back. */
    twist,
    stored: club.stored,
    expire: club.expireTokens,
    now: club.now,
    setDate: club.setDate,
    tokenFor: (persona: Persona) => {
      const person = club.data(seedPeople).get(accountOf(persona).id);
      if (!person) throw new Error(`${persona} has left the club.`);
      return club.issueToken(person);
    },
  };
}

/** For an answer that comes when the test has seen what there is before it: `{ after: answer.until }`. */
export function held() {
  let release = () => {};
  const until = new Promise<void>((resolve) => (release = resolve));
  return { until, release: () => release() };
}

export type TestClub = Awaited<ReturnType<typeof startClub>>;
