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

  /** The service's own code for the failure: its body, or the code inside it. */
  get responseCode(): unknown {
    const data = this.response?.data;
    return typeof data === 'object' && data !== null && 'code' in data ? data.code : data;
  }
}
