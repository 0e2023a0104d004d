import { crestAddress } from '../documents/pictures';
/** What the club says about itself. */
export const seedClub = () => ({
  name: 'Brevholm Sports Club',
  email: 'hello@club.example',
  phone: '+20223456789',
  description: 'Fourteen sports on three grounds, for players from four years on.',
  language: 'en',
  timezone: 'Africa/Cairo',
  logo: crestAddress('Brevholm Sports Club') as string | null,
});
