import type { Club } from '../club';
import { addDays, today } from '../dates';
import { byId } from '../table';
import { seedMembers, standingOf, type Member } from './members';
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

/** Whom a campaign reaches. */
export const audiences: Record<string, (member: Member, standing: string) => boolean> = {
  all_members: () => true,
  active_members: (_, standing) => standing === 'active',
  lapsed_members: (_, standing) => standing === 'inactive',
  junior_members: ({ dependents }) =>
    dependents.some(({ relation }) => ['son', 'daughter'].includes(relation)),
  renewal_due: (_, standing) => standing === 'renewal',
};

export const reachOf = (club: Club, audience: string) =>
  [...club.data(seedMembers).values()].filter((member) =>
    audiences[audience]?.(member, standingOf(club, member)),
  ).length;

const messages = [
  ['Renew early', 'Renew now and keep your place in the morning classes.'],
  ['Family day', 'Games, food and music at the Main Grounds. Bring everybody.'],
  ['عروض السباحة', 'خصم على حصص السباحة طوال الشهر.'],
  ['New padel courts', 'Two new courts open on Saturday. The first hour is free.'],
  ['New timetable', 'Trainings begin an hour earlier from next week.'],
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
      const audience = pick(Object.keys(audiences), id, 404);
      const recipients = reachOf(club, audience);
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
