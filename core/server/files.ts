import { apiClient, unreadable } from '@/core/server/api';
import { asRecord, pickArray, pickString } from '@/core/server/readers';
import { translator } from '@/i18n/translator';
import { appendPart, localFile } from '@/platform/localFile';
import type { FilePart, LocalFile } from '@/platform/localFile';

/** A file on the device that is to be sent. */
export interface PickedFile {
  uri: string;
  name?: string;
  type?: string;
}

/** A file that the server keeps. */
export interface UploadedFile {
  name?: string;
  url: string;
}

const EXTENSIONS: Record<string, string> = {
  'image/jpeg': 'jpg',
  'image/jpg': 'jpg',
  'image/png': 'png',
  'image/webp': 'webp',
  'image/heic': 'heic',
  'image/heif': 'heif',
  'image/gif': 'gif',
  'application/pdf': 'pdf',
  'text/plain': 'txt',
  'text/csv': 'csv',
};

/** The server goes by the file's name, so the part always gets one with an extension where that can be told. */
export function filePart(file: PickedFile): FilePart {
  let opened: LocalFile | undefined;
  const local = () => (opened ??= localFile(file.uri));

  const type = file.type || local().type || undefined;
  const name = (file.name || local().name).trim() || 'upload';
  return { uri: file.uri, name: withExtension(name, type), type, bytes: () => local().bytes() };
}

/** A point may stand anywhere in a name: "Dr. Omar" has no extension. */
export const EXTENSION = /\.[a-z0-9]{1,8}$/i;

/** The file's name with the extension of its type, where it has none and the type tells it. */
export function withExtension(name: string, type: string | undefined): string {
  const extension = EXTENSION.test(name) ? '' : extensionOf(type);
  return extension ? `${name}.${extension}` : name;
}

function extensionOf(type = ''): string {
  const plain = type.toLowerCase().split(';', 1).join('').trim();
  return EXTENSIONS[plain] ?? /\/([a-z0-9]{1,8})$/.exec(plain)?.[1] ?? '';
}

/** Adds the file to a form; a picture that is on the server already has no local address and isn't sent again. */
export function appendFile(form: FormData, field: string, file: PickedFile | null | undefined): void {
  if (file?.uri) appendPart(form, field, filePart(file));
}

const CHUNK = 0x1000;

/** The whole file as a "data:" address, for records that hold it inside. */
export async function dataAddress(file: PickedFile): Promise<string> {
  const { type = '', bytes } = filePart(file);
  const content = await bytes().catch(unreadable);
  let text = '';
  for (let from = 0; from < content.length; from += CHUNK) {
    text += String.fromCharCode(...content.subarray(from, from + CHUNK));
  }
  return `data:${type};base64,${btoa(text)}`;
}

/** Stores a file on the server, for records that name it by its address. */
export async function uploadToBlob(file: PickedFile): Promise<UploadedFile> {
  const form = new FormData();
  appendFile(form, 'files', file);
  const answer = await apiClient('/core/azure_blob_upload/', { method: 'POST', onlyAsks: true, body: form });
  const stored = asRecord(pickArray(answer, ['files', 'data', 'results'])[0]);
  const url = pickString(stored, ['url', 'file_url', 'document_url']);
  if (!url) throw new Error(translator.t('failures.noUploadUrl'));
  return { name: file.name || pickString(stored, ['name']), url };
}
