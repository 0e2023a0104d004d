import { useRolesLookup } from '@/data/lookups/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { usePasswordRequired } from '@/shell/phone/otpPolicy';
import {
  changesIn,
  FormEmailField,
  FormModal,
  FormPasswordField,
  FormPhoneField,
  FormTextArea,
  FormTextInput,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { AccountFields } from '../form/AccountFields';
import { ProfilePhotoField } from '../form/ProfilePhotoField';
import { AchievementsField } from './AchievementsField';
import { getBoardDirectorFormValues } from './calls';
import { entriesOf, inputOf, isComplete, NEW_DIRECTOR } from './entries';
import { useAddBoardDirector, useUpdateBoardDirector } from './hooks';

interface Props {
  visible: boolean;
  /** Empty for a new director. */
  directorId: string;
  onClose: () => void;
}

export function AddBoardDirectorModal({ visible, directorId, onClose }: Props) {
  const { t } = useTranslation();
  const editing = directorId !== '';
  const read = async () => entriesOf(await getBoardDirectorFormValues(directorId));
  const form = useFormValues(visible, NEW_DIRECTOR, editing ? read : 'new', [['dialCode', 'number']]);
  const { change } = form;
  const { stored, wantsAccount, roleId } = form.values;
  const signsIn = stored?.hasSystemAccount ?? false;
  const getsAccount = wantsAccount && !signsIn;
  const needsPassword = usePasswordRequired() && getsAccount;
  // The club may know the role of somebody who has no account yet, but only by its name.
  const roles = useRolesLookup(getsAccount);
  const storedRole = roles.data?.find(({ typeName }) => typeName === stored?.roleName)?.id ?? '';
  const entries = getsAccount && !roleId ? { ...form.values, roleId: String(storedRole) } : form.values;
  const add = useAddBoardDirector();
  const edit = useUpdateBoardDirector();
  const saving = useFormSave(
    form,
    t(editing ? 'members.couldNotUpdateBoardDirector' : 'members.couldNotAddBoardDirector'),
    onClose,
  );
  const submit = () => {
    const input = inputOf(entries);
    if (editing) saving.send(edit, { ...changesIn(inputOf(form.start), input, []), id: directorId });
    else saving.send(add, input);
  };
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={submit}
      canSubmit={isComplete({ ...form, values: entries }, needsPassword)}
      icon="account_balance"
      eyebrow={t('members.boardEyebrow')}
      title={t(editing ? 'members.editBoardDirector' : 'members.addNewBoardDirector')}
      subtitle={t(editing ? 'members.updateBoardDirectorInfo' : 'members.boardDirectorInfo')}
      submitLabel={t(editing ? 'common.save' : 'members.addBoardDirector')}
    >
      <ProfilePhotoField entries={entries} change={change} />
      <FormTextInput
        label={t('members.fullName')}
        placeholder={t('members.enterFullName')}
        autoCapitalize="words"
        value={entries.name}
        onChangeText={(name) => change({ name })}
      />
      <FormTextInput
        label={t('members.position')}
        placeholder={t('members.enterPosition')}
        autoCapitalize="words"
        value={entries.position}
        onChangeText={(position) => change({ position })}
      />
      <FormTextArea
        label={t('members.roleDescription')}
        placeholder={t('members.enterRoleDescription')}
        value={entries.description}
        onChangeText={(description) => change({ description })}
      />
      <FormPhoneField
        dialCode={entries.dialCode}
        onDialCodeChange={(dialCode) => change({ dialCode })}
        value={entries.number}
        onChangeText={(number) => change({ number })}
      />
      <FormEmailField
        placeholder={t('members.enterEmail')}
        value={entries.email}
        onChangeText={(email) => change({ email })}
      />
      <AchievementsField entries={entries} change={change} />
      <AccountFields
        entries={entries}
        change={(account) => change(account.wantsAccount === false ? { ...account, password: '' } : account)}
        locked={signsIn}
        storedRole={signsIn ? stored?.roleName : ''}
      />
      {needsPassword && (
        <FormPasswordField
          placeholder={t('members.setPassword')}
          value={entries.password}
          onChangeText={(password) => change({ password })}
        />
      )}
    </FormModal>
  );
}
