import { File } from 'expo-file-system';

import type { FilePart, LocalFile } from './localFile.types';

export type { FilePart, LocalFile };

/** The name, type and content that the file system has for a file. */
export function localFile(uri: string): LocalFile {
  return new File(uri);
}

export function appendPart(form: FormData, field: string, part: FilePart): void {
  // The phone's form body takes any object that can hand over its bytes.
  form.append(field, part as unknown as Blob);
}
