import { File } from 'expo-file-system';

import type { FilePart } from './localFile.types';
import { filmIn } from './send';

const quoted = (name: string) => name.replaceAll('"', '%22').replaceAll('\r', '%0D').replaceAll('\n', '%0A');

/** The largest file besides a film, since a phone holds what it sends three times in its memory. */
export const MOST_MEGABYTES = 50;

/**
 * What is sent of a form; its headers say where its parts end. The phone's own client would write the names of files in
 * percents, and the club would keep them so. Browsers send them as they are.
 */
export async function formBody(form: FormData, headers: Headers): Promise<BodyInit> {
  const found = filmIn(form);
  if (found) {
    if (!new File(found.film.uri).exists) throw new Error('There is no such film any more.');
    return form;
  }
  const boundary = `form-${Math.random().toString(36).slice(2)}`;
  headers.set('Content-Type', `multipart/form-data; boundary=${boundary}`);

  const pieces: Uint8Array[] = [];
  const write = (text: string) => pieces.push(new TextEncoder().encode(text));
  for (const [field, value] of form.entries() as Iterable<[string, string | FilePart]>) {
    write(`--${boundary}\r\nContent-Disposition: form-data; name="${quoted(field)}"`);
    if (typeof value === 'string') {
      write(`\r\n\r\n${value}`);
    } else {
      write(
        `; filename="${quoted(value.name)}"${value.type ? `\r\nContent-Type: ${value.type}` : ''}\r\n\r\n`,
      );
      pieces.push(await value.bytes());
    }
    write('\r\n');
  }
  write(`--${boundary}--\r\n`);

  const body = new Uint8Array(pieces.reduce((length, piece) => length + piece.length, 0));
  let at = 0;
  for (const piece of pieces) {
    body.set(piece, at);
    at += piece.length;
  }
  return body;
}
