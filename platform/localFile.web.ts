import { keptFile } from './browserFiles';

import type { FilePart, LocalFile } from './localFile.types';

export type { FilePart, LocalFile };

/** The name, type and content that the file system has for a file. */
export function localFile(uri: string): LocalFile {
  const file = keptFile(uri);
  const bytes = async () => new Uint8Array(await file.arrayBuffer());
  return { name: file.name, type: file.type, bytes };
}

export function appendPart(form: FormData, field: string, part: FilePart): void {
  // A browser reads the file itself, so nothing is copied into memory here.
  form.append(field, new File([keptFile(part.uri)], part.name, { type: part.type }));
}
