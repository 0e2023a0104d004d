import * as ImagePicker from 'expo-image-picker';

import type { ImagePickOptions, PickedAsset } from './imagePicker.types';

export type { ImagePickOptions, PickedAsset };

export async function requestPhotoPermission(): Promise<boolean> {
  return (await ImagePicker.requestMediaLibraryPermissionsAsync()).granted;
}

export async function requestCameraPermission(): Promise<boolean> {
  return (await ImagePicker.requestCameraPermissionsAsync()).granted;
}

/** The pictures that the user chose from the photo library; none when they cancelled. */
export async function pickImages(options: ImagePickOptions): Promise<PickedAsset[]> {
  return chosen(await ImagePicker.launchImageLibraryAsync(options as ImagePicker.ImagePickerOptions));
}

/** The picture that the user took with the camera; none when they cancelled. */
export async function takePhoto(options: ImagePickOptions): Promise<PickedAsset[]> {
  return chosen(await ImagePicker.launchCameraAsync(options as ImagePicker.ImagePickerOptions));
}

function chosen(result: ImagePicker.ImagePickerResult): PickedAsset[] {
  return (result.assets ?? []).map((asset) => ({
    uri: asset.uri,
    fileName: asset.fileName ?? undefined,
    mimeType: asset.mimeType,
    fileSize: asset.fileSize,
  }));
}
