import { getPlayerFormValues } from '@/data/player-profile/calls';
import { useUpdatePlayerProfile } from '@/data/player-profile/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { FormModal, isKept, useApiErrorText, useFormSave, useFormValues, useStays } from '@/shell/uiKit';

import { AccountFields } from './AccountFields';
import { isComplete } from './checks';
import { DocumentFields } from './DocumentFields';
import { changesOf, entriesOf, NEW_PLAYER } from './entries';
import { IdentityFields } from './IdentityFields';
import { MembershipFields } from './MembershipFields';
import { PersonalFields } from './PersonalFields';
import { useSportsAndTeams } from './useSportsAndTeams';

interface Props {
  /** Empty while nobody is edited. */
  playerId: string;
  onClose: () => void;
}

/** The form of a player who is in the club already, from reading the record to saving it. */
export function PlayerFormModal({ playerId, onClose }: Props) {
  const { t } = useTranslation();
  const form = useFormValues(
    playerId !== '',
    NEW_PLAYER,
    async () => entriesOf(await getPlayerFormValues(playerId)),
    [['dialCode', 'number']],
  );
  const updateProfile = useUpdatePlayerProfile();
  const saving = useFormSave(form, t('athletes.updateErrorTitle'), onClose, { textOf: useApiErrorText() });
  const { values: entries, change } = form;
  const choice = useSportsAndTeams(entries);
  const { sports, teams, sportsWithoutTeam } = choice;
  const placed = sports.length > 0 && teams.length > 0 && sportsWithoutTeam.length === 0;
  const stays = useStays(form, {
    weight: String,
    height: String,
    email: String,
    nationalId: String,
    nationalIdExpiry: longDate,
    passportNumber: String,
    passportExpiry: longDate,
  });
  const fields = { entries, change, stays };
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={() => saving.send(updateProfile, { ...changesOf(form), playerId })}
      canSubmit={(placed || isKept(form, 'sportIds', 'teams')) && isComplete(form)}
      needs={[choice.sportList]}
      icon="person_add"
      eyebrow={t('athletes.tab.players')}
      title={t('athletes.form.editTitle')}
      subtitle={t('athletes.form.editSubtitle')}
      submitLabel={t('common.save')}
      submitAccessibilityLabel={t('athletes.form.a11ySaveChanges')}
    >
      <PersonalFields {...fields} choice={choice} />
      <AccountFields entries={entries} change={change} />
      <IdentityFields {...fields} />
      <MembershipFields entries={entries} change={change} />
      <DocumentFields entries={entries} change={change} playerId={playerId} />
    </FormModal>
  );
}
