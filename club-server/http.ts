import type { HttpBindings } from '@hono/node-server';
import type { Context, Hono, MiddlewareHandler } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

import { inArabic, type Sentence } from './arabic';
import type { Club } from './club';
import type { Person } from './seed/people';
import { seedRoles } from './seed/roles';
import type { SeenRequest } from './twists';

export interface ClubEnv {
  Bindings: HttpBindings;
  Variables: {
    me: Person;
    /** Whether the person's role grants one of the permissions. */
    may: (...permissions: string[]) => boolean;
    body: Record<string, unknown>;
    request: SeenRequest;
  };
}
export type ClubApp = Hono<ClubEnv>;
export type ClubContext = Context<ClubEnv>;

/** The club's own words, in the language that the app asks for. */
export const say = (c: ClubContext, text: string) =>
  c.req.header('language') === 'ar' ? inArabic(text) : text;

/** Ends the call with an error, in the form that the club's server gives errors. */
export function refuse(
  status: ContentfulStatusCode,
  message: Sentence | '',
  more: Record<string, unknown> = {},
): never {
  throw new HTTPException(status, { res: Response.json({ message, ...more }, { status }) });
}

/** Refuses the call when fields have a problem; those without one say nothing. */
export function check(problems: Record<string, Sentence | '' | false | null | undefined>) {
  const errors = Object.entries(problems).flatMap(([field, problem]) =>
    problem ? [[field, [problem]]] : [],
  );
  if (errors.length) refuse(400, '', { errors: Object.fromEntries(errors) });
}

export const blank = 'This field may not be blank.';

export function found<Row>(row: Row | null | undefined, what = 'record'): Row {
  return row ?? refuse(404, `This ${what} no longer exists.`);
}

/** Lets the call through when the person's role grants one of the permissions. */
export const needs =
  (...permissions: string[]): MiddlewareHandler<ClubEnv> =>
  async (c, next) => {
    if (!c.get('may')(...permissions)) refuse(403, 'You do not have permission to perform this action.');
    await next();
  };

export const signedIn =
  (club: Club): MiddlewareHandler<ClubEnv> =>
  async (c, next) => {
    const token = /^Bearer (.+)$/.exec(c.req.header('Authorization') ?? '')?.[1] ?? '';
    const me = club.personOf(token) ?? refuse(401, 'Your session has ended. Please sign in again.');
    c.set('me', me);
    c.set('may', (...permissions) => {
      const granted = club.data(seedRoles).get(me.role)?.permissions;
      return permissions.some((name) => granted?.has(name));
    });
    await next();
  };

/** The fields that were sent, from JSON and forms alike. A field that a form repeats is a list. */
export async function readFields(c: ClubContext): Promise<Record<string, unknown>> {
  const type = c.req.header('Content-Type') ?? '';
  if (type.startsWith('multipart/form-data')) return c.req.parseBody({ all: true });
  const text = await c.req.text();
  if (!text) return {};
  try {
    return { ...JSON.parse(text) };
  } catch {
    return refuse(400, 'The request is not valid JSON.');
  }
}
