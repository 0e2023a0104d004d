import type { Club } from '../club';
import { addDays, today } from '../dates';
import { sceneAddress } from '../documents/scenes';
import { byId, type Table } from '../table';
import { seedPeople } from './people';
import { between, chance, pick } from './random';
import { roleId } from './roles';
import { seedSports } from './sports';

export const newsCategories = [
  { id: 1, name: 'Announcements', name_ar: 'إعلانات', slug: 'announcements', order: 1 },
  { id: 2, name: 'Events', name_ar: 'فعاليات', slug: 'events', order: 2 },
  { id: 3, name: 'Member Achievements', name_ar: 'إنجازات الأعضاء', slug: 'member-achievements', order: 3 },
  { id: 4, name: 'Facility Updates', name_ar: 'أخبار المرافق', slug: 'facility-updates', order: 4 },
  { id: 5, name: 'Promotions', name_ar: 'عروض', slug: 'promotions', order: 5 },
];

export interface Post {
  id: number;
  title: string;
  content: string;
  summary: string;
  images: string[];
  file: string | null;
  publication_date: string;
  event_date: string | null;
  is_pinned: boolean;
  category: number;
  author: number | null;
  /** Likes and answers of people who aren't looked at one by one. */
  likes: number;
  going: number;
}

export interface Comment {
  id: number;
  post: number;
  author: number;
  content: string;
  created_at: string;
}

export const RSVP = ['going', 'maybe', 'not_going'] as const;

/** What one member has done with the news. */
export interface Reader {
  liked: Set<number>;
  saved: Set<number>;
  hidden: Set<number>;
  read: Set<number>;
  muted: Set<number>;
  answers: Map<number, (typeof RSVP)[number]>;
  push: boolean;
}

type Story = [title: string, text: string];

const stories: Record<string, Story[]> = {
  announcements: [
    [
      'Training starts again for {}',
      'All {} teams train at their usual hours from Sunday on. Bring water and a cap.',
    ],
    [
      'New {} coaches for the season',
      'Two new coaches join our {} teams. Come and meet them on the first training day.',
    ],
    [
      '{} registration is open',
      'Places for the {} season are limited, so sign up at the academy office early.',
    ],
  ],
  events: [
    ['{} open day', 'Try {} for an hour, meet the teams and stay for lunch. Friends and family are welcome.'],
    ['Evening of {}', 'Our {} teams play under the floodlights. Entrance is free for members.'],
  ],
  'member-achievements': [
    [
      'Gold for our {} team',
      'Our {} team won the final after a long evening. Thank you all for your support!',
    ],
    ['A record in {}', 'One of our youngest members has set a new {} record for the club.'],
  ],
  'facility-updates': [
    [
      'The {} hall has a new floor',
      'The floor of the {} hall has been renewed. The hall is open again from Monday on.',
    ],
    ['Longer hours for {}', 'The {} grounds stay open until 23:00 during the week.'],
  ],
  promotions: [
    [
      '{} equipment at a lower price',
      'All {} equipment in the club shop costs a fifth less until the end of the month.',
    ],
  ],
};

const html = (text: string) =>
  `<p>${text}</p><p>Questions?&nbsp;Ask at the <b>front office</b>, every day from 9 to 17. The café is open all day.</p>`;

/** As the club's people write: both languages, one after the other, each with words of the other. */
const inBoth = {
  title: 'معسكر HIIT لفرق U14',
  content:
    '<p>يبدأ معسكر HIIT لفرق U14 يوم الأحد. أحضروا الماء والقبعة.</p><p>Coach محمد leads the HIIT camp from Sunday on. Bring water and a cap.</p>',
  summary: '',
  category: 1,
};

/** Two years of news, the newest first. */
export function seedPosts(club: Club): Table<Post> {
  const sports = [...club.data(seedSports).values()];
  const writers = [...club.data(seedPeople).values()].filter(({ role }) => role === roleId('Moderator'));
  return byId(
    Array.from({ length: 220 }, (_, index): Post => {
      const id = 220 - index;
      const category = pick(newsCategories, id, 211);
      const sport = pick(sports, id, 212).name;
      const [title, text] = pick(stories[category.slug] ?? [], id, 213);
      const day = addDays(today(club), -1 - Math.floor(index * 2.5));
      const ahead = category.slug === 'events' ? addDays(today(club), 40 - index) : null;
      const pictures = chance(id, 214) < 0.35 ? 0 : chance(id, 215) < 0.2 ? 3 : 1;
      return {
        id,
        title: title.replace('{}', sport),
        content: html(text.replace('{}', sport.toLowerCase())),
        summary: chance(id, 216) < 0.5 ? text.replace('{}', sport.toLowerCase()) : '',
        images: Array.from({ length: pictures }, (__, picture) => sceneAddress(id + picture * 300)),
        file: null,
        publication_date: `${day}T09:30:00Z`,
        event_date: ahead && `${ahead}T16:30:00Z`,
        is_pinned: index === 1,
        category: category.id,
        author: chance(id, 217) < 0.2 ? null : pick(writers, id, 218).id,
        likes: between(0, 140, id, 219),
        going: between(3, 60, id, 220),
        ...(index === 4 && inBoth),
      };
    }),
  );
}

const remarks = [
  'We’ll be there!',
  'Congratulations to everybody.',
  'هل التسجيل متاح للأعضاء الجدد؟',
  'Is there parking close to the entrance?',
  'شكرًا على التنظيم الرائع',
  'Finally! Thank you.',
];

export function seedComments(club: Club): Table<Comment> {
  const members = [...club.data(seedPeople).values()].filter(({ role }) => role === roleId('Parent'));
  const posts = [...club.data(seedPosts).values()].slice(0, 30);
  return byId(
    posts.flatMap((post, index) =>
      Array.from({ length: index === 0 ? 26 : index % 4 }, (_, place): Comment => ({
        id: index * 30 + place + 1,
        post: post.id,
        author: pick(members, post.id, place).id,
        content: pick(remarks, post.id, place, 221),
        created_at: `${addDays(today(club), -Math.floor(place / 4) - 1)}T1${place % 8}:20:00Z`,
      })),
    ),
  );
}

export const seedReaders = (_club: Club) => new Map<number, Reader>();
