import type { PlayerFormValues } from '@/data/player-profile/formValues';
import type { NewPlayerInput } from '@/data/player-profile/playerForm';
import { useTranslation } from '@/i18n/useTranslation';
import { usePasswordRequired } from '@/shell/phone/otpPolicy';
import { FormModal } from '@/shell/uiKit';
import { useFormValues } from '@/ui/form/useFormValues';

import { AccountFields } from './AccountFields';
import { isComplete } from './checks';
import { DocumentFields } from './DocumentFields';
import { entriesOf, inputOf, NEW_PLAYER } from './entries';
import { IdentityFields } from './IdentityFields';
import { MembershipFields } from './MembershipFields';
import { PersonalFields } from './PersonalFields';
import { useSportsAndTeams } from './useSportsAndTeams';

interface Props {
  visible: boolean;
  onClose: () => void;
  onSave: (values: NewPlayerInput) => void;
  /** Asks for the player that is edited. Without it the form adds a player. */
  read?: () => Promise<PlayerFormValues>;
  submitting?: boolean;
  documents?: readonly { id: string; title: string; noId?: true }[];
  onDeleteDocument?: (id: string) => void;
}

export function PlayerFormModal({
  visible,
  onClose,
  onSave,
  read,
  submitting = false,
  documents = [],
  onDeleteDocument,
}: Props) {
  const { t } = useTranslation();
  const editing = read !== undefined;
  const form = useFormValues(visible, NEW_PLAYER, read && (async () => entriesOf(await read())));
  const { values: entries, change } = form;
  const choice = useSportsAndTeams(entries);
  const needsPassword = usePasswordRequired() && !editing;
  const placed = choice.teams.length > 0 && choice.sportsWithoutTeam.length === 0;
  const fields = { entries, change };
  return (
    <FormModal
      form={form}
      onClose={onClose}
      onSubmit={() => onSave(inputOf(entries, choice))}
      canSubmit={!submitting && placed && isComplete(entries, needsPassword)}
      submitting={submitting}
      needs={[choice.sportList]}
      icon="person_add"
      eyebrow={t('athletes.tab.players')}
      title={t(editing ? 'athletes.form.editTitle' : 'athletes.form.title')}
      subtitle={t(editing ? 'athletes.form.editSubtitle' : 'athletes.form.subtitle')}
      submitLabel={t(editing ? 'common.save' : 'common.saveShort')}
      submitAccessibilityLabel={t(editing ? 'athletes.form.a11ySaveChanges' : 'athletes.form.a11ySave')}
    >
      <PersonalFields {...fields} choice={choice} />
      <AccountFields {...fields} needsPassword={needsPassword} />
      <IdentityFields {...fields} />
      <MembershipFields {...fields} />
      <DocumentFields {...fields} stored={documents} onDelete={onDeleteDocument} />
    </FormModal>
  );
}
