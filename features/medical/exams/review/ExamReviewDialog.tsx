import { useTranslation } from '@/i18n/useTranslation';
import { FormChoice, FormHint, FormModal, FormSection, FormTextArea, OverlayNote } from '@/shell/uiKit';
import { Button } from '@/ui/base/Button';
import { useFormValues } from '@/ui/form/useFormValues';

import type { ExamReviewAction } from '../calls';
import { Pills } from '../Pills';
import type { ExamDocument } from '../records';
import { Findings } from '../Findings';
import { useShowFile } from '../useShowFile';
import { flagText, showsFindings } from '../words';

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
  const form = useFormValues(document !== undefined, UNDECIDED);
  const { action, notes, examinationId } = form.values;
  const review = useReviewSave(onClose);
  const mustBeNamed = document?.examinationId === null && action === 'approve';
  const needsNotes = action !== 'approve';
  const isComplete = (!needsNotes || notes.trim() !== '') && (!mustBeNamed || examinationId !== '');
  return (
    <FormModal
      form={form}
      onClose={review.close}
      onSubmit={() =>
        document &&
        review.save({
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
      canSubmit={isComplete && !review.isSaving}
      submitting={review.isSaving}
    >
      {document && <Judged document={document} />}
      <FormSection icon="gavel" title={t('medical.examReport.review.decision')} />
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
      {review.failure && <FormHint tone="error">{review.failure}</FormHint>}
    </FormModal>
  );
}

/** Nobody can judge a paper without having seen it. */
function Judged({ document }: { document: ExamDocument }) {
  const showFile = useShowFile(document);
  const { t } = useTranslation();
  return (
    <>
      <Pills status={document.documentationStatus} verification={document.verificationStatus} />
      {showsFindings(document) ? (
        <Findings {...document} />
      ) : (
        document.reviewRequiredReason !== undefined && (
          <OverlayNote icon="flag">{flagText(document.reviewRequiredReason, t)}</OverlayNote>
        )
      )}
      <Button look="ghost" {...showFile} />
    </>
  );
}
