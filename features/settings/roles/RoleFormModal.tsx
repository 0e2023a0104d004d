import { getRoleDetail } from '@/data/roles/calls';
import { useCreateRole, useRoleLayouts, useSystemFeatures, useUpdateRole } from '@/data/roles/hooks';
import type { Role, RoleDetail, RoleInput } from '@/data/roles/records';
import { writtenName } from '@/data/shared/rows';
import { useTranslation } from '@/i18n/useTranslation';
import {
  apiErrorText,
  ChoiceSelect,
  FieldLabel,
  FormModal,
  FormTextInput,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';
import { roleName } from '@/shell/useRoleName';

import { PermissionPicker } from './PermissionPicker';

interface Props {
  /** The form is open while there is one; it makes a role unless it is given one to edit. */
  form: { role?: Role } | undefined;
  onClose: () => void;
}

const NEW_ROLE = {
  name: '',
  description: '',
  features: [] as number[],
  hidden: [] as (string | number)[],
  layout: '',
  layoutName: '',
};

const entriesOf = (stored: RoleDetail): typeof NEW_ROLE => ({
  name: writtenName(stored.name),
  description: stored.description,
  features: stored.featureIds,
  hidden: stored.hiddenIds,
  layout: stored.layoutId?.toString() ?? '',
  layoutName: stored.layoutName,
});

const inputOf = ({ name, description, features, hidden, layout }: typeof NEW_ROLE): RoleInput => ({
  name: name.trim(),
  description: description.trim(),
  features: [...features, ...hidden],
  layoutId: Number(layout) || null,
});

/** A role's name, the home it opens on, and what it may do. */
export function RoleFormModal({ form, onClose }: Props) {
  const { t } = useTranslation();
  const role = form?.role;
  const entries = useFormValues(
    form !== undefined,
    NEW_ROLE,
    role ? async () => entriesOf(await getRoleDetail(role.id)) : 'new',
  );
  const { values, change } = entries;
  const failTitle = t('errors.saveFailedTitle');
  const textOf = (failure: unknown) => apiErrorText(failure, t);
  const creating = useCreateRole();
  const updating = useUpdateRole();
  const saving = useFormSave(entries, failTitle, onClose, { textOf: textOf });
  const features = useSystemFeatures();
  const layouts = useRoleLayouts();
  const submit = () => {
    if (role) saving.send(entries.upToDate(updating), (now) => ({ id: role.id, input: inputOf(now.values) }));
    else saving.send(creating, inputOf(values));
  };
  return (
    <FormModal
      form={entries}
      saving={saving}
      onSubmit={submit}
      icon="shield"
      eyebrow={t('settings.roleForm.eyebrow')}
      title={t(role ? 'settings.roleForm.editTitle' : 'settings.roleForm.createTitle')}
      subtitle={t('settings.roleForm.subtitle')}
      submitLabel={t(role ? 'common.saveShort' : 'settings.roleForm.createSubmit')}
      submitAccessibilityLabel={t(role ? 'settings.roleForm.saveA11y' : 'settings.roleForm.createA11y')}
      canSubmit={values.name.trim() !== ''}
      needs={role && [features]}
    >
      <FormTextInput
        label={t('settings.roleForm.nameLabel')}
        placeholder={t('settings.roleForm.namePlaceholder')}
        value={values.name}
        onChangeText={(name) => change({ name })}
      />
      <FormTextInput
        required={false}
        label={t('settings.roleForm.descriptionLabel')}
        placeholder={t('settings.roleForm.descriptionPlaceholder')}
        value={values.description}
        onChangeText={(description) => change({ description })}
      />
      <ChoiceSelect
        required={false}
        label={t('settings.roleForm.layoutLabel')}
        placeholder={t('settings.roleForm.selectLayout')}
        hint={t('settings.roleForm.layoutHint')}
        choices={(layouts.data ?? []).map(({ id, name }) => ({ id: String(id), name: roleName(name, t) }))}
        query={layouts}
        value={values.layout}
        storedName={roleName(values.layoutName, t)}
        onChange={(layout) => change({ layout })}
      />
      <FieldLabel required={false}>{t('settings.roleForm.permissions')}</FieldLabel>
      <PermissionPicker
        query={features}
        tree={features.data ?? []}
        selected={values.features}
        onChange={(chosen) => change({ features: chosen })}
      />
    </FormModal>
  );
}
