/** What a route answers with when it refuses; the app reads the status and the body. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
  ) {
    super(code);
  }
}

export const notFound = () => new Refusal(404, 'NOT_FOUND');
export const forbidden = () => new Refusal(403, 'FORBIDDEN');
export const badRequest = (code: string) => new Refusal(400, code);
export const conflict = (code: string) => new Refusal(409, code);
