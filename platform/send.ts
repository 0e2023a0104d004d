import { File, UploadType } from 'expo-file-system';

import type { FilePart } from './localFile.types';

/** In its memory a phone would hold a film three times: what is a form for a film alone is sent from the disk. */
export function filmIn(form: FormData): { field: string; film: FilePart } | undefined {
  const [first, ...others] = form.entries() as Iterable<[string, string | FilePart]>;
  if (!first || others.length > 0) return undefined;
  const [field, film] = first;
  return typeof film !== 'string' && film.type?.startsWith('video/') ? { field, film } : undefined;
}

/** `fetch`, but for a form that has stayed one. Of how answers may be kept Android hears by the header alone. */
export async function send(address: string, init: RequestInit): Promise<Response> {
  const headers = new Headers(init.headers);
  headers.set('Cache-Control', 'no-store');
  const found = init.body instanceof FormData && filmIn(init.body);
  if (!found) return fetch(address, { ...init, headers });
  const answer = await new File(found.film.uri).upload(address, {
    uploadType: UploadType.MULTIPART,
    httpMethod: init.method as 'POST',
    headers: Object.fromEntries(headers),
    fieldName: found.field,
    mimeType: found.film.type,
    signal: init.signal ?? undefined,
    // The other kind never fails for want of a connection.
    sessionType: 'foreground',
  });
  return new Response(answer.body || null, answer);
}
