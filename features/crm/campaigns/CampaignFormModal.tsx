import { useDayNow } from '@/core/dates/useToday';
import { useTranslation } from '@/i18n/useTranslation';
import {
  ChoiceSelect,
  DateField,
  FieldLabel,
  FieldPair,
  FormChoice,
  FormModal,
  FormSection,
  FormTextArea,
  FormTextInput,
  FormTimeField,
  isGiven,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { getCrmRecord } from '../desk/pages';
import { sentOf } from '../desk/sent';
import { channelLook } from './channels';
import { CAMPAIGN_AUDIENCES, CAMPAIGN_CHANNELS, CAMPAIGN_STATUSES, CRM_CAMPAIGNS } from './records';
import type { Campaign } from './records';
import { campaignFields, useSaveCampaign } from './save';
import type { CampaignEntries } from './save';

interface Props {
  /** The form is open while there is one; it begins a campaign unless it is given one to edit. */
  form: { campaign?: Campaign } | undefined;
  onClose: () => void;
}

const NEW_CAMPAIGN: CampaignEntries = {
  name: '',
  channel: 'email',
  status: 'draft',
  audience: 'all_members',
  subject: '',
  message: '',
  scheduledDate: '',
  scheduledTime: '',
};

export function CampaignFormModal({ form, onClose }: Props) {
  const { t } = useTranslation();
  const today = useDayNow();
  const campaign = form?.campaign;
  const entries = useFormValues<CampaignEntries>(
    form !== undefined,
    NEW_CAMPAIGN,
    campaign
      ? async () => {
          const stored = await getCrmRecord(CRM_CAMPAIGNS, campaign.id);
          return { ...stored, stored };
        }
      : 'new',
    [['scheduledDate', 'scheduledTime']],
  );
  const { values, change } = entries;
  const saveCampaign = useSaveCampaign();
  const saving = useFormSave(entries, t('crm.campaigns.couldNotSave'), onClose);
  const isScheduled = values.status === 'scheduled';
  const isComplete =
    isGiven(entries, 'name', 'message') &&
    (!isScheduled || isGiven(entries, ['scheduledDate', 'scheduledTime', 'status']));
  return (
    <FormModal
      form={entries}
      saving={saving}
      onSubmit={() =>
        saving.send(saveCampaign, sentOf(entries, campaignFields, [['scheduled_on', 'scheduled_at']]))
      }
      icon="campaign"
      eyebrow={t('crm.eyebrow')}
      title={t(campaign ? 'crm.campaigns.editTitle' : 'crm.campaigns.createTitle')}
      subtitle={t(campaign ? 'crm.campaigns.editSubtitle' : 'crm.campaigns.createSubtitle')}
      submitLabel={t(campaign ? 'common.saveShort' : 'crm.campaigns.createCta')}
      canSubmit={isComplete}
    >
      <FormSection icon="campaign" title={t('crm.campaigns.basics')} />
      <FormTextInput
        label={t('crm.campaigns.name')}
        placeholder={t('crm.campaigns.namePlaceholder')}
        autoCapitalize="words"
        value={values.name}
        onChangeText={(name) => change({ name })}
      />
      <FieldLabel>{t('crm.campaigns.channel')}</FieldLabel>
      <FormChoice
        options={CAMPAIGN_CHANNELS.map((value) => ({
          value,
          label: t(`crm.campaigns.channelLabel.${value}`),
          subtitle: t(`crm.campaigns.channelHint.${value}`),
          icon: channelLook(value).icon,
        }))}
        value={values.channel}
        onChange={(channel) => change({ channel })}
      />
      <ChoiceSelect
        label={t('common.status')}
        placeholder={t('crm.campaigns.selectStatus')}
        choices={CAMPAIGN_STATUSES.map((id) => ({ id, name: t(`crm.campaigns.status.${id}`) }))}
        value={values.status}
        storedName={values.status}
        onChange={(status) => change({ status })}
      />
      <ChoiceSelect
        required={false}
        label={t('crm.campaigns.audience')}
        choices={CAMPAIGN_AUDIENCES.map((id) => ({ id, name: t(`crm.campaigns.audiences.${id}`) }))}
        value={values.audience}
        storedName={values.audience}
        onChange={(audience) => change({ audience })}
      />
      <FormSection icon="drafts" title={t('crm.campaigns.content')} />
      {values.channel === 'email' && (
        <FormTextInput
          required={false}
          label={t('crm.campaigns.subject')}
          placeholder={t('crm.campaigns.subjectPlaceholder')}
          autoCapitalize="sentences"
          value={values.subject}
          onChangeText={(subject) => change({ subject })}
        />
      )}
      <FormTextArea
        label={t('crm.campaigns.message')}
        placeholder={t('crm.campaigns.messagePlaceholder')}
        value={values.message}
        onChangeText={(message) => change({ message })}
      />
      {isScheduled && (
        <>
          <FormSection icon="schedule" title={t('crm.campaigns.sendWindow')} />
          <FieldPair>
            <DateField
              label={t('crm.campaigns.sendDate')}
              minDate={today}
              value={values.scheduledDate}
              onChange={(scheduledDate) => change({ scheduledDate })}
            />
            <FormTimeField
              required={false}
              label={t('crm.campaigns.sendTime')}
              value={values.scheduledTime}
              onChange={(scheduledTime) => change({ scheduledTime })}
            />
          </FieldPair>
        </>
      )}
    </FormModal>
  );
}
