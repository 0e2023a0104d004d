import type { CompetitionRef } from '@/data/competitions/types';
import { useTranslation } from '@/i18n/useTranslation';
import { FormModal, useApiErrorText, useFormSave, useFormValues } from '@/shell/uiKit';

import { getCompetition } from '../calls';
import { useCompetitionCapabilities, useCreateCompetition, useUpdateCompetition } from '../hooks';
import type { CompetitionWarnings } from '../records/writes';
import { BasicFields } from './BasicFields';
import { EligibilityFields } from './EligibilityFields';
import {
  competitionChanges,
  fieldsOf,
  isComplete,
  NEW_COMPETITION,
  questionsFor,
  toCompetitionInput,
} from './fields';
import { TypeField } from './TypeField';
import { VenueFields } from './VenueFields';

interface Props {
  /** The form is open while there is one; it creates a competition unless it is given one to edit. */
  form: { competition?: CompetitionRef } | undefined;
  onClose: () => void;
  onCreated?: (competition: CompetitionRef) => void;
  /** Hears what no longer fits after a change. */
  onChanged?: (warnings: CompetitionWarnings) => void;
}

/** The one dialog for championships, leagues and camps: what it asks follows from what their type may have. */
export function CompetitionFormModal({ form, onClose, onCreated, onChanged }: Props) {
  const { t } = useTranslation();
  const errorText = useApiErrorText();
  const ref = form?.competition;
  const open = form !== undefined;
  const capabilities = useCompetitionCapabilities();
  const entries = useFormValues(
    open,
    NEW_COMPETITION,
    ref ? async () => fieldsOf(await getCompetition(ref)) : 'new',
    [
      ['startDate', 'endDate'],
      ['fromHour', 'toHour'],
      ['fromAge', 'toAge'],
      ['sportId', 'courtIds'],
    ],
  );
  const { values: fields, change } = entries;
  const may = capabilities.data?.find(({ type }) => type === fields.type);
  const asks = questionsFor(fields, may);

  const creating = useCreateCompetition();
  const updating = useUpdateCompetition();
  const saving = useFormSave(entries, t(ref ? 'competitions.editError' : 'competitions.addError'), onClose, {
    textOf: errorText,
  });
  const save = () => {
    if (ref) saving.send(updating, { ref, input: competitionChanges(entries, may) }, onChanged);
    else {
      saving.send(
        creating,
        toCompetitionInput(fields, asks),
        (competition) => competition && onCreated?.(competition),
      );
    }
  };
  const part = { fields, change, asks };
  return (
    <FormModal
      form={entries}
      saving={saving}
      onSubmit={save}
      icon="emoji_events"
      eyebrow={t('competitions.title')}
      title={t(ref ? 'competitions.form.editTitle' : 'competitions.form.addTitle')}
      subtitle={t(ref ? 'competitions.form.editSubtitle' : 'competitions.form.addSubtitle')}
      submitLabel={t(ref ? 'common.save' : 'competitions.form.create')}
      canSubmit={isComplete(entries, asks)}
      needs={[capabilities]}
    >
      <TypeField {...part} capabilities={capabilities.data ?? []} />
      <BasicFields {...part} />
      <VenueFields {...part} />
      <EligibilityFields {...part} />
    </FormModal>
  );
}
