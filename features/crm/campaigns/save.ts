import { useWrite } from '@/data/shared/hooks';
import { useDeletion } from '@/data/shared/recordWrites';

import { knownCode } from '../desk/codes';
import { recordAt, sendCrm } from '../desk/pages';
import type { Saved } from '../desk/sent';
import { CAMPAIGN_AUDIENCES, CAMPAIGN_CHANNELS, CAMPAIGN_STATUSES, CRM_CAMPAIGNS } from './records';
import type { Campaign } from './records';

/** What the campaign form holds. */
export interface CampaignEntries extends Pick<
  Campaign,
  'name' | 'channel' | 'status' | 'audience' | 'subject' | 'message' | 'scheduledDate' | 'scheduledTime'
> {
  stored?: Campaign;
}

/** A campaign as it is written. */
export const campaignFields = ({ stored, ...entries }: CampaignEntries) => ({
  name_en: entries.name.trim(),
  channel: knownCode(CAMPAIGN_CHANNELS, entries.channel),
  status: knownCode(CAMPAIGN_STATUSES, entries.status),
  audience: knownCode(CAMPAIGN_AUDIENCES, entries.audience),
  message: entries.message.trim(),
  // Only e-mails have one.
  subject: entries.channel === 'email' ? entries.subject.trim() || (stored && '') : undefined,
  ...scheduleOf(entries, stored !== undefined),
});

/** What has gone out keeps the day on which it did; what has become a draft again has none. */
function scheduleOf(
  { status, scheduledDate, scheduledTime }: Omit<CampaignEntries, 'stored'>,
  isStored: boolean,
): { scheduled_on?: string | null; scheduled_at?: string | null } {
  const none = isStored ? null : undefined;
  if (status === 'scheduled') return { scheduled_on: scheduledDate, scheduled_at: scheduledTime || none };
  return status === 'draft' ? { scheduled_on: none, scheduled_at: none } : {};
}

export function saveCampaign({ id, fields }: Saved<ReturnType<typeof campaignFields>>): Promise<void> {
  return id
    ? // Its messages would go out twice.
      sendCrm(recordAt(CRM_CAMPAIGNS, id), 'PATCH', fields, fields.status === 'active')
    : sendCrm(CRM_CAMPAIGNS.path, 'POST', fields);
}

export const useSaveCampaign = () => useWrite(saveCampaign);

export const useDeleteCampaign = () =>
  useDeletion((id) => sendCrm(recordAt(CRM_CAMPAIGNS, id), 'DELETE'), [CRM_CAMPAIGNS.queryKey]);
