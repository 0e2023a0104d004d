import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { DetailRow, DetailSheet, OverlaySection, statusTone } from '@/shell/uiKit';
import { useRoleName } from '@/shell/useRoleName';

import { answerText } from '@/i18n/answerText';
import { useStatusName } from '../parts/useStatusName';
import { displayFieldValue } from '../records/answers';
import type { TeamRequest } from '../records/request';

interface Props {
  visible: boolean;
  request: TeamRequest;
  onClose: () => void;
  /** Absent for those who may not change it. */
  onEdit?: () => void;
}

/** What somebody asks for, as they filled it in. */
export function RequestDetailModal({ visible, request, onClose, onEdit }: Props) {
  const { t } = useTranslation();
  const { id, noId, title, requester, date, status, description, fields } = request;
  const role = useRoleName(request.role);
  const statusName = useStatusName(status);
  return (
    <DetailSheet
      visible={visible}
      onClose={onClose}
      icon="assignment"
      eyebrow={t('workflows.title')}
      title={title}
      subtitle={noId ? undefined : `#${id}`}
      status={{ label: statusName, tone: statusTone(status) }}
      actions={onEdit && [{ icon: 'edit', label: t('workflows.editRequest'), onPress: onEdit }]}
    >
      <DetailRow icon="person" label={t('workflows.requester')} value={requester || '—'} />
      {role !== '' && <DetailRow icon="badge" label={t('workflows.role')} value={role} />}
      {date !== '' && <DetailRow icon="calendar_today" label={t('common.date')} value={longDate(date)} />}
      {description !== '' && (
        <DetailRow icon="notes" label={t('workflows.description')} value={description} />
      )}
      {fields.length > 0 && (
        <OverlaySection icon="list_alt" title={t('workflows.submittedFields')} count={fields.length} />
      )}
      {fields.map(({ label, answer }, place) => (
        <DetailRow
          key={place}
          label={label}
          value={displayFieldValue(answer, (text) => answerText(text, t)) || '—'}
        />
      ))}
    </DetailSheet>
  );
}
