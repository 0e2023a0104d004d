import { serve } from '@hono/node-server';
import { Hono, type MiddlewareHandler } from 'hono';
import { cors } from 'hono/cors';
import { HTTPException } from 'hono/http-exception';

import { registerCalls } from './calls/register';
import type { Club } from './club';
import { readFields, say, type ClubApp, type ClubEnv } from './http';
import { makeTwists, type SeenRequest } from './twists';
import { noteUnread } from './unread';

/** The club keeps the addresses of its files without a host, which only the request knows. */
const addHost: MiddlewareHandler<ClubEnv> = async (c, next) => {
  await next();
  if (!c.res.headers.get('Content-Type')?.startsWith('application/json')) return;
  const text = await c.res.text();
  const { origin } = new URL(c.req.url);
  c.res = new Response(text.replace(/"\/(pictures|files)\//g, `"${origin}/$1/`), c.res);
};

/**
 * Clubs have null where nothing is written, or no field at all, and the app has to bear both. The length of its name
 * decides which, so that a field always comes the same way.
 */
const comesAsNull = (field: string) => field.length % 2 === 1;

const leaveOut: MiddlewareHandler<ClubEnv> = async (c, next) => {
  await next();
  // Files bear their encoding too.
  if (c.res.headers.get('Content-Type') !== 'application/json') return;
  const answer = JSON.parse(await c.res.text(), (name, value) =>
    value === '' ? (comesAsNull(name) ? null : undefined) : value,
  );
  c.res = Response.json(answer, c.res);
};

/** Refusals and what the club says about a write; all of it is written in English. */
const translate: MiddlewareHandler<ClubEnv> = async (c, next) => {
  await next();
  if (c.res.ok && c.req.method === 'GET') return;
  const answer = JSON.parse(await c.res.text(), (_key, value) =>
    typeof value === 'string' ? say(c, value) : value,
  );
  c.res = Response.json(answer, c.res);
};

/** Requests are kept where somebody wants to see them. */
export function clubServer(club: Club, requests?: SeenRequest[]) {
  const app: ClubApp = new Hono<ClubEnv>();
  const { apply, twist } = makeTwists();

  app.onError((error) => {
    if (error instanceof HTTPException) return error.getResponse();
    console.error(error);
    return Response.json({ message: 'The club’s server has made a mistake.' }, { status: 500 });
  });
  app.notFound((c) => c.json({ message: `The club’s server has no ${c.req.method} ${c.req.path}` }, 404));
  app.use(cors({ maxAge: 600 }));
  app.use(addHost);
  app.use(translate);
  app.use(async (c, next) => {
    const { method, path } = c.req;
    const body = await readFields(c);
    const request = { method, path, query: c.req.query(), headers: c.req.header(), body, unread: [] };
    requests?.push(request);
    c.set('request', request);
    await next();
  });
  app.use(apply);
  app.use(leaveOut);
  app.use(noteUnread);
  registerCalls(app, club);

  return { app, twist };
}

/** Starts to listen; port 0 takes any free one. */
export function listen(app: ClubApp, port: number) {
  return new Promise<{ url: string; close: () => Promise<void> }>((resolve, reject) => {
    const server = serve({ fetch: app.fetch, port }, (address) => {
      resolve({
        url: `http://localhost:${address.port}`,
        close: () =>
          new Promise((closed) => {
            server.close(() => closed());
            if ('closeAllConnections' in server) server.closeAllConnections();
          }),
      });
    });
    // A client that comes back to a connection just as it is closed for being idle would find nobody there.
    if ('keepAliveTimeout' in server) server.keepAliveTimeout = 0;
    server.on('error', reject);
  });
}
