export const TEAM_CLASSIFICATIONS = [
  { id: 1, name: 'Professional' },
  { id: 2, name: 'Competitive' },
  { id: 3, name: 'Youth' },
  { id: 4, name: 'Amateur' },
] as const;

/** Some clubs tell a team's classification by its name alone. */
export const classificationIdOf = (team: { classification: string; classificationId: string }): string =>
  team.classificationId ||
  String(TEAM_CLASSIFICATIONS.find(({ name }) => name === team.classification)?.id ?? '');

export const TEAM_STAFF_ROLES = ['Coach', 'Moderator'] as const;

/** Attendance is taken once a day, or in each session. */
export const ATTENDANCE_PER = ['Day', 'Session'] as const;
export type AttendancePer = (typeof ATTENDANCE_PER)[number];

export const TEAM_GENDERS = ['Boys', 'Girls', 'Mixed'] as const;

/** The server's gender as it is shown; one that the app doesn't know shows as it came. */
export function genderLabel(code: string): string {
  if (/^(b$|mix)/i.test(code)) return 'Mixed';
  if (/^(f$|girl)/i.test(code)) return 'Girls';
  if (/^(m$|boy)/i.test(code)) return 'Boys';
  return code;
}

/** The server's code for a gender as it is shown; one that the app doesn't know goes back as it came. */
export function genderCode(label: string): string {
  const text = label.trim();
  if (/^(m$|boy)/i.test(text)) return 'M';
  if (/^(f$|girl)/i.test(text)) return 'F';
  if (/^(b$|mix|both)/i.test(text)) return 'B';
  return text;
}
