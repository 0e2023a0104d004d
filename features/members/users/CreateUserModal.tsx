import { countryName, countryOptions } from '@/core/countries/countryNames';
import { getUserFormValues } from '@/data/users/calls';
import { useAddUser, useUpdateUser } from '@/data/users/hooks';
import { PLAYER_ROLE } from '@/data/users/records';
import { useTranslation } from '@/i18n/useTranslation';
import { usePasswordRequired } from '@/shell/phone/otpPolicy';
import {
  ChoiceSelect,
  FieldPair,
  FormEmailField,
  FormModal,
  FormPasswordField,
  FormPhoneField,
  FormTextInput,
  LockedField,
  optionLabels,
  SearchSelect,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';
import { roleName } from '@/shell/useRoleName';

import { ProfilePhotoField } from '../form/ProfilePhotoField';
import { editOf, entriesOf, inputOf, isComplete, NEW_USER } from './entries';
import type { ChangeUser, UserEntries } from './entries';
import { RoleFields } from './RoleFields';
import { useRoleChoice } from './useRoleChoice';
import type { RoleChoice } from './useRoleChoice';

interface Props {
  visible: boolean;
  /** Empty for a new account. */
  userId: string;
  onClose: () => void;
}

/** An account of the club's staff: who somebody is, how they sign in, and what they work with. */
export function CreateUserModal({ visible, userId, onClose }: Props) {
  const { t } = useTranslation();
  const editing = userId !== '';
  const read = async () => entriesOf(await getUserFormValues(userId));
  const form = useFormValues(visible, NEW_USER, editing ? read : 'new', [['dialCode', 'number']]);
  const { values: entries, change } = form;
  const choice = useRoleChoice(entries);
  const { needs, teams } = choice;
  const needsPassword = usePasswordRequired() && !editing;
  const add = useAddUser();
  const edit = useUpdateUser();
  const saving = useFormSave(
    form,
    t(editing ? 'members.couldNotSaveUser' : 'members.couldNotCreateUser'),
    onClose,
  );
  const submit = () =>
    editing
      ? saving.send(edit, { ...editOf(form, needs, teams), id: userId })
      : saving.send(add, inputOf(entries, needs, teams));
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={submit}
      canSubmit={choice.isSettled && isComplete(form, needs, teams, needsPassword)}
      needs={editing ? [] : [choice.roles]}
      icon="manage_accounts"
      eyebrow={t('members.systemUsersEyebrow')}
      title={t(editing ? 'members.editUser' : 'members.createNewUser')}
      subtitle={t(editing ? 'members.editUserSubtitle' : 'members.createUserSubtitle')}
      submitLabel={t(editing ? 'common.save' : 'members.createUser')}
      submitAccessibilityLabel={t(editing ? 'members.saveUser' : 'members.createUser')}
    >
      <RoleField entries={entries} change={change} choice={choice} />
      <ProfilePhotoField anyFormat entries={entries} change={change} />
      <PersonFields entries={entries} change={change} />
      {needsPassword && (
        <FormPasswordField
          placeholder={t('members.setPassword')}
          value={entries.password}
          onChangeText={(password) => change({ password })}
        />
      )}
      <NationalityField entries={entries} change={change} />
      <RoleFields entries={entries} change={change} choice={choice} />
    </FormModal>
  );
}

interface FieldsProps {
  entries: UserEntries;
  change: ChangeUser;
}

/** A role is given once: what an account may do doesn't change behind its owner's back. */
function RoleField({ entries, change, choice }: FieldsProps & { choice: RoleChoice }) {
  const { t } = useTranslation();
  if (entries.stored)
    return <LockedField icon="badge" label={t('members.roleType')} value={roleName(entries.roleName, t)} />;
  const roles = (choice.roles.data ?? []).filter(
    ({ name }) => name.toLowerCase() !== PLAYER_ROLE.toLowerCase(),
  );
  return (
    <ChoiceSelect
      label={t('members.roleType')}
      placeholder={t('members.selectRole')}
      choices={roles.map(({ name }) => ({ id: name, name: roleName(name, t) }))}
      value={entries.roleName}
      onChange={(role) => change({ roleName: role })}
    />
  );
}

function PersonFields({ entries, change }: FieldsProps) {
  const { t } = useTranslation();
  return (
    <>
      <FieldPair>
        <FormTextInput
          label={t('members.firstName')}
          placeholder={t('members.firstNamePlaceholder')}
          autoCapitalize="words"
          value={entries.firstName}
          onChangeText={(firstName) => change({ firstName })}
        />
        <FormTextInput
          label={t('members.lastName')}
          placeholder={t('members.lastNamePlaceholder')}
          autoCapitalize="words"
          value={entries.lastName}
          onChangeText={(lastName) => change({ lastName })}
        />
      </FieldPair>
      <FormEmailField value={entries.email} onChangeText={(email) => change({ email })} />
      <FormPhoneField
        dialCode={entries.dialCode}
        onDialCodeChange={(dialCode) => change({ dialCode })}
        value={entries.number}
        onChangeText={(number) => change({ number })}
      />
    </>
  );
}

function NationalityField({ entries: { nationality }, change }: FieldsProps) {
  const { t } = useTranslation();
  const countries = optionLabels(countryOptions(), (country) => country);
  return (
    <SearchSelect
      label={t('members.nationality')}
      placeholder={t('members.selectNationality')}
      options={countries.labels}
      value={countryName(nationality)}
      onChange={(name) => change({ nationality: countries.recordOf(name)?.id ?? '' })}
    />
  );
}
