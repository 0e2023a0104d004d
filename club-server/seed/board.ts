import type { Club } from '../club';
import { byId } from '../table';
import { accountTable } from './accounts';
import { fullName, seedPeople, type Person } from './people';
import { roleId } from './roles';

export interface Director {
  id: number;
  full_name: string;
  position: string;
  role_description: string;
  phone_number: string;
  email_address: string;
  sports: number[];
  key_achievements_list: string[];
  member_image: string | null;
  /** The person whose app account belongs to the director. */
  account: number | null;
}

type Row = [
  name: string,
  position: string,
  description: string,
  sports: number[],
  achievements: string[],
  photo: number,
];

const rows: Row[] = [
  [
    'Laila Mansour',
    'Chair',
    'Leads the board and speaks for the club',
    [],
    ['Opened the third ground', 'Doubled the academy'],
    903,
  ],
  ['Robert Hughes', 'Treasurer', 'Budget, fees and sponsors', [], ['Five years without a deficit'], 902],
  [
    'حسن العتيبي',
    'Director of Football',
    'Football from the academy to the first team',
    [1],
    ['Two national youth titles'],
    904,
  ],
  [
    'Amina Okafor',
    'Director of Water Sports',
    'Pools and swimming programmes',
    [5],
    ['Learn to Swim for 1,200 children'],
    905,
  ],
  [
    'Tennis coach',
    'Director of Racket Sports',
    'Tennis, padel, squash and badminton',
    [6, 7, 10, 11],
    ['First padel courts of the city', 'Junior tennis cup since 2019'],
    906,
  ],
];

const isTennisCoach = ({ id, role, sports }: Person) =>
  id > accountTable.length && role === roleId('Coach') && sports.includes(6);

export function seedBoard(club: Club) {
  // One of them still trains teams, and signs in.
  const coach = [...club.data(seedPeople).values()].find(isTennisCoach);
  const directors = byId(
    rows.map(([full_name, position, role_description, sports, achievements, photo], index): Director => ({
      id: index + 1,
      full_name,
      position,
      role_description,
      sports,
      account: null,
      phone_number: `+20223456${780 + index}`,
      email_address: `board${index + 1}@club.example`,
      key_achievements_list: achievements,
      member_image: `/pictures/person/${photo}.svg`,
    })),
  );
  const director = directors.get(rows.length);
  if (coach && director) {
    const { id, mobile, email, photo, sports } = coach;
    const contacts = { phone_number: mobile, email_address: email, member_image: photo };
    Object.assign(director, { full_name: fullName(coach), account: id, sports, ...contacts });
  }
  return directors;
}
