import { getBranches } from '@/data/branches/calls';
import { useCreateBranch, useUpdateBranch } from '@/data/branches/hooks';
import type { Branch, Coordinates } from '@/data/branches/records';
import { recordIn, writtenName } from '@/data/shared/rows';
import { useTranslation } from '@/i18n/useTranslation';
import {
  changesIn,
  FormModal,
  FormTextInput,
  isGiven,
  PinField,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

interface Props {
  /** The form is open while there is one; it adds a branch unless it is given one to edit. */
  form: { branch?: Branch } | undefined;
  onClose: () => void;
}

const NEW_BRANCH = { name: '', coordinates: null as Coordinates | null };

async function readEntries(id: string): Promise<typeof NEW_BRANCH> {
  const { name, coordinates } = recordIn(await getBranches(), id);
  return { name: writtenName(name), coordinates };
}

export function BranchFormModal({ form, onClose }: Props) {
  const { t } = useTranslation();
  const id = form?.branch?.id;
  const entries = useFormValues(form !== undefined, NEW_BRANCH, id ? () => readEntries(id) : 'new');
  const { values, change } = entries;
  const adding = useCreateBranch();
  const renaming = useUpdateBranch();
  const saving = useFormSave(
    entries,
    t(id ? 'settings.branchForm.renameError' : 'settings.branchForm.addError'),
    onClose,
  );
  const submit = () => {
    if (id) saving.send(renaming, { ...changesIn(entries.start, values, []), id });
    else saving.send(adding, values);
  };
  return (
    <FormModal
      form={entries}
      saving={saving}
      onSubmit={submit}
      icon="apartment"
      eyebrow={t('settings.branchForm.eyebrow')}
      title={t(id ? 'settings.branchForm.renameTitle' : 'settings.branchForm.addTitle')}
      subtitle={t(id ? 'settings.branchForm.renameSubtitle' : 'settings.branchForm.addSubtitle')}
      submitLabel={t(id ? 'common.save' : 'settings.branchForm.addTitle')}
      submitAccessibilityLabel={t(id ? 'settings.branchForm.saveA11y' : 'settings.branchForm.addA11y')}
      canSubmit={isGiven(entries, 'name')}
    >
      <FormTextInput
        label={t('settings.branchForm.nameLabel')}
        placeholder={t('settings.branchForm.namePlaceholder')}
        hint={id ? undefined : t('settings.branchForm.nameHint')}
        autoCapitalize="words"
        maxLength={100}
        value={values.name}
        onChangeText={(name) => change({ name })}
      />
      <PinField
        label={t('settings.branchForm.locationLabel')}
        placeholder={t('settings.branchForm.locationPlaceholder')}
        hint={t('settings.branchForm.locationHint')}
        openLabel={t('settings.branchForm.locationA11y')}
        clearLabel={t('settings.branchForm.clearLocationA11y')}
        pin={values.coordinates}
        onChange={(coordinates) => change({ coordinates })}
      />
    </FormModal>
  );
}
