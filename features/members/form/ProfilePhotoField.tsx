import { useTranslation } from '@/i18n/useTranslation';
import { FormPhotoField, WEB_SAFE_IMAGE_EXTENSIONS } from '@/shell/uiKit';
import type { PickedPhoto } from '@/shell/uiKit';

/** A photo that was picked, or the address of the stored one. */
export interface PhotoEntries {
  photo: PickedPhoto | null;
  /** Empty when there is none, or when it was removed. */
  storedPhoto: string;
}

export const NO_PHOTO: PhotoEntries = { photo: null, storedPhoto: '' };

/** Null removes the stored photo; undefined leaves it. */
export const photoInput = ({ photo, storedPhoto }: PhotoEntries, before = '') =>
  photo ?? (storedPhoto || !before ? undefined : null);

interface Props {
  label?: string;
  entries: PhotoEntries;
  change: (changes: Partial<PhotoEntries>) => void;
  /** Also pictures that not every browser shows. */
  anyFormat?: boolean;
}

export function ProfilePhotoField({ label, entries, change, anyFormat = false }: Props) {
  const { t } = useTranslation();
  return (
    <FormPhotoField
      round
      label={label ?? t('members.profileImage')}
      title={t('members.uploadProfileImage')}
      hint={t('members.imageFormatHint')}
      permissionTitle={t('members.permissionNeeded')}
      permissionMessage={t('members.allowPhotoAccess')}
      accept={anyFormat ? undefined : WEB_SAFE_IMAGE_EXTENSIONS}
      value={entries.photo}
      onChange={(photo) => change({ photo })}
      fallbackUri={entries.storedPhoto}
      onRemoveExisting={() => change({ storedPhoto: '' })}
    />
  );
}
