import { File } from 'expo-file-system';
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
    const { assets } = await launch(options as ImagePicker.ImagePickerOptions);
    return Promise.all(
      (assets ?? []).map(async (asset) => ({
        uri: asset.type === 'video' ? await underOwnName(asset) : asset.uri,
        fileName: asset.fileName ?? undefined,
        mimeType: asset.mimeType,
        fileSize: asset.fileSize,
      })),
    );
  });

/** From the disk a film is sent under the name that it has there, and the picker's copy has none that says anything. */
async function underOwnName({ uri, fileName }: ImagePicker.ImagePickerAsset): Promise<string> {
  const film = new File(uri);
  if (fileName && fileName !== film.name) {
    const named = new File(film.parentDirectory, fileName);
    // Where that can't be done, the film goes as it is.
    await film.move(named, { overwrite: true }).catch(() => {});
  }
  return film.uri;
}
