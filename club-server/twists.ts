import type { MiddlewareHandler } from 'hono';

import type { ClubEnv } from './http';

/** What a test does to a call. Without a status the real answer comes, only later. */
export interface Twist {
  /** Milliseconds to wait, or something to wait for. */
  after?: number | Promise<unknown>;
  /** 0 breaks the connection, as if there were no network. */
  status?: number;
  body?: unknown;
  /** The call is carried out, and its answer gets lost on the way, or is that of `status`. */
  lost?: boolean;
  /** What the real answer holds otherwise: fields by their names, wherever they stand in it. */
  fields?: Record<string, unknown>;
  /** How many calls it holds for; all until it is taken back, when not given. */
  times?: number;
}

export interface SeenRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  /** The fields of a JSON body or of a form. */
  body: Record<string, unknown>;
  /** Those of both that the call has not looked at. */
  unread: string[];
}

/** "GET /user-generals/profile/"; "*" stands for anything. */
export const matches = (call: string, request: string) =>
  new RegExp(`^${call.replace(/[.+?^${}()|[\]\\]/g, '\\$&').replaceAll('*', '.*')}$`).test(request);

export function makeTwists() {
  let twists: { call: string; left: number; twist: Twist }[] = [];

  const apply: MiddlewareHandler<ClubEnv> = async (c, next) => {
    const active = twists.findLast(
      ({ call, left }) => left > 0 && matches(call, `${c.req.method} ${c.req.path}`),
    );
    if (!active) return next();
    active.left -= 1;
    const { after, status, body, lost, fields } = active.twist;
    await (typeof after === 'number' ? new Promise((resolve) => setTimeout(resolve, after)) : after);
    if (fields) {
      await next();
      const answer = JSON.parse(await c.res.text(), (name, value) =>
        Object.hasOwn(fields, name) ? fields[name] : value,
      );
      c.res = Response.json(answer, c.res);
      return undefined;
    }
    if (lost) await next();
    else if (status === undefined) return next();
    if (!status) c.env.incoming.socket.destroy();
    c.res = Response.json(body ?? { message: 'The club is out of order.' }, { status: status || 500 });
    return undefined;
  };

  return {
    apply,
    twist: (call: string, twist: Twist) => {
      const entry = { call, left: twist.times ?? Infinity, twist };
      twists.push(entry);
      /** Takes it back. */
      return () => {
        twists = twists.filter((other) => other !== entry);
      };
    },
  };
}
