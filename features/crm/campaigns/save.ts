import { useWrite } from '@/data/shared/hooks';
import { useDeletion } from '@/data/shared/recordWrites';

import { knownCode } from '../desk/codes';
import { recordAt, sendCrm } from '../desk/pages';
import { CAMPAIGN_AUDIENCES, CAMPAIGN_CHANNELS, CAMPAIGN_STATUSES, CRM_CAMPAIGNS } from './records';
import type { Campaign } from './records';

/** What the campaign form holds. */
export interface CampaignEntries extends Pick<
  Campaign,
  'name' | 'channel' | 'status' | 'audience' | 'subject' | 'message' | 'scheduledDate' | 'scheduledTime'
> {
  stored?: Campaign;
}

export function saveCampaign({ stored, ...entries }: CampaignEntries): Promise<void> {
  const fields = {
    name_en: entries.name.trim(),
    channel: knownCode(CAMPAIGN_CHANNELS, entries.channel),
    // One that has gone out while the form was open must not go out again.
    status: entries.status === stored?.status ? undefined : knownCode(CAMPAIGN_STATUSES, entries.status),
    audience: knownCode(CAMPAIGN_AUDIENCES, entries.audience),
    message: entries.message.trim(),
    // Only e-mails have one.
    subject: entries.channel === 'email' ? entries.subject.trim() || (stored && '') : undefined,
    ...scheduleOf(entries, stored),
  };
  return stored
    ? sendCrm(recordAt(CRM_CAMPAIGNS, stored.id), 'PATCH', fields)
    : sendCrm(CRM_CAMPAIGNS.path, 'POST', fields);
}

/** What has gone out keeps the day on which it did; what has become a draft again has none. */
function scheduleOf(
  { status, scheduledDate, scheduledTime }: Omit<CampaignEntries, 'stored'>,
  stored?: Campaign,
) {
  if (status === 'scheduled') {
    return { scheduled_on: scheduledDate, scheduled_at: scheduledTime || (stored && null) };
  }
  return stored?.status === 'scheduled' && status === 'draft'
    ? { scheduled_on: null, scheduled_at: null }
    : {};
}

export const useSaveCampaign = () => useWrite(saveCampaign, () => [CRM_CAMPAIGNS.queryKey]);

export const useDeleteCampaign = () =>
  useDeletion((id) => sendCrm(recordAt(CRM_CAMPAIGNS, id), 'DELETE'), [CRM_CAMPAIGNS.queryKey]);
