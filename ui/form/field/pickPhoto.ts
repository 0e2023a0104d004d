import { Platform } from 'react-native';

import { translator } from '@/i18n/translator';
import {
  pickImages,
  requestCameraPermission,
  requestPhotoPermission,
  takePhoto,
} from '@/platform/imagePicker';
import { Alert } from '@/ui/alerts/queue';

import type { PickedPhoto } from './photos';
import { IMAGE_PICKER_OPTIONS, WEB_SAFE_IMAGE_EXTENSIONS, fileExtension, fileName } from './photos';

const MOST_BYTES = 10 * 1024 * 1024;

interface Request {
  /** A new photo, instead of one from the library. */
  camera?: boolean;
  permissionTitle: string;
  permissionMessage: string;
  /** Lower-case extensions; any picture when left out. */
  accept?: readonly string[];
  quality?: number;
  /** The system lets the user cut it to one. */
  square?: boolean;
  /** What is said of a file of more than 10 MB; any size when left out. */
  tooLarge?: string;
  /** The name of a photo that comes without one. */
  unnamed?: string;
}

/** Lets the user choose or take a photo. Null when none was chosen, or when it can't be used and an alert has said so. */
export async function pickPhoto({
  camera = false,
  permissionTitle,
  permissionMessage,
  accept,
  quality = IMAGE_PICKER_OPTIONS.quality,
  square = false,
  tooLarge,
  unnamed = 'photo.jpg',
}: Request): Promise<PickedPhoto | null> {
  const mayPick = await (camera ? requestCameraPermission() : requestPhotoPermission());
  if (!mayPick) {
    Alert.alert(permissionTitle, permissionMessage);
    return null;
  }
  const [asset] = await (camera ? takePhoto : pickImages)({
    ...IMAGE_PICKER_OPTIONS,
    ...(square && { allowsEditing: true, aspect: [1, 1] }),
    quality,
  });
  if (!asset) return null;
  if (tooLarge && (asset.fileSize ?? 0) > MOST_BYTES) {
    Alert.alert(tooLarge);
    return null;
  }

  const name = asset.fileName || fileName(asset.uri) || unnamed;
  const extension = fileExtension(name) || fileExtension(asset.uri);
  // A browser lets the user hand over any file, and has no type for those that it doesn't know. A phone may leave it out.
  const isPicture = asset.mimeType?.startsWith('image/') ?? Platform.OS !== 'web';
  if (!isPicture || (accept && extension && !accept.includes(extension))) {
    const formats = (accept ?? WEB_SAFE_IMAGE_EXTENSIONS).join(translator.t('form.comma')).toUpperCase();
    Alert.alert(
      translator.t('common.unsupportedImageTitle'),
      translator.t('common.unsupportedImageMessage', { formats }),
    );
    return null;
  }
  return { uri: asset.uri, name, type: asset.mimeType || 'image/jpeg' };
}
