import { File, Paths } from 'expo-file-system';
import * as Sharing from 'expo-sharing';

import type { SharedFile } from './shareFile.types';

export type { SharedFile };

/** Keeps the file in the cache and opens the system's share sheet for it. */
export async function shareFile({ name, type, content, title }: SharedFile): Promise<void> {
  const file = new File(Paths.cache, name);
  file.write(new Uint8Array(content));
  if (!(await Sharing.isAvailableAsync())) throw new Error('Sharing is not available on this device.');
  await Sharing.shareAsync(file.uri, { dialogTitle: title, mimeType: type });
}
