import { namedOne } from '../../answers';
import type { Club } from '../../club';
import { text } from '../../fields';
import { keepFile } from '../../files';
import { needs, refuse, type ClubApp } from '../../http';
import { courtsIn } from '../../words';
import { competitionIn, competitionPath, seesCompetitions } from './oneCompetition';

/** The days of a camp, and the pictures of a competition. */
export function competitionMediaCalls(app: ClubApp, club: Club) {
  app.get(`${competitionPath}sessions/`, needs('Competitions - Calendar'), (c) => {
    const { start, end, from, to, courts, location, sessions } = competitionIn(club, c);
    return c.json({
      start_date: start,
      end_date: end,
      results: sessions.map((session) => ({
        ...session,
        start_time: from,
        end_time: to,
        session_type: 'Training',
        court: namedOne(courtsIn(c, club), courts[0] ?? null),
        location,
        notes: '',
      })),
    });
  });

  app.get(`${competitionPath}media/`, seesCompetitions, (c) => {
    const { images, videos } = competitionIn(club, c);
    return c.json({ images, videos });
  });

  app.post(`${competitionPath}media/`, needs('Competitions - Media'), async (c) => {
    const [competition, body] = [competitionIn(club, c), c.get('body')];
    const next = (rows: { id: number }[]) => Math.max(0, ...rows.map(({ id }) => id)) + 1;
    const keep = async (file: File) => keepFile(club, file.name, file.type, await file.arrayBuffer());

    const photos = [body.file].flat().filter((file) => file instanceof File);
    for (const photo of photos) {
      const { images } = competition;
      competition.images = [...images, { id: next(images), file: await keep(photo) }];
    }
    const video = body.video_file instanceof File ? await keep(body.video_file) : text(body.video);
    if (video) {
      const { videos } = competition;
      competition.videos = [...videos, { id: next(videos), title: text(body.title), video_url: video }];
    }
    if (!photos.length && !video) refuse(400, 'No file was sent.');
    return c.json({}, 201);
  });

  app.delete(`${competitionPath}media/:kind{image|video}/:media/`, needs('Competitions - Media'), (c) => {
    const competition = competitionIn(club, c);
    const gone = Number(c.req.param('media'));
    if (c.req.param('kind') === 'image')
      competition.images = competition.images.filter(({ id }) => id !== gone);
    else competition.videos = competition.videos.filter(({ id }) => id !== gone);
    return c.json({});
  });
}
