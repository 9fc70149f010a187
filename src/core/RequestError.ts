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

  /** The service has looked at what it was asked and said no. Without an answer, or a valid sign-in, it has not. */
  get isRefusal() {
    const status = this.responseStatus ?? 0;
    return status >= 400 && status !== 401;
  }

  /** The service's own code for the failure: its body, or the code inside it. */
  get responseCode(): unknown {
    const data = this.response?.data;
    return typeof data === 'object' && data !== null && 'code' in data ? data.code : data;
  }
}
