import { useWrite } from '@/data/shared/hooks';
import { useDeletion } from '@/data/shared/recordWrites';

import { knownCode } from '../desk/codes';
import { recordAt, sendCrm } from '../desk/pages';
import { textSent } from '../desk/sent';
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
  /** With its old status sent again, one that has gone out while the form was open would go out once more. */
  const ifChanged = (field: 'channel' | 'status' | 'audience', codes: readonly string[]) =>
    entries[field] === stored?.[field] ? undefined : knownCode(codes, entries[field]);
  const fields = {
    name_en: textSent(entries.name, stored?.name),
    channel: ifChanged('channel', CAMPAIGN_CHANNELS),
    status: ifChanged('status', CAMPAIGN_STATUSES),
    audience: ifChanged('audience', CAMPAIGN_AUDIENCES),
    message: textSent(entries.message, stored?.message),
    // Only e-mails have one.
    subject: entries.channel === 'email' ? textSent(entries.subject, stored?.subject ?? '') : undefined,
    ...scheduleOf(entries, stored),
  };
  return stored
    ? // Its messages would go out twice.
      sendCrm(recordAt(CRM_CAMPAIGNS, stored.id), 'PATCH', fields, fields.status === 'active')
    : sendCrm(CRM_CAMPAIGNS.path, 'POST', fields);
}

/** What has gone out keeps the day on which it did; what has become a draft again has none. */
function scheduleOf(
  { status, scheduledDate, scheduledTime }: Omit<CampaignEntries, 'stored'>,
  stored?: Campaign,
) {
  const isKept =
    status === stored?.status &&
    scheduledDate === stored.scheduledDate &&
    scheduledTime === stored.scheduledTime;
  if (isKept) return {};
  if (status === 'scheduled') {
    return { scheduled_on: scheduledDate, scheduled_at: scheduledTime || (stored && null) };
  }
  return stored?.status === 'scheduled' && status === 'draft'
    ? { scheduled_on: null, scheduled_at: null }
    : {};
}

export const useSaveCampaign = () => useWrite(saveCampaign);

export const useDeleteCampaign = () =>
  useDeletion((id) => sendCrm(recordAt(CRM_CAMPAIGNS, id), 'DELETE'), [CRM_CAMPAIGNS.queryKey]);
