import { Directory, File, Paths } from 'expo-file-system';
import * as Sharing from 'expo-sharing';

import { translator } from '@/i18n/translator';

import { phoneSheet } from './phoneSheet';
import type { SharedFile } from './shareFile.types';

export type { SharedFile };

const folder = () => new Directory(Paths.cache, 'shared');

/** Opens the system's share sheet for the file. False where there is none. */
export async function shareFile({ name, type, content, title }: SharedFile): Promise<boolean> {
  if (!(await Sharing.isAvailableAsync())) return false;
  try {
    // The app that is chosen may read it much later, when another one of that name has been shared.
    const own = new Directory(folder(), Math.random().toString(36).slice(2));
    own.create({ intermediates: true });
    const file = new File(own, name);
    file.write(new Uint8Array(content));
    await phoneSheet(() => Sharing.shareAsync(file.uri, { dialogTitle: title, mimeType: type }));
    return true;
  } catch (cause) {
    throw new Error(translator.t('failures.notShared'), { cause });
  }
}

/** Not when the sheet closes: the app that was chosen may read the file much later. */
export function deleteSharedFiles(): void {
  try {
    if (folder().exists) folder().delete();
  } catch {
    // The next start tries again.
  }
}
