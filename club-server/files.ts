import type { Club } from './club';
import { pdf } from './documents/pdf';
import { spreadsheet } from './documents/spreadsheet';

interface StoredFile {
  name: string;
  type: string;
  data: Uint8Array<ArrayBuffer>;
}

const papers = {
  'certificate.pdf': ['Medical certificate', '', 'Fit to play.'],
  'scan.pdf': ['Scan', '', 'No fracture.'],
  'exercises.pdf': ['Exercises', '', 'Figure of eight', 'Two against one', 'Passing in pairs'],
};

/** Where a paper lies that the club has had from the start. */
export const paperAddress = (name: keyof typeof papers) =>
  `/files/${Object.keys(papers).indexOf(name) + 1}/${name}`;

export const seedFiles = () =>
  new Map(
    Object.entries(papers).map(([name, lines], index): [number, StoredFile] => [
      index + 1,
      { name, type: 'application/pdf', data: new Uint8Array(pdf(lines)) },
    ]),
  );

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
