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
  /** The player that is edited. Without one, now or still coming, the form adds a player. */
  editValues?: PlayerFormValues | null;
  loadingEdit?: boolean;
  submitting?: boolean;
  documents?: readonly { id: string; title: string }[];
  onDeleteDocument?: (id: string) => void;
}

const COMING = { data: undefined, error: null, refetch: () => undefined };

export function PlayerFormModal({
  visible,
  onClose,
  onSave,
  editValues = null,
  loadingEdit = false,
  submitting = false,
  documents = [],
  onDeleteDocument,
}: Props) {
  const { t } = useTranslation();
  const editing = editValues !== null || loadingEdit;
  const [entries, change] = useFormValues(
    visible,
    editValues ? entriesOf(editValues) : loadingEdit ? undefined : NEW_PLAYER,
    NEW_PLAYER,
  );
  const choice = useSportsAndTeams(entries);
  const needsPassword = usePasswordRequired() && !editing;
  const placed = choice.teams.length > 0 && choice.sportsWithoutTeam.length === 0;
  const fields = { entries, change };
  return (
    <FormModal
      visible={visible}
      onClose={onClose}
      onSubmit={() => onSave(inputOf(entries, choice))}
      canSubmit={!submitting && placed && isComplete(entries, needsPassword)}
      submitting={submitting}
      stored={loadingEdit ? COMING : choice.sportList}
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
