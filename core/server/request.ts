import { isCutOff } from '@/platform/cutOff';
import { send } from '@/platform/send';
import { beforeSending } from '@/platform/unsent';

export const NETWORK_ERROR_STATUS = 0;

/** The one failure of server calls. The status is 0 when no answer came, and a 2xx when the answer itself reports errors. */
export class ApiError extends Error {
  override readonly name = 'ApiError';

  constructor(
    message: string,
    readonly status: number,
    readonly body: unknown,
  ) {
    super(message);
  }
}

/** Whether another try may go well: there was no connection, or the server is in trouble or was asked too often. */
export const mayPass = (failure: unknown): boolean =>
  failure instanceof ApiError &&
  ([NETWORK_ERROR_STATUS, 429].includes(failure.status) || failure.status >= 500);

/** Nobody knows whether the club has stored what was sent, and a second one would stand beside the first. */
export class AnswerLost extends ApiError {}

/** Nobody knows it of a change either, but that may be sent again: it makes the same of the record. */
export class ChangeUnanswered extends ApiError {}

/** The club doesn't allow what was sent, and mostly says why. */
export class ChangeRefused extends ApiError {}

/** Stands in the failure of a request that was given up. */
export const TOO_LATE = new Error('There was no answer in time.');

/** Stands in the failure of a request that never left the device: nothing can have come of it. */
export const UNSENT = new Error('There is no connection.');

export function noAnswer(reason: unknown): ApiError {
  const message = 'Could not reach the server. Check your connection and try again.';
  return new ApiError(message, NETWORK_ERROR_STATUS, reason);
}

/** `timeout` is for the whole of it, to the last byte of the answer. */
export type Request = RequestInit & { timeout: number };

/**
 * Cookies would outlive the session, and the token says all that the server needs to know. A browser keeps answers by
 * their address alone: the next user would get those of the last one. Phones do too, on their disk, and don't heed this:
 * Android is told in platform/send.ts, iPhones in scripts/withClub.js.
 */
const PRIVATE = { credentials: 'omit', cache: 'no-store' } as const;

/** Sends a request and reads its answer. It always ends, also on a connection that has died without a word. */
export async function request<Content extends string | ArrayBuffer>(
  address: string,
  { timeout, signal, ...init }: Request,
  read: (response: Response) => Promise<Content>,
): Promise<{ response: Response; content: Content }> {
  const line = new AbortController();
  let hangUp = (_reason: unknown) => {};
  const ended = new Promise<never>((_resolve, reject) => {
    hangUp = (reason) => {
      reject(reason);
      line.abort();
    };
  });
  const timer = setTimeout(() => hangUp(TOO_LATE), timeout);
  signal?.addEventListener('abort', hangUp);
  if (signal?.aborted) hangUp(signal);

  const isUnsent = beforeSending();
  const answer = send(address, { ...init, ...PRIVATE, signal: line.signal }).then(async (response) => {
    const content = await read(response);
    if (isCutOff(response, content)) throw new Error('The connection dropped amid the answer.');
    return { response, content };
  });
  try {
    return await Promise.race([ended, answer]);
  } catch (failure) {
    throw noAnswer(isUnsent() ? UNSENT : failure);
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', hangUp);
  }
}
