import { Directory, File, Paths } from 'expo-file-system';
import * as Sharing from 'expo-sharing';

import type { SharedFile } from './shareFile.types';

export type { SharedFile };

const folder = () => new Directory(Paths.cache, 'shared');

/** Opens the system's share sheet for the file. False where there is none. */
export async function shareFile({ name, type, content, title }: SharedFile): Promise<boolean> {
  folder().create({ idempotent: true });
  const file = new File(folder(), name);
  file.write(new Uint8Array(content));
  if (!(await Sharing.isAvailableAsync())) return false;
  await Sharing.shareAsync(file.uri, { dialogTitle: title, mimeType: type });
  return true;
}

/** Not when the sheet closes: the app that was chosen may read the file much later. */
export function deleteSharedFiles(): void {
  try {
    if (folder().exists) folder().delete();
  } catch {
    // The next start tries again.
  }
}
