import { useTranslation } from '@/i18n/useTranslation';
import { ActionMenu, askFirst, failureMessage, statusTone } from '@/shell/uiKit';

import { channelLook } from './channels';
import type { Campaign } from './records';
import { useDeleteCampaign } from './save';

interface Props {
  /** The menu is open while there is one. */
  campaign: Campaign | undefined;
  onClose: () => void;
  onEdit: (campaign: Campaign) => void;
}

export function CampaignMenu({ campaign, onClose, onEdit }: Props) {
  const { t } = useTranslation();
  const { mutateAsync: remove } = useDeleteCampaign();
  if (!campaign) return <ActionMenu visible={false} onClose={onClose} title="" actions={[]} />;
  const { id, channel, status } = campaign;
  const name = campaign.name || '—';
  const askToDelete = () =>
    askFirst({
      title: t('crm.campaigns.deleteTitle'),
      message: t('crm.campaigns.deleteBody', { name }),
      act: () => remove(id),
      failTitle: t('crm.campaigns.couldNotDelete'),
      failText: failureMessage,
    });
  return (
    <ActionMenu
      visible
      onClose={onClose}
      icon="campaign"
      title={name}
      subtitle={t.code('crm.campaigns.channelLabel', channel)}
      subtitleIcon={channelLook(channel).icon}
      status={{ label: t.code('crm.campaigns.status', status), tone: statusTone(status) }}
      actions={[{ label: t('common.edit'), icon: 'edit', onPress: () => onEdit(campaign) }]}
      destructive={{ label: t('crm.campaigns.deleteAction'), onPress: askToDelete }}
    />
  );
}
