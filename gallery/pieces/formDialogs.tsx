/*
 * Draws four buttons that open one shared team dialog for adding, editing, a read that hangs and a
 * read that fails. The button pressed sets a kind, which decides whether the form starts blank or
 * from an asynchronous read, and which titles it shows. Edits flow through `change` into the form
 * values, and submitting passes a simulated write to the save hook. Two counters kept in refs make
 * the first failing read and the first write throw, so that a second attempt succeeds; `close`
 * puts both back to zero.
 */
import { useRef, useState } from 'react';
import { Pressable } from 'react-native';

import { ApiError } from '@/core/server/api';
import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';
import { FormPhoneField } from '@/ui/form/field/FormPhoneField';
import { FormTextArea } from '@/ui/form/field/FormTextArea';
import { FormTextInput } from '@/ui/form/field/FormTextInput';
import { FormTimeField } from '@/ui/form/field/FormTimeField';
import { FormModal } from '@/ui/form/FormModal';
import { FormSelect } from '@/ui/form/select/FormSelect';
import { SearchSelect } from '@/ui/form/select/SearchSelect';
import { useFormSave } from '@/ui/form/useFormSave';
import { useFormValues } from '@/ui/form/useFormValues';

/**
 * Starting values for a new team, and the base that `read` spreads for the fields it doesn't set.
 * Kept at module level, so every render hands the form hook the same object.
 */
const EMPTY = { name: '', gender: '', branch: '', dial: '+20', phone: '', from: '', notes: '' };
type Team = typeof EMPTY;
/**
 * A closed dialog has no member here: it is the `null` beside this type in the state. Every kind
 * but 'add' counts as editing.
 */
type Kind = 'add' | 'edit' | 'reading' | 'failed';

/** Opens the form dialog in each of its states. Saving fails the first time, as servers do: told by an alert, or by the form. */
export function FormDialogs() {
  const { t } = useTranslation();
  const [kind, setKind] = useState<Kind | null>(null);
  return (
    <>
      <OpenButton label={t('sports.addTeam')} onPress={() => setKind('add')} />
      <OpenButton label={t('sports.teamForm.editTitle')} onPress={() => setKind('edit')} />
      <OpenButton label={t('common.loading')} onPress={() => setKind('reading')} />
      <OpenButton label={t('errors.loadFailedTitle')} onPress={() => setKind('failed')} />
      <TeamDialog kind={kind} onClose={() => setKind(null)} />
    </>
  );
}

/**
 * Stays mounted while closed, so its refs outlive each opening. That is why `close` has to reset
 * them.
 */
function TeamDialog({ kind, onClose }: { kind: Kind | null; onClose: () => void }) {
  const { t } = useTranslation();
  // A ref, because counting must not cause a render and a `read` made in a later render has to see
  // the same count.
  const asked = useRef(0);

  const read = async (): Promise<Team> => {
    // This promise never settles, so the read stays pending and nothing below it runs.
    if (kind === 'reading') await new Promise(() => {});
    asked.current += 1;
    // The count goes from 0 to 1 on the first read, which throws; a retry makes it 2 and returns
    // the team. The other kinds count too, but never throw here.
    if (kind === 'failed' && asked.current === 1) throw new ApiError(t('errors.serverBody'), 400, null);
    // The gender has to be the same translated text as one of the select's options, because those
    // options are plain labels without ids.
    return { ...EMPTY, name: t('sports.teamForm.mixed'), gender: t('sports.teamForm.boys') };
  };
  // A `null` kind also gives true, but the form hook is then told, by its first argument, that the
  // dialog is closed.
  const editing = kind !== 'add';
  const form = useFormValues(kind !== null, EMPTY, editing ? read : 'new');
  // Submitting needs a gender and a name that is more than spaces: '  ' trims to '' and keeps it
  // off.
  const { values: team, change } = form;

  const tries = useRef(0);
  // Resets before telling the parent, so the next opening fails on its first try again.
  const close = () => {
    asked.current = 0;
    tries.current = 0;
    onClose();
  };
  // Adding passes false for `tellsInForm` and editing passes true, which shows both ways of
  // reporting a failed save.
  const saving = useFormSave(form, t('errors.saveFailedTitle'), close, { tellsInForm: editing });
  /** The first try fails. */
  const write = {
    // Waits 900 ms so the saving state can be seen, then counts. Try 1 throws and try 2 resolves.
    mutateAsync: async () => {
      await new Promise((resolve) => setTimeout(resolve, 900));
      tries.current += 1;
      if (tries.current === 1) throw new ApiError(t('errors.offlineBody'), 400, null);
    },
  };

  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={() => saving.send(write, undefined)}
      icon="groups"
      eyebrow={t('sports.teams')}
      title={t(editing ? 'sports.teamForm.editTitle' : 'sports.teamForm.addTitle')}
      subtitle={t(editing ? 'sports.teamForm.editSubtitle' : 'sports.teamForm.addSubtitle')}
      submitLabel={t(editing ? 'common.save' : 'sports.addTeam')}
      canSubmit={team.name.trim() !== '' && team.gender !== ''}
    >
      <FormTextInput
        label={t('sports.teamForm.teamName')}
        placeholder={t('sports.teamForm.teamNamePlaceholder')}
        value={team.name}
        onChangeText={(name) => change({ name })}
      />
      <FormSelect
        label={t('sports.teamForm.gender')}
        placeholder={t('sports.teamForm.selectGender')}
        options={[t('sports.teamForm.boys'), t('sports.teamForm.girls'), t('sports.teamForm.mixed')]}
        value={team.gender}
        onChange={(gender) => change({ gender })}
      />
      <FormPhoneField
        required={false}
        dialCode={team.dial}
        onDialCodeChange={(dial) => change({ dial })}
        value={team.phone}
        onChangeText={(phone) => change({ phone })}
      />
      <FormTimeField
        required={false}
        label={t('common.time')}
        value={team.from}
        onChange={(from) => change({ from })}
      />
      <FormTextArea
        label={t('coachEvaluations.form.comments')}
        required={false}
        value={team.notes}
        onChangeText={(notes) => change({ notes })}
      />
      <SearchSelect
        required={false}
        label={t('sports.branch')}
        placeholder={t('sports.teamForm.selectBranch')}
        options={Array.from({ length: 60 }, (_, index) => `${t('sports.branch')} ${index + 1}`)}
        value={team.branch}
        onChange={(branch) => change({ branch })}
      />
    </FormModal>
  );
}

function OpenButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Pressable onPress={onPress} accessibilityRole="button" style={styles.button}>
      <Text weight="extrabold" color={colors.onBrand}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    marginBottom: 10,
    borderRadius: radius.md,
    backgroundColor: palette.navy,
  },
}));
