import type { Club } from './club';
import { spreadsheet } from './documents/spreadsheet';

interface StoredFile {
  name: string;
  type: string;
  data: Uint8Array<ArrayBuffer>;
}

export const seedFiles = () => new Map<number, StoredFile>();

/** Keeps a file and gives its address; the host is added when an answer leaves. */
export function keepFile(club: Club, name: string, type: string, data: Uint8Array | ArrayBuffer): string {
  const files = club.data(seedFiles);
  const id = files.size + 1;
  files.set(id, { name, type, data: new Uint8Array(data) });
  return `/files/${id}/${encodeURIComponent(name)}`;
}

/** Keeps a table, the first row of which names its columns. */
export const keepSheet = (club: Club, name: string, title: string, rows: string[][]): string =>
  keepFile(
    club,
    `${name}.xlsx`,
    'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
    spreadsheet(title, rows),
  );

/** Keeps the file of a form field; an empty text removes the old one, no field leaves it as it is. */
export async function sentFile(club: Club, field: unknown, old: string | null): Promise<string | null> {
  if (field instanceof File) return keepFile(club, field.name, field.type, await field.arrayBuffer());
  return field === '' || field === null ? null : old;
}
