import type { IsoDate } from '@/core/dates/dateValues';
import type { TimeOfDay } from '@/core/dates/timeValues';
import { pickNumber, pickString } from '@/core/server/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { knownCode } from '../desk/codes';
import { readDate, readName, readStatus, readTime } from '../desk/readers';
import type { DeskSource } from '../desk/useDeskList';

/** A message to many members at once. */
export interface Campaign extends RowId {
  name: string;
  /** Codes, which may be none of the app's. */
  channel: string;
  status: string;
  /** A code too, or somebody's words. */
  audience: string;
  subject: string;
  message: string;
  scheduledDate: IsoDate;
  scheduledTime: TimeOfDay;
  recipients: number;
  sent: number;
  opened: number;
  clicked: number;
}

export const CAMPAIGN_STATUSES = ['draft', 'scheduled', 'active', 'completed'] as const;
export const CAMPAIGN_CHANNELS = ['email', 'sms', 'whatsapp'] as const;
export const CAMPAIGN_AUDIENCES = [
  'all_members',
  'active_members',
  'lapsed_members',
  'junior_members',
  'renewal_due',
] as const;

/** The names that the server may have for its figures. */
export const CAMPAIGN_STATS = {
  total: ['total', 'total_campaigns', 'count', 'all'],
  active: ['active', 'active_campaigns', 'by_status.active'],
  scheduled: ['scheduled', 'scheduled_campaigns', 'by_status.scheduled'],
  sent: ['sent', 'total_sent', 'messages_sent', 'delivered'],
};

export const toCampaign = (row: unknown, position: number): Campaign => ({
  ...rowId(row, ['id', 'pk', 'campaign_id'], position),
  name: readName(row, ['campaign_name', 'name_en']),
  channel: readStatus(row, ['channel', 'type', 'medium'], 'email'),
  status: readStatus(row, ['status', 'state'], 'draft'),
  audience: audienceOf(row),
  subject: pickString(row, ['subject', 'title', 'headline']),
  message: pickString(row, ['message', 'body', 'content', 'description']),
  scheduledDate: readDate(row, ['scheduled_date', 'scheduled_at', 'send_date', 'start_date', 'scheduled_on']),
  scheduledTime: readTime(row, ['scheduled_time', 'scheduled_at', 'send_time']),
  recipients: pickNumber(row, ['recipients', 'recipients_count', 'audience_size', 'total_recipients']),
  sent: pickNumber(row, ['sent', 'sent_count', 'delivered', 'delivered_count']),
  opened: pickNumber(row, ['opened', 'opened_count', 'opens', 'open_count']),
  clicked: pickNumber(row, ['clicked', 'clicked_count', 'clicks', 'click_count']),
});

function audienceOf(row: unknown): string {
  const keys = ['audience', 'segment', 'target_audience', 'recipients_group'];
  return knownCode(CAMPAIGN_AUDIENCES, readStatus(row, keys)) ?? pickString(row, keys);
}

export const CRM_CAMPAIGNS: DeskSource<Campaign> = {
  queryKey: ['crm-campaigns'],
  path: '/crm/campaigns/',
  keys: ['campaigns', 'items', 'data'],
  toRow: toCampaign,
};
