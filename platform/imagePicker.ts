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
    return (assets ?? []).map((asset) => ({
      uri: asset.uri,
      fileName: asset.fileName ?? undefined,
      mimeType: asset.mimeType,
      fileSize: asset.fileSize,
    }));
  });
