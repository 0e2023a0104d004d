import type { ImagePickOptions } from '@/platform/imagePicker';

/** A picture from the device, ready to be sent. */
export interface PickedPhoto {
  uri: string;
  name: string;
  type: string;
}

/** How the app asks for a photo, wherever it does. */
export const IMAGE_PICKER_OPTIONS: ImagePickOptions = {
  mediaTypes: ['images'],
  quality: 0.8,
  preferredAssetRepresentationMode: 'compatible',
};

/** Pictures that every browser shows. */
export const WEB_SAFE_IMAGE_EXTENSIONS: readonly string[] = ['jpg', 'jpeg', 'png', 'webp', 'gif', 'bmp'];

/** The lower-case extension of a file name, path or address; "" when it has none. */
export function fileExtension(file: string): string {
  const name = fileName(file.split(/[?#]/, 1)[0] ?? '');
  const dot = name.lastIndexOf('.');
  return dot > 0 ? name.slice(dot + 1).toLowerCase() : '';
}

export const fileName = (path: string): string => path.slice(path.lastIndexOf('/') + 1);
