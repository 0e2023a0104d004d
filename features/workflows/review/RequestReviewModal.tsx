import { View } from 'react-native';

import type { PickedFile } from '@/core/server/files';
import { Trans, useTranslation } from '@/i18n/useTranslation';
import { FileField, FormModal, FormTextArea, Text, useFormSave, useFormValues } from '@/shell/uiKit';
import { colors } from '@/theme';

import type { RequestStatusChange } from '../calls';
import { useUpdateRequestStatus } from '../hooks';
import type { TeamRequest } from '../records/request';

export interface Decision {
  request: TeamRequest;
  status: RequestStatusChange['status'];
}

interface Props {
  visible: boolean;
  decision: Decision;
  onClose: () => void;
}

const EMPTY = { note: '', file: null as PickedFile | null };

const DOCUMENTS = [
  'application/pdf',
  'application/msword',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
];

/** Why a request is approved or turned down. */
export function RequestReviewModal({ visible, decision: { request, status }, onClose }: Props) {
  const { t } = useTranslation();
  const form = useFormValues(visible, EMPTY, 'new');
  const { note, file } = form.values;
  const updateRequestStatus = useUpdateRequestStatus();
  const saving = useFormSave(form, t('workflows.couldNotUpdateRequest'), onClose);
  const approves = status === 'Approved';
  return (
    <FormModal
      form={form}
      icon="how_to_reg"
      eyebrow={t('workflows.title')}
      title={t(approves ? 'workflows.approveRequest' : 'workflows.rejectRequest')}
      subtitle={[
        t(approves ? 'workflows.approveConfirmQuestion' : 'workflows.rejectConfirmQuestion'),
        request.requester,
      ]
        .filter(Boolean)
        .join('\n')}
      submitLabel={t('common.confirm')}
      canSubmit={note.trim() !== ''}
      saving={saving}
      onSubmit={() =>
        saving.send(updateRequestStatus, { requestId: request.id, status, note: note.trim(), file })
      }
    >
      <View style={{ marginTop: 14 }}>
        <FileField
          file={file}
          onChange={(picked) => form.change({ file: picked })}
          types={DOCUMENTS}
          texts={{
            pick: (
              <Trans
                text="workflows.selectFile"
                elements={{
                  accent: (word) => (
                    <Text weight="bold" color={colors.orange}>
                      {word}
                    </Text>
                  ),
                }}
              />
            ),
            pickA11y: t('workflows.selectFileA11y'),
            hint: t('workflows.fileFormatHint'),
            tapToRemove: t('workflows.tapToRemove'),
            removeA11y: t('workflows.removeFile'),
            tooLarge: t('workflows.fileTooLarge'),
            tooLargeBody: t('workflows.fileTooLargeBody'),
          }}
        />
      </View>
      <FormTextArea
        label={t('workflows.reason')}
        placeholder={t(
          approves ? 'workflows.approvalReasonPlaceholder' : 'workflows.rejectReasonPlaceholder',
        )}
        value={note}
        onChangeText={(typed) => form.change({ note: typed })}
      />
    </FormModal>
  );
}
