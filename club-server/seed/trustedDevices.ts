import type { Club } from '../club';
import { byId } from '../table';
import { seedPeople } from './people';
import { between, pick } from './random';

/** Where somebody signs in without a code. */
interface TrustedDevice {
  id: number;
  person: number;
  token: string;
  fingerprint: string;
  label: string;
  lastUsed: Date;
}

const labels = ['Phone', 'Club tablet', 'هاتف العمل', ''];

/** Whoever works here has come to trust a device or two; the people to sign in as begin without any. */
export const seedTrustedDevices = (club: Club) =>
  byId(
    [...club.data(seedPeople).values()]
      .filter(({ id }) => id > 11 && id <= 200)
      .flatMap(({ id: person }) =>
        Array.from({ length: between(0, 3, person, 481) }, (_, place) => ({
          person,
          token: '',
          fingerprint: '',
          label: pick(labels, person, 482, place),
          lastUsed: new Date(club.now().getTime() - between(1, 600, person, 483, place) * 3_600_000),
        })),
      )
      .map((device, index): TrustedDevice => ({ ...device, id: index + 1 })),
  );
