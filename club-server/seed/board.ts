import { byId } from '../table';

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
    901,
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
    'Karim Haddad',
    'Director of Racket Sports',
    'Tennis, padel, squash and badminton',
    [6, 7, 10, 11],
    [],
    906,
  ],
];

export const seedBoard = () =>
  byId(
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
