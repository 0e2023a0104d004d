import { askForFiles, keepFile } from './browserFiles';

import type { ImagePickOptions, PickedAsset } from './imagePicker.types';

export type { ImagePickOptions, PickedAsset };

// The file dialog is the permission: a page sees only what the user hands over.

export async function requestPhotoPermission(): Promise<boolean> {
  return true;
}

export async function requestCameraPermission(): Promise<boolean> {
  return true;
}

/** The pictures that the user chose; none when they cancelled. */
export function pickImages(options: ImagePickOptions): Promise<PickedAsset[]> {
  return ask(options, false);
}

/** The picture that the user took with the camera; none when they cancelled. */
export function takePhoto(options: ImagePickOptions): Promise<PickedAsset[]> {
  return ask(options, true);
}

async function ask(options: ImagePickOptions, camera: boolean): Promise<PickedAsset[]> {
  const accept = options.mediaTypes.map((type) => (type === 'videos' ? 'video/*' : 'image/*')).join(',');
  const files = await askForFiles({ accept, camera, multiple: options.allowsMultipleSelection });
  return files.slice(0, options.selectionLimit || undefined).map((file) => ({
    uri: keepFile(file),
    fileName: file.name,
    mimeType: file.type || undefined,
    fileSize: file.size,
  }));
}
