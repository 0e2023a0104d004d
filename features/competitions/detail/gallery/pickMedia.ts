import type { PickedFile } from '@/core/server/files';
import { translator } from '@/i18n/translator';
import { pickImages, requestPhotoPermission } from '@/platform/imagePicker';
import { Alert, IMAGE_PICKER_OPTIONS } from '@/shell/uiKit';

/** Several photos, or one video. None when the user has changed their mind, or when an alert has said what is wrong. */
export async function pickMedia(kind: 'images' | 'videos'): Promise<PickedFile[]> {
  const { t } = translator;
  try {
    if (await requestPhotoPermission()) return await (kind === 'images' ? pickPhotos() : pickVideo());
    Alert.alert(t('competitions.gallery.permissionTitle'), t('competitions.gallery.permissionBody'));
  } catch {
    Alert.alert(t('common.error'), t('common.tryAgain'));
  }
  return [];
}

async function pickPhotos(): Promise<PickedFile[]> {
  const photos = await pickImages({ ...IMAGE_PICKER_OPTIONS, allowsMultipleSelection: true });
  return photos.map(({ uri, fileName, mimeType }, index) => ({
    uri,
    name: fileName ?? `photo-${index + 1}.jpg`,
    type: mimeType ?? 'image/jpeg',
  }));
}

async function pickVideo(): Promise<PickedFile[]> {
  const videos = await pickImages({ mediaTypes: ['videos'], quality: 1 });
  return videos.slice(0, 1).map(({ uri, fileName, mimeType }) => ({
    uri,
    name: fileName ?? 'clip.mp4',
    type: mimeType ?? 'video/mp4',
  }));
}
