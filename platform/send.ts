import { File, UploadType } from 'expo-file-system';

import type { FilePart } from './localFile.types';

/** In its memory a phone would hold a film three times: what is a form for a film alone is sent from the disk. */
export function filmIn(form: FormData): { field: string; film: FilePart } | undefined {
  const [first, ...others] = form.entries() as Iterable<[string, string | FilePart]>;
  if (!first || others.length > 0) return undefined;
  const [field, film] = first;
  return typeof film !== 'string' && film.type?.startsWith('video/') ? { field, film } : undefined;
}

/** `fetch`, but for a form that has stayed one. */
export async function send(address: string, init: RequestInit): Promise<Response> {
  const found = init.body instanceof FormData && filmIn(init.body);
  if (!found) return fetch(address, init);
  const { status, headers, body } = await new File(found.film.uri).upload(address, {
    uploadType: UploadType.MULTIPART,
    httpMethod: init.method as 'POST',
    headers: Object.fromEntries(new Headers(init.headers)),
    fieldName: found.field,
    mimeType: found.film.type,
    signal: init.signal ?? undefined,
    // The other kind never fails for want of a connection.
    sessionType: 'foreground',
  });
  return new Response(body || null, { status, headers });
}
