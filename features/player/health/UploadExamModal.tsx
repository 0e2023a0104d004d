import type { PickedFile } from '@/core/server/files';
import { AttachmentsField, MOST_FILES } from '@/features/medical/shared/AttachmentsField';
import { useTranslation } from '@/i18n/useTranslation';
import {
  ChoiceSelect,
  FormHint,
  FormModal,
  FormTextArea,
  RecordsSelect,
  useApiErrorText,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { useUploadPlayerExamination } from './hooks';
import type { ChecklistExam } from './records';

interface Props {
  playerId: string;
  exams: readonly ChecklistExam[];
  /** The exam that is uploaded for, empty for none in particular; absent while the form is closed. */
  examId: string | undefined;
  onClose: () => void;
}

interface Entries {
  files: readonly PickedFile[];
  kind: 'single' | 'multiple' | '';
  /** Of one exam at most, where the file holds only one. */
  examIds: readonly string[];
  notes: string;
}

/** Leaves it to the reviewers which exam a file answers. */
const AUTO = 'auto';

export function UploadExamModal({ playerId, exams, examId, onClose }: Props) {
  const { t } = useTranslation();
  const form = useFormValues<Entries>(
    examId !== undefined,
    { files: [], kind: examId ? 'single' : '', examIds: examId ? [examId] : [], notes: '' },
    'new',
  );
  const { values, change } = form;
  const { files, kind, examIds, notes } = values;
  const uploadPlayerExamination = useUploadPlayerExamination();
  const saving = useFormSave(form, t('athletes.health.uploadErrorTitle'), onClose, {
    textOf: useApiErrorText(),
  });
  const choices = exams.map(({ id, noId, name, category }) => ({ id, noId, name, detail: category }));
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={() => saving.send(uploadPlayerExamination, { playerId, examIds, notes, files })}
      canSubmit={files.length > 0 && kind !== ''}
      icon="upload_file"
      eyebrow={t('athletes.health.examsTitle')}
      title={t('athletes.health.uploadTitle')}
      subtitle={t('athletes.health.uploadSubtitle')}
      submitLabel={t('athletes.health.upload')}
      submittingLabel={t('athletes.health.uploading')}
    >
      <AttachmentsField
        hideLabel
        title={t('athletes.health.pickFiles')}
        hint={t('athletes.health.pickFilesHint', { count: MOST_FILES })}
        noPhotos={t('athletes.health.photoPermission')}
        tooLarge={(name) => t('athletes.health.tooLargeBody', { name })}
        files={files}
        change={change}
      />
      <ChoiceSelect
        label={t('athletes.health.whatIsThis')}
        placeholder={t('athletes.health.whatIsThisPlaceholder')}
        choices={[
          { id: 'single', name: t('athletes.health.kindSingle') },
          { id: 'multiple', name: t('athletes.health.kindMultiple') },
        ]}
        value={kind}
        onChange={(chosen) => change({ kind: chosen, examIds: [] })}
      />
      {kind === 'single' && (
        <ChoiceSelect
          required={false}
          label={t('athletes.health.whichExam')}
          choices={[{ id: AUTO, name: t('athletes.health.examAuto') }, ...choices]}
          value={examIds[0] ?? AUTO}
          onChange={(id) => change({ examIds: id === AUTO ? [] : [id] })}
        />
      )}
      {kind === 'multiple' && (
        <RecordsSelect
          required={false}
          label={t('athletes.health.whichExams')}
          placeholder={t('athletes.health.whichExamsPlaceholder')}
          records={choices}
          detailOf={({ detail }) => detail}
          chosen={examIds}
          onChange={(chosen) => change({ examIds: chosen.map(({ id }) => id) })}
        />
      )}
      {kind !== '' && <FormHint>{t('athletes.health.whichExamHint')}</FormHint>}
      <FormTextArea
        required={false}
        label={t('athletes.health.notesLabel')}
        placeholder={t('athletes.health.notesPlaceholder')}
        value={notes}
        onChangeText={(text) => change({ notes: text })}
      />
      <FormHint>{t('athletes.health.uploadHint')}</FormHint>
    </FormModal>
  );
}
