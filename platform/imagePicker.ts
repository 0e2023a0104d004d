import { File, FileMode } from 'expo-file-system';
import * as ImagePicker from 'expo-image-picker';

import type { ImagePickOptions, PickedAsset } from './imagePicker.types';
import { oneDialog } from './oneDialog';

export type { ImagePickOptions, PickedAsset };

export async function requestPhotoPermission(): Promise<boolean> {
  return (await ImagePicker.requestMediaLibraryPermissionsAsync()).granted;
}

export async function requestCameraPermission(): Promise<boolean> {
  return (await ImagePicker.requestCameraPermissionsAsync()).granted;
}

/** The pictures that the user chose from the photo library; none when they cancelled. */
export const pickImages = (options: ImagePickOptions): Promise<PickedAsset[]> =>
  chosen(ImagePicker.launchImageLibraryAsync, options);

/** The picture that the user took with the camera; none when they cancelled. */
export const takePhoto = (options: ImagePickOptions): Promise<PickedAsset[]> =>
  chosen(ImagePicker.launchCameraAsync, options);

const chosen = (launch: typeof ImagePicker.launchCameraAsync, options: ImagePickOptions) =>
  oneDialog(async (): Promise<PickedAsset[]> => {
    // Without this an iPhone refuses a film that lies only in the cloud.
    const everywhere = { ...options, shouldDownloadFromNetwork: true } as ImagePicker.ImagePickerOptions;
    const { assets } = await launch(everywhere);
    return Promise.all((assets ?? []).map((asset) => (asset.type === 'video' ? film(asset) : photo(asset))));
  });

/**
 * Android makes a JPEG of nearly every photo, and goes on telling the name, type and size of what it was. Those that are
 * sent are the file's own.
 */
function photo({ uri, fileName, mimeType }: ImagePicker.ImagePickerAsset): PickedAsset {
  const file = new File(uri);
  const told = { uri, fileName: fileName ?? undefined, mimeType, fileSize: file.size };
  if (!isJpeg(file)) return told;
  const name = fileName && (/\.jpe?g$/i.test(fileName) ? fileName : `${fileName.replace(EXTENSION, '')}.jpg`);
  return { ...told, fileName: name ?? undefined, mimeType: 'image/jpeg' };
}

const EXTENSION = /\.[a-z0-9]{1,8}$/i;

function isJpeg(file: File): boolean {
  const opened = file.open(FileMode.ReadOnly);
  const [first, second] = opened.readBytes(2);
  opened.close();
  return first === 0xff && second === 0xd8;
}

/** From the disk a film is sent under the name that it has there, and the picker's copy has none that says anything. */
async function film({
  uri,
  fileName,
  mimeType,
  fileSize,
}: ImagePicker.ImagePickerAsset): Promise<PickedAsset> {
  const file = new File(uri);
  if (fileName && fileName !== file.name) {
    const named = new File(file.parentDirectory, fileName);
    // Where that can't be done, the film goes as it is.
    await file.move(named, { overwrite: true }).catch(() => {});
  }
  return { uri: file.uri, fileName: fileName ?? undefined, mimeType, fileSize };
}
