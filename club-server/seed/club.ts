/** What the club says about itself. */
export const seedClub = () => ({
  name: 'Riverside Sports Club',
  email: 'hello@club.example',
  phone: '+20223456789',
  description: 'Fourteen sports on three grounds, for players from four years on.',
  language: 'en',
  timezone: 'Africa/Cairo',
  logo: '/pictures/crest/Riverside Sports Club.svg' as string | null,
});
