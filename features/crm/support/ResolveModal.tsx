import { useTranslation } from '@/i18n/useTranslation';
import {
  FieldLabel,
  FormHint,
  FormModal,
  FormSection,
  FormTextArea,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { useResolveTicket } from './hooks';
import type { SupportTicket } from './records';
import { Stars } from './Stars';

interface Props {
  /** The form is open while there is one. */
  ticket: SupportTicket | undefined;
  onClose: () => void;
}

/** How a ticket ended, and what the member thinks of it. */
export function ResolveModal({ ticket, onClose }: Props) {
  const { t } = useTranslation();
  const form = useFormValues(ticket !== undefined, { notes: '', rating: 0 }, 'new');
  const { notes, rating } = form.values;
  const resolveTicket = useResolveTicket();
  const saving = useFormSave(form, t('crm.support.couldNotResolve'), onClose);
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={() => ticket && saving.send(resolveTicket, { id: ticket.id, notes: notes.trim(), rating })}
      icon="task_alt"
      eyebrow={t('crm.eyebrow')}
      title={t('crm.support.resolveTitle')}
      subtitle={ticket?.subject || t('crm.support.resolveSubtitle')}
      submitLabel={t('crm.support.resolveCta')}
      canSubmit={notes.trim() !== ''}
    >
      <FormSection icon="task_alt" title={t('crm.support.resolution')} />
      <FormTextArea
        label={t('crm.support.resolutionNotes')}
        placeholder={t('crm.support.resolutionNotesPlaceholder')}
        value={notes}
        onChangeText={(text) => form.change({ notes: text })}
      />
      <FieldLabel required={false}>{t('crm.support.satisfaction')}</FieldLabel>
      <Stars rating={rating} onRate={(stars) => form.change({ rating: stars === rating ? 0 : stars })} />
      <FormHint>{t('crm.support.satisfactionHint')}</FormHint>
    </FormModal>
  );
}
