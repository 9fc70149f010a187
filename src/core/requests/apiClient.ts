import { appPlatform } from '#/platform/device';
import { sizeOfFiles } from '#/platform/pictures/upload';
import { settings } from '#/platform/settings';
import { APP_VERSION } from '../appVersion';
import { getCurrentRoute, push } from '../navigation/navigationRef';
import type { RootState } from '../rootState';
import { hearTime } from '../serviceClock';
import { getState } from '../store';
import { isWebPage, RequestError, UPDATE_REQUIRED } from './RequestError';
import { readJson } from './readJson';

export interface ApiResponse<Data> {
  status: number;
  data: Data;
}

declare const isLossProof: unique symbol;

/** For the compiler alone: somebody has said what it means if this answer is lost. What was read is read again. */
export interface LossProof<Data> extends ApiResponse<Data> {
  readonly [isLossProof]: true;
}

interface Options {
  signal?: AbortSignal;
  /** In milliseconds, where nobody can wait as long as for other calls. */
  timeLimit?: number;
  /** An expired sign-in is the answer, and not renewed. */
  asItIs?: boolean;
}

interface Call extends Options {
  method: 'GET' | 'POST' | 'DELETE';
  path: string;
  body?: unknown;
}

/** An open line that says nothing must not lock a screen. */
const TIME_LIMIT = 20_000;
/** What a slow line still takes in a millisecond. Nothing tells how far an upload has come. */
const BYTES_PER_MS = 10;

const isForm = (body: unknown): body is FormData => typeof FormData !== 'undefined' && body instanceof FormData;

/** A picture may also travel as text inside its record. */
const timeFor = (body: unknown) =>
  TIME_LIMIT + (isForm(body) ? sizeOfFiles(body) : typeof body === 'string' ? body.length : 0) / BYTES_PER_MS;

/** The line broke while an answer came. */
class BrokenOff extends RequestError {}

async function attempt(call: Call, headers: Record<string, string>) {
  const { method, path, signal } = call;
  // A text is JSON already: callers quote it themselves.
  const isReady = call.body === undefined || typeof call.body === 'string' || isForm(call.body);
  const body = (isReady ? call.body : JSON.stringify(call.body)) as string | FormData | undefined;
  const controller = new AbortController();
  const abort = () => controller.abort();
  signal?.addEventListener('abort', abort);
  const askedAt = Date.now();
  const timer = setTimeout(abort, call.timeLimit ?? timeFor(body));
  let response: Response | undefined;
  try {
    response = await fetch(`${settings.serviceOrigin}/${path.replace(/^\//, '')}`, {
      method,
      headers: isForm(body) ? headers : { 'Content-Type': 'application/json', ...headers },
      body,
      signal: controller.signal,
    });
    const text = await response.text();
    const { status } = response;
    const data = readBody(text);
    if (!response.ok) throw new RequestError(`${method} ${status}`, { status, data });
    if (status !== UPDATE_REQUIRED) {
      // What had come when the line broke may be handed over as if it were all.
      if (controller.signal.aborted || isPart(response, text, data)) throw new Error('Only a part has come');
      if (isForeign(method, text, data)) throw new RequestError('Not the service answered');
    }
    hearTime(response.headers?.get('date'), askedAt, method === 'GET');
    return { status, data };
  } catch (error) {
    if (error instanceof RequestError) throw error;
    const Failure = response && !controller.signal.aborted ? BrokenOff : RequestError;
    throw new Failure('No answer from the service');
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', abort);
  }
}

/** What is only asked for can be asked for again. */
const transport = (call: Call, headers: Record<string, string>) =>
  attempt(call, headers).catch((error) => {
    if (call.method !== 'GET' || !(error instanceof BrokenOff)) throw error;
    return attempt(call, headers);
  });

/** An answer may be empty, whatever it calls itself, but not where its head has promised more. */
const isPart = ({ headers }: Response, text: string, data: unknown) =>
  text === '' ? Number(headers?.get('content-length')) > 0 : data === text && /^\s*["[{]/.test(text);

function readBody(text: string): unknown {
  try {
    return readJson(text);
  } catch {
    return text;
  }
}

/**
 * Open networks answer anything with a page of their own until one has logged in there. The service may confirm a
 * change with a bare word, but what is asked for always comes as JSON, or not at all.
 */
const isForeign = (method: Call['method'], text: string, data: unknown) =>
  data === text && text !== '' && (method === 'GET' || isWebPage(text));

const bearer = (token: string | null | undefined): Record<string, string> =>
  token ? { Authorization: `Bearer ${token}` } : {};
const appHeaders = { appPlatform, appVersion: APP_VERSION };

/** Sends a call without the student's token or any handling of what comes back: the sign-in itself uses it. */
export const sendPlain = <Data>(path: string, body: unknown) =>
  transport({ method: 'POST', path, body }, {}) as Promise<ApiResponse<Data>>;

type SignInPayload = NonNullable<RootState['authentication']['fbToken']>;

let renewSignIn = async (_: SignInPayload): Promise<string> => {
  throw new RequestError('Nothing renews a sign-in yet');
};

/** Hands over what signs the student in again, unseen, and gives the new token. */
export function setSignInRenewal(renew: typeof renewSignIn) {
  renewSignIn = renew;
}

const renewals = new WeakMap<SignInPayload, Promise<string>>();

/** One renewal serves every call that the expired token failed. */
function renewedToken(payload: SignInPayload) {
  const token = renewals.get(payload) ?? renewSignIn(payload).finally(() => renewals.delete(payload));
  renewals.set(payload, token);
  return token;
}

async function send(call: Call): Promise<ApiResponse<unknown>> {
  const { instance, fbToken } = getState().authentication;
  const token = instance?.authToken;
  try {
    const response = await transport(call, { ...bearer(token), ...appHeaders });
    if (response.status === UPDATE_REQUIRED && getCurrentRoute()?.name !== 'UpdateAppScreen') push('UpdateAppScreen');
    return response;
  } catch (error) {
    if (!(error instanceof RequestError) || error.responseStatus !== 401 || !fbToken || call.asItIs) throw error;
    const now = getState().authentication;
    // Sent again after another sign-in, it would be done in the next student's name.
    if (now.fbToken !== fbToken) throw error;
    const known = now.instance?.authToken;
    // Another call may have fetched a new token while this one was on its way.
    const fresh = known && known !== token ? known : await renewedToken(fbToken).catch(() => null);
    if (!fresh) throw error;
    return transport(call, { ...bearer(fresh), ...appHeaders });
  }
}

export const apiClient = {
  get: <Data = unknown>(path: string, options?: Options) =>
    send({ method: 'GET', path, ...options }) as Promise<LossProof<Data>>,
  post: <Data = unknown>(path: string, body?: unknown, options?: Options) =>
    send({ method: 'POST', path, body, ...options }) as Promise<ApiResponse<Data>>,
  delete: <Data = unknown>(path: string, { data, ...options }: Options & { data?: unknown } = {}) =>
    send({ method: 'DELETE', path, body: data, ...options }) as Promise<ApiResponse<Data>>,
};
