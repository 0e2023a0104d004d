import type { Club } from '../../club';
import { list, number, text } from '../../fields';
import { keepFile } from '../../files';
import { found, refuse, type ClubApp } from '../../http';
import { seedDocuments } from '../../seed/documents';
import { insert } from '../../table';
import { openPerson } from '../people/people';

const accepted = /\.(pdf|docx?|png|jpe?g|webp)$/i;
const largest = 10 * 1024 * 1024;

const addDocument = (club: Club, player: number, title: string, type: string, url: string) =>
  insert(club.data(seedDocuments), {
    player,
    title,
    document_type: type,
    document_url: url,
    created_at: club.now().toISOString(),
  });

/** Files a player's paper; gives the reason when it can't be taken. */
export async function keepDocument(club: Club, player: number, file: File): Promise<string | null> {
  if (!accepted.test(file.name)) return 'Only PDF, Word and image files can be stored.';
  if (file.size > largest) return 'The file is larger than 10 MB.';
  addDocument(club, player, file.name, '', keepFile(club, file.name, file.type, await file.arrayBuffer()));
  return null;
}

export function documentCalls(app: ClubApp, club: Club) {
  const path = '/core/player/documents/';

  app.get(path, (c) => {
    const player = openPerson(c, club, c.req.query('player_id'), 'player');
    const own = [...club.data(seedDocuments).values()].filter((document) => document.player === player.id);
    return c.json({ documents: own.reverse() });
  });

  app.post(path, (c) => {
    const player = openPerson(c, club, c.get('body').player_id, 'player');
    const sent = list(c.get('body').documents) as Record<string, unknown>[];
    if (!sent.length || !sent.every((row) => text(row.document_url)))
      refuse(400, 'Send the address of the stored file.');
    const added = sent.map((row) =>
      addDocument(club, player.id, text(row.title), text(row.type), text(row.document_url)),
    );
    return c.json({ documents: added }, 201);
  });

  app.delete(path, (c) => {
    const documents = club.data(seedDocuments);
    const document = found(documents.get(number(c.get('body').document_id) ?? 0), 'document');
    openPerson(c, club, document.player, 'player');
    documents.delete(document.id);
    return c.json({ message: 'The document is deleted.' });
  });
}
