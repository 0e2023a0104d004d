import { memo } from 'react';

import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Facts, FigureBar, IconChip, statusTone } from '@/shell/uiKit';

import { RecordCard } from '../desk/RecordCard';
import { whenText } from '../desk/words';
import { channelLook } from './channels';
import type { Campaign } from './records';

interface Props {
  campaign: Campaign;
  onOpen: (campaign: Campaign) => void;
}

export const CampaignRow = memo(function CampaignRow({ campaign, onOpen }: Props) {
  const { t } = useTranslation();
  const { name, noId, status, audience, scheduledDate, scheduledTime, sent } = campaign;
  const { icon, color, background } = channelLook(campaign.channel);
  const channel = t.code('crm.campaigns.channelLabel', campaign.channel);
  return (
    <RecordCard
      mark={<IconChip name={icon} size={42} color={color} background={background} />}
      title={name}
      detail={inOneLine([channel, audience && t.code('crm.campaigns.audiences', audience)])}
      status={{ label: t.code('crm.campaigns.status', status), tone: statusTone(status) }}
      facts={[
        { icon: 'schedule', text: scheduledDate && whenText(scheduledDate, scheduledTime) },
        {
          icon: 'group',
          text: sent > 0 ? '' : t('crm.campaigns.recipientsValue', { count: campaign.recipients }),
        },
      ]}
      onPress={noId ? undefined : () => onOpen(campaign)}
      hint={t('crm.campaigns.actionsFor', { name })}
    >
      {sent > 0 && <Funnel {...campaign} />}
    </RecordCard>
  );
});

/** How many of those who got the message have read it, and followed it. */
function Funnel({ sent, opened, clicked }: Campaign) {
  const { t } = useTranslation();
  const value = Math.round((opened / sent) * 100);
  return (
    <>
      <FigureBar
        label={t('crm.campaigns.openRate')}
        value={value}
        text={t('crm.campaigns.percent', { value })}
      />
      <Facts
        items={[
          { label: t('crm.campaigns.sent'), value: String(sent) },
          { label: t('crm.campaigns.opened'), value: String(opened) },
          { label: t('crm.campaigns.clicked'), value: String(clicked) },
        ]}
      />
    </>
  );
}
