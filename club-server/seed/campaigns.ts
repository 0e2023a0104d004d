import type { Club } from '../club';
import { addDays, today } from '../dates';
import { byId } from '../table';
import { between, pick } from './random';

export const campaignStatuses = ['draft', 'active', 'scheduled', 'completed'] as const;
export const campaignChannels = ['email', 'sms', 'whatsapp'] as const;

export interface Campaign {
  id: number;
  name: string;
  channel: string;
  status: string;
  audience: string;
  subject: string;
  message: string;
  scheduled_date: string | null;
  scheduled_time: string | null;
  recipients: number;
  sent: number;
  opened: number;
  clicked: number;
}

export const audienceSizes: Record<string, number> = {
  all_members: 860,
  active_members: 666,
  lapsed_members: 55,
  junior_members: 240,
  renewal_due: 132,
};

const messages = [
  ['Renew early', 'Renew now and keep your place in the morning classes.'],
  ['Family day', 'Games, food and music at the Main Grounds. Bring everybody.'],
  ['عروض رمضان', 'خصم على حصص السباحة طوال الشهر الكريم.'],
  ['New padel courts', 'Two new courts open on Saturday. The first hour is free.'],
  ['Winter timetable', 'Trainings begin an hour earlier from next week.'],
  ['Junior football trials', 'Trials for the U12 and U14 teams. Boots and water are all you need.'],
] as const;

/** One page of them and one more. */
export function seedCampaigns(club: Club) {
  return byId(
    Array.from({ length: 21 }, (_, index): Campaign => {
      const id = index + 1;
      const [name, message] = pick(messages, id, 401);
      const status = id < 15 ? 'completed' : pick(campaignStatuses, id, 402);
      const channel = pick(campaignChannels, id, 403);
      const audience = pick(Object.keys(audienceSizes), id, 404);
      const recipients = audienceSizes[audience] ?? 0;
      const sent = status === 'completed' || status === 'active' ? recipients : 0;
      const opened = Math.round((sent * between(20, 80, id, 405)) / 100);
      const scheduled_date =
        status === 'draft' ? null : addDays(today(club), status === 'scheduled' ? id : (id - 22) * 12);
      return {
        id,
        name: `${name} ${(scheduled_date ?? today(club)).slice(0, 4)}`,
        channel,
        status,
        audience,
        subject: channel === 'email' ? name : '',
        message,
        scheduled_date,
        scheduled_time: id % 3 && status !== 'draft' ? '10:30' : null,
        recipients,
        sent,
        opened,
        clicked: Math.round((opened * between(5, 40, id, 406)) / 100),
      };
    }),
  );
}
