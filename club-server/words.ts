import type { ClubContext } from './http';

const arabic: Record<string, string> = {
  Recovered: 'تم التعافي',
  'In therapy': 'قيد العلاج',
  Approved: 'معتمد',
  Gold: 'ذهبية',
  Silver: 'فضية',
  Bronze: 'برونزية',
  'Comes reliably': 'ملتزم بالحضور',
  'Comes too rarely to keep up': 'يغيب كثيرًا ويتأخر عن زملائه',
  'Training quality': 'جودة التدريب',
  'Player development': 'تطوير اللاعبين',
};

/** How a record is shown. Unlike the club's sentences, such words are also what somebody may have written. */
export const shown = (c: ClubContext, word: string) =>
  c.req.header('language') === 'ar' ? (arabic[word] ?? word) : word;
