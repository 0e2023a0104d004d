import { isNew, type Club } from '../club';
import { seedPeople, type Person } from './people';
import { between, chance } from './random';

const sponsors = [
  { sponsor_name: 'Delta Sportswear', website: 'https://delta-sportswear.example', field: 'Shoes and kit' },
  { sponsor_name: 'مياه النيل', website: 'https://nile-water.example', field: 'Drinks' },
  { sponsor_name: 'Harbour Bank', website: '', field: 'Scholarship' },
];

/** Companies back the best, and few others. */
export function sponsorsOf(club: Club, { id, starred }: Person) {
  if (isNew(club, seedPeople, id)) return [];
  const year = club.now().getFullYear();
  const count = starred ? between(1, 3, id, 411) : Number(chance(id, 412) < 0.05);
  return sponsors.slice(0, count).map((sponsor, index) => ({
    id: id * 10 + index,
    ...sponsor,
    logo_url: `/pictures/crest/${encodeURIComponent(sponsor.sponsor_name)}.svg`,
    is_active: index < 2,
    contract: { start_date: `${year - 1}-07-01`, end_date: `${year + (index < 2 ? 1 : 0)}-06-30` },
  }));
}
