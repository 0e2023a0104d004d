import { API_URL } from '@/core/config';
import { extractMessage } from '@/core/server/errorMessage';
import { asRecord } from '@/core/server/readers';
import {
  AnswerLost,
  ApiError,
  ChangeRefused,
  ChangeUnanswered,
  NETWORK_ERROR_STATUS,
  noAnswer,
  request,
  UNSENT,
} from '@/core/server/request';
import { whileUserStays } from '@/core/session/userChange';
import { translator } from '@/i18n/translator';
import { formBody } from '@/platform/formBody';

export {
  AnswerLost,
  ApiError,
  ChangeRefused,
  ChangeUnanswered,
  mayPass,
  NETWORK_ERROR_STATUS,
} from '@/core/server/request';

const READ = 30_000;
const WRITE = 60_000;
const UPLOAD = 300_000;
/** The time for answers that the server has to work out first, such as a plan or an export. */
export const LONG_WORK = 180_000;

export interface RequestOptions extends Omit<RequestInit, 'headers'> {
  /** False sends the request without the user's token. */
  auth?: boolean;
  /** Replace the client's own headers of the same name. */
  headers?: Record<string, string>;
  /** Sent a second time it would make a second record: a lost answer is then told as an `AnswerLost`. */
  addsRecord?: boolean;
  /** Deletes what is there for certain: a 404 is then a failure. */
  mustExist?: boolean;
  /** For what is sent only to get an answer, such as a sign-in: without one nothing is in doubt. */
  onlyAsks?: boolean;
  /** It holds many records: a refusal tells the rows that are wrong. */
  isSheet?: boolean;
  /** How many milliseconds to wait for the answer, where the usual time is too short. */
  timeout?: number;
}

let authToken: string | null = null;
let apiLanguage = 'en';
let expiryFired = false;
let expiryHandler: (() => void) | null = null;

export function setAuthToken(token: string | null): void {
  authToken = token;
}

export function getAuthToken(): string | null {
  return authToken;
}

export function setApiLanguage(code: string): void {
  apiLanguage = code;
}

export function getApiLanguage(): string {
  return apiLanguage;
}

export function setSessionExpiredHandler(handler: (() => void) | null): void {
  expiryHandler = handler;
}

/** Any number of refused requests ends a session once; the next sign-in or sign-out arms it again. */
export function notifySessionExpired(): void {
  if (expiryFired) return;
  expiryFired = true;
  expiryHandler?.();
}

export function resetSessionExpiry(): void {
  expiryFired = false;
}

/** One call to the club's server. Whoever waits for it when the user changes gets an `AbortError`. */
export function apiClient(path: string, options: RequestOptions = {}): Promise<unknown> {
  const { addsRecord, onlyAsks, mustExist, ...request } = options;
  const { method = 'GET' } = request;
  const answer =
    method === 'DELETE' && !mustExist ? call(path, request).catch(ofDeletion) : call(path, request);
  const changes = method !== 'GET' && !onlyAsks;
  return whileUserStays(changes ? answer.catch(ofChange(addsRecord)) : answer);
}

const isMissing = (failure: unknown): boolean => failure instanceof ApiError && failure.status === 404;

/** What is gone is deleted: a browser may have sent it once more by itself, or a colleague was quicker. */
function ofDeletion(failure: unknown): unknown {
  if (isMissing(failure)) return { deleted: true };
  throw failure;
}

/** Null where the club answers that there is none: no score of a match yet, no such page any more. */
export async function ifThere<Answer>(answer: Promise<Answer>): Promise<Answer | null> {
  try {
    return await answer;
  } catch (failure) {
    if (isMissing(failure)) return null;
    throw failure;
  }
}

/** No answer, or one of a server in between that got none itself. */
const UNANSWERED = [NETWORK_ERROR_STATUS, 502, 504];

const ofChange =
  (addsRecord = false) =>
  (failure: unknown): never => {
    if (!(failure instanceof ApiError)) throw failure;
    const { message, status, body } = failure;
    // Many a server stores a new record first, and fails at what follows, such as the e-mail that tells of it.
    const isInDoubt = UNANSWERED.includes(status) || (addsRecord && status === 500);
    const Doubt = addsRecord ? AnswerLost : ChangeUnanswered;
    if (isInDoubt && body !== UNSENT) throw new Doubt(message, status, body);
    throw status === 403 ? new ChangeRefused(message, status, body) : failure;
  };

async function call(path: string, options: RequestOptions): Promise<unknown> {
  const { auth = true, headers: ownHeaders = {}, isSheet, timeout = usualTime(options), ...init } = options;
  const headers = new Headers();
  // A form's content type says where its parts end, which only its sender knows.
  if (!(init.body instanceof FormData)) headers.set('Content-Type', 'application/json');
  headers.set('language', apiLanguage);
  const token = auth ? authToken : null;
  if (token) headers.set('Authorization', `Bearer ${token}`);
  for (const [name, value] of Object.entries(ownHeaders)) headers.set(name, value);

  const sent =
    init.body instanceof FormData ? await formBody(init.body, headers).catch(unreadable) : init.body;
  const { response, content: text } = await request(
    API_URL + path,
    { ...init, body: sent, headers, timeout },
    (answer) => answer.text(),
  );
  const body = readBody(text);
  // A club that is being repaired and a network that wants a sign-in of its own send a page in place of the answer. One
  // that begins as it should and can't be read is half of it.
  if (response.ok && body === text && /^\s*[<{[]/.test(text)) throw noAnswer(text);
  if (response.ok && asRecord(body)?.errors !== true) return body;

  // Judged against the session of now: a token that has been replaced meanwhile says nothing about it.
  const refused = response.status === 401 && token === authToken;
  if (refused && token && isSentIn(headers, token)) notifySessionExpired();
  const message = extractMessage(body, response.status, isSheet ? '' : undefined);
  throw new ApiError(message, response.status, body);
}

/** For files that are read long after they were chosen: somebody has corrected them meanwhile, or cleared them away. */
export function unreadable(): never {
  throw new Error(translator.t('failures.unreadable'));
}

function usualTime({ method = 'GET', body }: RequestOptions): number {
  if (body instanceof FormData) return UPLOAD;
  return method === 'GET' ? READ : WRITE;
}

/** False when the caller's own header named another token. */
function isSentIn(headers: Headers, token: string): boolean {
  return /^bearer\s+(.*)$/i.exec(headers.get('Authorization') ?? '')?.[1] === token;
}

function readBody(text: string): unknown {
  if (text === '') return null;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
