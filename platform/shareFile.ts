import { File, Paths } from 'expo-file-system';
import * as Sharing from 'expo-sharing';

import type { SharedFile } from './shareFile.types';

export type { SharedFile };

/** Keeps the file in the cache and opens the system's share sheet for it. False where there is none. */
export async function shareFile({ name, type, content, title }: SharedFile): Promise<boolean> {
  const file = new File(Paths.cache, name);
  file.write(new Uint8Array(content));
  if (!(await Sharing.isAvailableAsync())) return false;
  await Sharing.shareAsync(file.uri, { dialogTitle: title, mimeType: type });
  return true;
}
