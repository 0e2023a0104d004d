import { API_URL } from '@/core/config';
import { asRecord } from '@/core/readers';
import { extractMessage } from '@/core/errorMessage';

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

export interface RequestOptions extends Omit<RequestInit, 'headers'> {
  /** False sends the request without the user's token. */
  auth?: boolean;
  /** Replace the client's own headers of the same name. */
  headers?: Record<string, string>;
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

export async function apiClient(path: string, options: RequestOptions = {}): Promise<unknown> {
  const { auth = true, headers: ownHeaders = {}, ...request } = options;
  const headers = new Headers();
  // A form's content type carries its boundary, which only the HTTP client knows.
  if (!(request.body instanceof FormData)) headers.set('Content-Type', 'application/json');
  headers.set('language', apiLanguage);
  const token = auth ? authToken : null;
  if (token) headers.set('Authorization', `Bearer ${token}`);
  for (const [name, value] of Object.entries(ownHeaders)) headers.set(name, value);

  const response = await fetch(API_URL + path, { ...request, headers }).catch(reportNoAnswer);
  const body = readBody(await response.text());
  if (response.ok && asRecord(body)?.errors !== true) return body;

  // Judged against the session of now: a token that has been replaced meanwhile says nothing about it.
  const refused = response.status === 401 && token === authToken;
  if (refused && token && isSentIn(headers, token)) notifySessionExpired();
  throw new ApiError(extractMessage(body, response.status), response.status, body);
}

export function reportNoAnswer(failure: unknown): never {
  const message = 'Could not reach the server. Check your connection and try again.';
  throw new ApiError(message, NETWORK_ERROR_STATUS, failure);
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
