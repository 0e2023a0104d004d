import { apiClient } from '@/core/server/api';

export interface AnnouncementInput {
  title: string;
  body: string;
  sportIds: readonly number[];
  teamIds: readonly number[];
  clubId?: string | number;
}

export async function createAnnouncement(input: AnnouncementInput): Promise<void> {
  const { title, body } = input;
  await apiClient('/user-generals/announcements/', {
    method: 'POST',
    addsRecord: true,
    body: JSON.stringify({ title, body, ...audienceOf(input) }),
  });
}

/** The server takes one kind of audience, so the narrowest one counts. */
function audienceOf({ teamIds, sportIds, clubId }: AnnouncementInput) {
  if (teamIds.length > 0) return { team_id: teamIds };
  if (sportIds.length > 0) return { sport_id: sportIds };
  return clubId ? { club_id: clubId } : {};
}
