import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { FormChoice, FormModal, FormSection, FormTextArea, useFormValues } from '@/shell/uiKit';

import type { ExamReviewAction } from '../calls';
import type { ExamDocument } from '../records';
import { DocumentInShort } from './DocumentInShort';
import { ExaminationField } from './ExaminationField';
import { useReviewSave } from './useReviewSave';

interface Props {
  /** The form is open while there is one. */
  document: ExamDocument | undefined;
  onClose: () => void;
}

const ACTIONS = [
  { value: 'approve', name: 'approve', icon: 'check_circle' },
  { value: 'reject', name: 'reject', icon: 'cancel' },
  { value: 'request_reupload', name: 'reupload', icon: 'upload_file' },
] as const;

const UNDECIDED = { action: 'approve' as ExamReviewAction, notes: '', examinationId: '' };

/** What a person makes of a filed document. */
export function ExamReviewDialog({ document, onClose }: Props) {
  const { t } = useTranslation();
  const form = useFormValues(document !== undefined, UNDECIDED, 'new');
  const { action, notes, examinationId } = form.values;
  const { saving, save } = useReviewSave(form, onClose);
  const mustBeNamed = document?.examinationId === null && action === 'approve';
  const needsNotes = action !== 'approve';
  const isComplete = (!needsNotes || notes.trim() !== '') && (!mustBeNamed || examinationId !== '');
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={() =>
        document &&
        save({
          reportId: document.id,
          action,
          notes,
          examinationId: mustBeNamed ? examinationId : null,
        })
      }
      icon="rate_review"
      eyebrow={t('medical.examReport.review.eyebrow')}
      title={document?.examinationName || t('medical.examReport.review.unidentified')}
      subtitle={document?.playerName || document?.originalFilename}
      submitLabel={t(`medical.examReport.review.submit.${action}`)}
      submittingLabel={t('medical.examReport.review.submitting')}
      canSubmit={isComplete}
    >
      {document && <DocumentInShort document={document} />}
      <FormSection icon="gavel" title={t('medical.examReport.review.decision')} />
      <View style={{ marginTop: 12 }}>
        <FormChoice
          options={ACTIONS.map(({ value, name, icon }) => ({
            value,
            icon,
            label: t(`medical.examReport.review.action.${name}`),
            subtitle: t(`medical.examReport.review.action.${name}Hint`),
          }))}
          value={action}
          onChange={(chosen) => form.change({ action: chosen })}
        />
      </View>
      {mustBeNamed && (
        <ExaminationField value={examinationId} onChange={(id) => form.change({ examinationId: id })} />
      )}
      <FormTextArea
        label={t('medical.examReport.review.notes')}
        placeholder={t('medical.examReport.review.notesPlaceholder')}
        required={needsNotes}
        error={needsNotes && !notes.trim() ? t('medical.examReport.review.notesRequired') : undefined}
        value={notes}
        onChangeText={(text) => form.change({ notes: text })}
      />
    </FormModal>
  );
}
