import { askForFiles, keepFile } from './browserFiles';

import type { PickedAsset } from './imagePicker.types';

/** The documents that the user chose; none when they cancelled. */
export async function pickDocuments(
  options: { types?: string[]; multiple?: boolean } = {},
): Promise<PickedAsset[]> {
  const files = await askForFiles({ accept: options.types?.join(',') ?? '', multiple: options.multiple });
  return files.map((file) => ({
    uri: keepFile(file),
    fileName: file.name,
    mimeType: file.type || undefined,
    fileSize: file.size,
  }));
}
