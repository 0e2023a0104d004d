import { getDocumentAsync } from 'expo-document-picker';

import type { PickedAsset } from './imagePicker.types';
import { oneDialog } from './oneDialog';

/** The documents that the user chose, copied to where the app can read them; none when they cancelled. */
export const pickDocuments = (
  options: { types?: string[]; multiple?: boolean } = {},
): Promise<PickedAsset[]> =>
  oneDialog(async () => {
    const { assets } = await getDocumentAsync({
      type: options.types ?? '*/*',
      multiple: options.multiple,
      copyToCacheDirectory: true,
    });
    return (assets ?? []).map(({ uri, name, mimeType, size }) => ({
      uri,
      fileName: name,
      mimeType,
      fileSize: size,
    }));
  });
