import type { Club } from '../club';
import { addDays, today } from '../dates';
import { byId } from '../table';
import { seedMembers } from './members';
import { seedPeople } from './people';
import { between, chance, pick } from './random';
import { roleId } from './roles';

export const ticketStatuses = ['open', 'in_progress', 'resolved'] as const;
/** The most urgent first. */
export const ticketPriorities = ['P1', 'P2', 'P3', 'P4'] as const;

export interface Ticket {
  id: number;
  subject: string;
  description: string;
  status: (typeof ticketStatuses)[number];
  priority: (typeof ticketPriorities)[number];
  category: number | null;
  member: number | null;
  assigned_to: number | null;
  created_at: string;
  resolved_at: string | null;
  resolution_notes: string;
  rating: number | null;
}

export const ticketCategories = byId(
  ['Membership', 'Payments', 'Facilities', 'Coaching', 'App and account'].map((name, index) => ({
    id: index + 1,
    name,
  })),
);

const requests: [priority: Ticket['priority'], category: number, subject: string, description: string][] = [
  [
    'P4',
    1,
    'Add a newborn to the family membership',
    'Our daughter was born last month. Which papers do you need?',
  ],
  ['P2', 1, 'تجديد العضوية قبل السفر', 'أسافر الأسبوع القادم وأريد تجديد العضوية قبل ذلك.'],
  ['P1', 2, 'Charged twice for the summer camp', 'My card shows the same amount on two days.'],
  ['P4', 2, 'Receipt for last year’s fees', 'My employer asks for a receipt with the tax number.'],
  ['P3', 3, 'Showers in the east wing are cold', ''],
  [
    'P2',
    3,
    'Lights of court 3 go out in the evening',
    'It happened on Monday and on Tuesday, just after 20:00.',
  ],
  ['P3', 4, 'Move to the later swimming group', 'The early group begins before school is over.'],
  ['P4', 4, 'Thank you to the karate coaches', 'My son looks forward to every session.'],
  ['P3', 5, 'I no longer get messages about trainings', 'Since I changed my phone nothing arrives.'],
];

/** What members have asked of the club; the last one came in yesterday. */
export function seedTickets(club: Club) {
  const members = [...club.data(seedMembers).keys()];
  const staff = ticketStaff(club);
  return byId(
    Array.from({ length: 47 }, (_, index): Ticket => {
      const id = index + 1;
      const [priority, category, subject, description] = pick(requests, id, 301);
      const status = id > 30 ? pick(ticketStatuses, id, 302) : 'resolved';
      const created = addDays(today(club), (id - 47) * 2 - 1);
      const isResolved = status === 'resolved';
      return {
        id,
        subject,
        description,
        status,
        priority,
        category: chance(id, 304) < 0.9 ? category : null,
        member: pick(members, id, 305),
        assigned_to: status === 'open' ? null : pick(staff, id, 306).id,
        created_at: `${created}T09:${between(10, 59, id, 307)}:00Z`,
        resolved_at: isResolved ? `${created}T16:30:00Z` : null,
        resolution_notes: isResolved ? 'Talked to the member, and all is well.' : '',
        rating: isResolved && chance(id, 308) < 0.7 ? between(3, 5, id, 309) : null,
      };
    }),
  );
}

/** Who may take care of them. */
export const ticketStaff = (club: Club) =>
  [...club.data(seedPeople).values()].filter(
    ({ role }) => role === roleId('Moderator') || role === roleId('Admin'),
  );
