/** Stands in the service's place, and says nothing for it: the login of an open network, or a server that is down. */
export const isWebPage = (body: unknown) => String(body).trimStart().startsWith('<');

/** By this status the service asks for a newer app. */
export const UPDATE_REQUIRED = 299;

export type FailedOutcome = 'failed' | 'gone' | 'forbidden';

/** Of anything that was thrown. */
export const outcomeOf = (error: unknown): FailedOutcome => (error instanceof RequestError ? error.outcome : 'failed');

/** The service could do what it was asked, and the student may ask for it, but it doesn't. */
export const isRefused = (error: unknown) =>
  error instanceof RequestError && error.outcome === 'failed' && error.isRefusal && error.isFinal;

/** What a failed request reports. `response` is there only when the service answered. */
export class RequestError extends Error {
  readonly response?: { status: number; data: unknown };

  constructor(message: string, response?: { status: number; data: unknown }) {
    super(message);
    this.name = 'RequestError';
    this.response = response;
  }

  get responseStatus() {
    return this.response?.status;
  }

  /** What the service itself has answered with, or 0. */
  get ownStatus() {
    return isWebPage(this.response?.data) ? 0 : (this.responseStatus ?? 0);
  }

  /** The service has looked at what it was asked and said no. Without an answer, or a valid sign-in, it has not. */
  get isRefusal() {
    return this.ownStatus >= 400 && this.ownStatus !== 401;
  }

  /** The app is too old to be listened to, and its student already on the page that says so. */
  get asksForUpdate() {
    return this.responseStatus === UPDATE_REQUIRED;
  }

  /** It has said no, and would again. After any other failure it may have done what it was asked. */
  get isFinal() {
    return this.asksForUpdate || (this.ownStatus >= 400 && this.ownStatus < 500);
  }

  /** The service knows nothing of what it was asked about. */
  get isGone() {
    return this.ownStatus === 404;
  }

  /** The service keeps what it was asked about from this student, or does so now. */
  get isForbidden() {
    return this.ownStatus === 403;
  }

  /** What a person is told of it, and whether another try can help: it can after `failed` alone. */
  get outcome(): FailedOutcome {
    if (this.isGone) return 'gone';
    return this.isForbidden ? 'forbidden' : 'failed';
  }

  /** The service's own code for the failure: its body, or the code inside it. */
  get responseCode(): unknown {
    const data = this.response?.data;
    if (isWebPage(data)) return undefined;
    return typeof data === 'object' && data !== null && 'code' in data ? data.code : data;
  }
}

/**
 * An app that is too old was not listened to, though the status says success: what it asked to be done has not
 * happened, and without a body nothing was read either.
 */
export function heard<Response extends { status: number; data: unknown }>(response: Response, isChange = true) {
  if (response.status === UPDATE_REQUIRED && (isChange || !response.data)) {
    throw new RequestError('The service asks for a newer app', response);
  }
  return response;
}
