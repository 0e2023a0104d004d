import type { PickedFile } from '@/core/server/files';
import { useUploadPlayerDocument } from '@/data/player-documents/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import {
  apiErrorText,
  FileField,
  FormHint,
  FormModal,
  FormTextInput,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

interface Props {
  visible: boolean;
  playerId: string;
  onClose: () => void;
}

const NOTHING = {
  file: null as PickedFile | null,
  title: '',
  /** What the title was taken from, also when that file was taken out again. */
  fileName: '',
  type: '',
};

export function UploadDocumentModal({ visible, playerId, onClose }: Props) {
  const { t } = useTranslation();
  const form = useFormValues(visible, NOTHING, 'new');
  const { values, change } = form;
  const { file, title, fileName, type } = values;
  const uploadPlayerDocument = useUploadPlayerDocument();
  const saving = useFormSave(form, t('athletes.documents.uploadFailed'), onClose, {
    textOf: (failure) => apiErrorText(failure, t),
  });
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={() =>
        file && saving.send(uploadPlayerDocument, { playerId, file, title: title.trim(), type: type.trim() })
      }
      canSubmit={file !== null && title.trim() !== ''}
      icon="upload_file"
      eyebrow={t('athletes.documents.title')}
      title={t('athletes.documents.uploadTitle')}
      subtitle={t('athletes.documents.uploadSubtitle')}
      submitLabel={t('athletes.documents.upload')}
      submittingLabel={t('athletes.documents.uploading')}
    >
      <FileField
        hideLabel
        texts={{
          label: t('player.documents.file'),
          pick: t('athletes.documents.pickFile'),
          pickA11y: t('athletes.documents.pickFileA11y'),
          hint: t('athletes.documents.pickFileHint'),
          tapToRemove: t('athletes.documents.tapToRemove'),
          removeA11y: t('athletes.documents.removeFileA11y'),
          tooLarge: t('athletes.documents.tooLarge'),
          tooLargeBody: t('athletes.documents.tooLargeBody'),
        }}
        file={file}
        onChange={(picked) =>
          change((now) => {
            const name = picked?.name ?? '';
            // A name that was typed stays.
            const isTyped = now.title.trim() !== '' && now.title !== now.fileName;
            return { file: picked, ...(picked && !isTyped && { title: name, fileName: name }) };
          })
        }
      />
      <FormTextInput
        icon="title"
        label={t('athletes.documents.titleLabel')}
        placeholder={t('athletes.documents.titlePlaceholder')}
        value={title}
        // Once it is emptied, nothing is left of that file.
        onChangeText={(text) => change({ title: text, fileName: text && fileName })}
      />
      <FormTextInput
        icon="sell"
        required={false}
        label={t('athletes.documents.typeLabel')}
        placeholder={t('athletes.documents.typePlaceholder')}
        value={type}
        onChangeText={(text) => change({ type: text })}
      />
      <FormHint>{t('athletes.documents.uploadHint')}</FormHint>
    </FormModal>
  );
}
