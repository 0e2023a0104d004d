import type { Club } from '../../club';
import { crest, grounds, initials, portrait } from '../../documents/pictures';
import { scene } from '../../documents/scenes';
import { keepFile, seedFiles } from '../../files';
import { found, refuse, type ClubApp } from '../../http';
import { seedPeople } from '../../seed/people';
import { seedTeams } from '../../seed/sports';

/** Pictures and files, which an image view asks for without a token. */
export function fileCalls(app: ClubApp, club: Club) {
  const picture = (svg: string) =>
    new Response(svg, { headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' } });
  const numberOf = (file: string) => Number(file.replace('.svg', ''));

  // Members and volunteers keep theirs, whoever leaves.
  app.get('/pictures/person/:file', (c) => {
    const people = club.opening().data(seedPeople);
    const person = found(people.get(numberOf(c.req.param('file'))), 'picture');
    return picture(portrait(person.id, person.gender === 'F', person.birthday < '1972'));
  });

  app.get('/pictures/team/:file', (c) => {
    const team = found(club.data(seedTeams).get(numberOf(c.req.param('file'))), 'picture');
    return picture(crest(team.id, initials(team.name)));
  });

  app.get('/pictures/grounds/:file', (c) => picture(grounds(numberOf(c.req.param('file')))));

  app.get('/pictures/crest/:name', (c) => {
    const name = c.req.param('name').replace('.svg', '');
    return picture(crest(name.length * 31 + name.charCodeAt(0), initials(name)));
  });

  app.get('/pictures/scene/:file', (c) => picture(scene(numberOf(c.req.param('file')))));

  app.get('/files/:id/:name', (c) => {
    const { type, data } = found(club.data(seedFiles).get(Number(c.req.param('id'))), 'file');
    return new Response(data, { headers: { 'Content-Type': type || 'application/octet-stream' } });
  });
}

/** Files that records refer to by their address are sent first. */
export function uploadCalls(app: ClubApp, club: Club) {
  app.post('/core/azure_blob_upload/', async (c) => {
    const sent = [c.get('body').files].flat().filter((file) => file instanceof File);
    if (!sent.length) refuse(400, 'No file was sent.');
    const files = sent.map(async (file) => ({
      name: file.name,
      url: keepFile(club, file.name, file.type, await file.arrayBuffer()),
    }));
    return c.json({ files: await Promise.all(files) });
  });
}
