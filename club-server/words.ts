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
  'Attendance alerts': 'تنبيهات الحضور',
  'A player has missed several sessions': 'غاب لاعب عن عدة حصص',
  'Match reminders': 'تذكير بالمباريات',
  'The day before a match': 'قبل المباراة بيوم',
  'Injury reports': 'تقارير الإصابات',
  'A new injury, or a change of one': 'إصابة جديدة أو تغيّر في إصابة',
  'Membership renewals': 'تجديد العضويات',
  'Club news': 'أخبار النادي',
  'Each new post': 'كل منشور جديد',
  'Anomaly alerts': 'تنبيهات الرصد',
  'Attendance that doesn’t look right': 'حضور يثير الشك',
  Attendance: 'الحضور',
  Matches: 'المباريات',
  Medical: 'الطبي',
  Members: 'الأعضاء',
  News: 'الأخبار',
  'Full-time': 'دوام كامل',
  'Part-time': 'دوام جزئي',
  Player: 'لاعب',
  Consultancy: 'استشارات',
  Volunteer: 'تطوع',
};

/** How a record is shown. Unlike the club's sentences, such words are also what somebody may have written. */
export const shown = (c: ClubContext, word: string) =>
  c.req.header('language') === 'ar' ? (arabic[word] ?? word) : word;
