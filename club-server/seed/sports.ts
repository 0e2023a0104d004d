import { byId } from '../table';
import { pick } from './random';

export interface Sport {
  id: number;
  name: string;
  type: 'Group' | 'Individual';
  competitive: boolean;
  icon: string | null;
}

/** Name, way of playing, and for each age group its number of athletes. */
type Row = [name: string, type: Sport['type'], competitive: boolean, squads: Record<string, number>];

const rows: Row[] = [
  [
    'Football',
    'Group',
    true,
    { 'First Team': 28, U21: 26, U18: 28, U16: 28, U14: 30, U12: 30, U10: 32, Women: 24 },
  ],
  ['Volleyball', 'Group', true, { 'First Team': 16, Women: 16, U16: 20 }],
  ['Basketball', 'Group', true, { 'First Team': 16, Women: 16, U18: 18, U14: 22 }],
  ['Handball', 'Group', true, { 'First Team': 18, U16: 20 }],
  ['Swimming', 'Individual', false, { Elite: 40, Juniors: 150, Academy: 230, 'Learn to Swim': 180 }],
  ['Tennis', 'Individual', true, { Elite: 24, Juniors: 90, Academy: 150 }],
  ['Padel', 'Individual', true, { Elite: 24, Academy: 140 }],
  ['Karate', 'Individual', true, { Elite: 36, Juniors: 150, Academy: 220 }],
  ['Taekwondo', 'Individual', true, { Juniors: 110, Academy: 150 }],
  ['Squash', 'Individual', true, { Elite: 30, Academy: 110 }],
  ['Badminton', 'Individual', true, { Juniors: 50, Academy: 80 }],
  ['Gymnastics', 'Individual', false, { Juniors: 140, Academy: 210 }],
  ['Athletics', 'Individual', false, { Elite: 50, Academy: 180 }],
  ['Fencing', 'Individual', true, { Academy: 60 }],
];

export const seedSports = () =>
  byId(
    rows.map(([name, type, competitive], index): Sport => ({
      id: index + 1,
      name,
      type,
      competitive,
      // Some still have the symbol that they came with.
      icon: index % 3 === 1 ? `/pictures/crest/${name}.svg` : null,
    })),
  );

export interface Team {
  id: number;
  name: string;
  sport: number;
  branch: number | null;
  classification: number | null;
  gender: '' | 'M' | 'F' | 'B';
  attendPer: 'DAY' | 'SESSION';
  fromAge: number;
  toAge: number;
  location: string;
  kpis: number[];
  icon: string | null;
}

export const classifications = [
  { id: 1, name: 'Professional' },
  { id: 2, name: 'Competitive' },
  { id: 3, name: 'Youth' },
  { id: 4, name: 'Amateur' },
];

const ages: Record<string, [from: number, to: number]> = {
  U21: [18, 21],
  U18: [16, 18],
  U16: [14, 16],
  U14: [12, 14],
  U12: [10, 12],
  U10: [7, 10],
  Juniors: [11, 17],
  Academy: [6, 13],
  'Learn to Swim': [4, 9],
};

const classificationOf = (squad: string) =>
  squad === 'First Team' || squad === 'Elite'
    ? 1
    : squad === 'Women'
      ? 2
      : squad === 'Academy' || squad === 'Learn to Swim'
        ? 4
        : 3;

/** The squads in order; a team's id is its place, counted from 1. */
export const squads = rows.flatMap(([sportName, , , sizes], index) =>
  Object.entries(sizes).map(([squad, size]) => ({
    sport: index + 1,
    sportName,
    squad,
    size,
    ages: ages[squad] ?? [17, 34],
  })),
);

export const seedTeams = () =>
  byId(
    squads.map(({ sport, sportName, squad, ages: [fromAge, toAge] }, index): Team => {
      const id = index + 1;
      const kpis = [1, 2, 3].map((place) => (sport - 1) * kpisPerSport + place);
      return {
        id,
        name: `${sportName} ${squad}`,
        sport,
        branch: (id % 3) + 1,
        classification: classificationOf(squad),
        gender: squad === 'Women' ? 'F' : sport <= 4 ? 'M' : 'B',
        attendPer: sport === 5 || sport === 12 ? 'SESSION' : 'DAY',
        fromAge,
        toAge,
        location: `${pick(['North', 'South', 'East'], id, 41)} gate, changing room ${(id % 8) + 1}`,
        kpis,
        icon: `/pictures/team/${id}.svg`,
      };
    }),
  );

export const kpisPerSport = 5;

const positions = ['Midfielder', 'Forward', 'Defender'];

/** A player’s position; only footballers have one. */
export const positionOf = (player: number, sport: number) =>
  (sport === 1 && (player % 11 ? positions[player % positions.length] : 'Goalkeeper')) || '';
