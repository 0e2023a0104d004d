import { useDayNow } from '@/core/dates/useToday';
import { severityName, severityTone } from '@/features/medical/shared/injuryTones';
import { inOneLine, listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import {
  DetailGrid,
  FormModal,
  FormTextArea,
  useApiErrorText,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { getActiveInjury } from './calls';
import { useUpdateInjuryRecovery } from './hooks';
import type { InjuryDetail } from './records/detail';
import type { Injury } from './records/injury';
import { isStepComplete, NO_STEP } from './recovery';
import type { RecoveryStep } from './recovery';
import { RecoveryFields } from './RecoveryFields';
import type { RecoveryUpdate } from './records/writes';

interface Props {
  /** The form is open while there is one. */
  injury: Injury | undefined;
  onClose: () => void;
}

interface Entries extends RecoveryStep {
  stored?: InjuryDetail;
  note: string;
}

/**
 * The next step of a recovery, or its end. What isn't entered here stays as it is stored: so does the note on record
 * where the club doesn't show it and none is written.
 */
export function RecoveryModal({ injury, onClose }: Props) {
  const { t } = useTranslation();
  const today = useDayNow();
  const isRecovered = /recovered/i.test(injury?.status ?? '');
  const empty: Entries = { ...NO_STEP, isRecovered, note: '' };
  const form = useFormValues(
    injury !== undefined,
    empty,
    injury
      ? async () => {
          const stored = await getActiveInjury(injury);
          // A colleague may have declared the player fit meanwhile: the next step mustn't take that back.
          const { isRecovered: isFit, recoveryDate = '' } = stored ?? {};
          const step = isFit ? { isRecovered: true, recoveryDate } : {};
          return { ...empty, ...step, stored, note: stored?.medicalRecord ?? '' };
        }
      : 'new',
  );
  const { stored, note, ...step } = form.values;
  const updateInjuryRecovery = useUpdateInjuryRecovery();
  const saving = useFormSave(form, t('medical.alert.updateFailed'), onClose, { textOf: useApiErrorText() });
  return (
    <FormModal
      // But for the note all of it is entered anew.
      form={{ ...form, isNew: true }}
      saving={saving}
      onSubmit={() =>
        injury &&
        saving.send(form.upToDate(updateInjuryRecovery), ({ values }) => ({
          id: injury.id,
          update: updateOf(values),
        }))
      }
      icon="monitor_heart"
      eyebrow={t('medical.eyebrow')}
      title={t('medical.form.updateTitle')}
      subtitle={injury && introduce(injury)}
      submitLabel={t('medical.form.updateTitle')}
      canSubmit={isStepComplete(step, injury?.status, stored?.injuryDate)}
    >
      {injury && <Summary {...injury} />}
      <RecoveryFields
        required
        step={step}
        change={form.change}
        status={{
          label: t('medical.field.currentStatus'),
          placeholder: t('medical.field.selectStatus'),
          storedName: injury?.status,
        }}
        from={{ recovery: stored?.injuryDate, expected: today }}
      />
      <FormTextArea
        required={false}
        label={t('medical.field.medicalNotes')}
        placeholder={t('medical.field.addRecoveryNotes')}
        value={note}
        onChangeText={(text) => form.change({ note: text })}
      />
    </FormModal>
  );
}

function updateOf({ stored, note, ...step }: Entries): RecoveryUpdate {
  const isNoteChanged = note.trim() !== (stored?.medicalRecord.trim() ?? '');
  return { ...step, note: isNoteChanged ? note.trim() : undefined };
}

/** Whose injury it is, and where to find the player. */
const introduce = ({ playerName, sports, teams, branch }: Injury): string =>
  inOneLine([playerName, listed(sports), listed(teams), branch || '—']);

function Summary({ injuryType, bodyPart, severity, recoveryDays }: Injury) {
  const { t } = useTranslation();
  return (
    <DetailGrid
      items={[
        { label: t('medical.field.injuryType'), value: injuryType || '—' },
        { label: t('medical.field.injuryArea'), value: bodyPart || '—' },
        {
          label: t('medical.field.severity'),
          value: severity ? severityName(severity, t) : '—',
          tone: severity ? severityTone(severity) : undefined,
        },
        {
          label: t('medical.field.daysInRecovery'),
          value: t('medical.daysCount', { count: recoveryDays }),
        },
      ]}
    />
  );
}
