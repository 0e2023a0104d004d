import { useSports, useSportsTeams } from '@/data/sports/hooks';
import { listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { FormTextInput } from '@/ui/form/field/FormTextInput';
import { FormModal } from '@/ui/form/FormModal';
import { FormMultiSelect } from '@/ui/form/select/FormMultiSelect';
import { useFormSave } from '@/ui/form/useFormSave';
import { useFormValues } from '@/ui/form/useFormValues';

import { useCreateAnnouncement } from './hooks';
import { teamChoices } from './teamChoices';

interface Props {
  visible: boolean;
  /** The user has left the form, or the announcement is out. */
  onClose: () => void;
}

const NOTHING = { title: '', message: '', sportNames: [] as string[], pickedTeams: [] as number[] };

export function CreateAnnouncementModal({ visible, onClose }: Props) {
  const { t } = useTranslation();
  const form = useFormValues(visible, NOTHING, 'new');
  const { title, message, sportNames, pickedTeams } = form.values;

  const sportsRead = useSports();
  const sports = (sportsRead.data ?? []).filter(({ noId }) => !noId);
  const chosen = sports.filter(({ name }) => sportNames.includes(name));
  const { teams, ...teamsRead } = useSportsTeams(chosen);
  const choices = teamChoices(teams, chosen.length);
  const teamLabels = choices.labelsOf(pickedTeams);

  const createAnnouncement = useCreateAnnouncement();
  const saving = useFormSave(form, t('announcements.postError'), onClose);
  const announcement = {
    title: title.trim(),
    body: message.trim(),
    sportIds: chosen.map(({ id }) => Number(id)).filter((id) => !Number.isNaN(id)),
    teamIds: choices.idsOf(teamLabels),
  };
  // Until the teams are known, "no team" would mean everybody in the sport.
  const teamsKnown = !teamsRead.isLoading && !teamsRead.isError;
  const teamsSettled = teamsKnown && (choices.labels.length === 0 || teamLabels.length > 0);
  const hasAudience = announcement.sportIds.length > 0 && teamsSettled;
  // Only teams are addressed as soon as there are any, so a sport without them is left out.
  const hasTeams = teamsKnown && choices.labels.length > 0;
  const leftOut = hasTeams ? chosen.filter(({ id }) => !choices.sportIds.has(id)) : [];
  const canPost = !!announcement.title && !!announcement.body && hasAudience;

  const teamsPlaceholder = () => {
    if (chosen.length === 0) return t('announcements.chooseSportFirst');
    if (teamsRead.isLoading) return t('common.loading');
    const none = teamsKnown && choices.labels.length === 0;
    return t(none ? 'announcements.noTeams' : 'announcements.teamsPlaceholder');
  };

  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={() => saving.send(createAnnouncement, announcement)}
      icon="campaign"
      eyebrow={t('announcements.eyebrow')}
      title={t('announcements.newTitle')}
      subtitle={t('announcements.newSubtitle')}
      submitLabel={t('announcements.post')}
      submittingLabel={t('announcements.posting')}
      submitAccessibilityLabel={t('announcements.postA11y')}
      canSubmit={canPost}
    >
      <FormTextInput
        label={t('announcements.titleLabel')}
        placeholder={t('announcements.titlePlaceholder')}
        value={title}
        onChangeText={(text) => form.change({ title: text })}
      />
      <FormTextInput
        multiline
        label={t('announcements.messageLabel')}
        placeholder={t('announcements.messagePlaceholder')}
        value={message}
        onChangeText={(text) => form.change({ message: text })}
      />
      <FormMultiSelect
        required
        selectAll
        query={sportsRead}
        label={t('announcements.sportsLabel')}
        placeholder={t('announcements.sportsPlaceholder')}
        options={[...new Set(sports.map(({ name }) => name))]}
        values={sportNames}
        onChange={(names) => form.change({ sportNames: names })}
      />
      <FormMultiSelect
        required
        selectAll
        query={teamsRead}
        label={t('announcements.teamsLabel')}
        placeholder={teamsPlaceholder()}
        emptyLabel={teamsPlaceholder()}
        options={choices.labels}
        values={teamLabels}
        onChange={(labels) => form.change({ pickedTeams: choices.idsOf(labels) })}
        hint={
          leftOut.length > 0
            ? t('shell.notSentTo', { sports: listed(leftOut.map(({ name }) => name)) })
            : undefined
        }
      />
    </FormModal>
  );
}
