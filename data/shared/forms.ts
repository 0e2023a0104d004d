import { appendFile } from '@/core/server/files';
import type { PickedFile } from '@/core/server/files';

/** Adds the fields that hold something; the server keeps what isn't sent. */
export function appendGiven(
  form: FormData,
  fields: Readonly<Record<string, string | null | undefined>>,
): void {
  for (const [name, text] of Object.entries(fields)) if (text) form.append(name, text);
}

/** Adds the fields that are there at all: an empty one removes what is stored. */
export function appendThere(form: FormData, fields: Readonly<Record<string, string | undefined>>): void {
  for (const [name, text] of Object.entries(fields)) if (text !== undefined) form.append(name, text);
}

/** Null removes the stored picture; without one it stays. */
export function appendPicture(form: FormData, field: string, picture: PickedFile | null | undefined): void {
  if (picture === null) form.append(field, '');
  else appendFile(form, field, picture);
}

/** Multipart forms carry a list as JSON, such as "[3,7]". An empty one is an empty text, which `appendGiven` leaves out. */
export const listText = (list: readonly unknown[]) => (list.length > 0 ? JSON.stringify(list) : '');
