import type { RequestError } from './RequestError';

/** Called exactly once for every request, with either an error or the answer. */
export type RequestCallback<Answer> = (error: RequestError | null, data?: Answer) => void;

export interface RequestAction<Params = unknown, Answer = unknown> {
  type: string;
  params: Params;
  cb?: RequestCallback<Answer>;
}

/** A request without required parameters may be made without any. */
type RequestArguments<Params, Answer> =
  Record<string, never> extends Params
    ? [params?: Params, cb?: RequestCallback<Answer>]
    : [params: Params, cb?: RequestCallback<Answer>];

export interface RequestCreator<Params, Answer, Type extends string = string> {
  (...args: RequestArguments<Params, Answer>): { type: Type; params: Params; cb?: RequestCallback<Answer> };
  type: Type;
}

export interface SuccessCreator<Payload, Params, Type extends string = string> {
  (payload: Payload, params?: Params): { type: Type; payload: Payload; params: Params };
  type: Type;
}

export interface FailureCreator<Params, Type extends string = string> {
  (error: RequestError, params?: Params): { type: Type; error: RequestError; params: Params };
  type: Type;
}

/** Makes a request for code that works with any creator, whose own type asks for parameters only where it has some. */
export const makeRequest = <Params, Answer>(
  create: RequestCreator<Params, Answer>,
  params: unknown,
  cb: RequestCallback<Answer>,
) => (create as unknown as (params: unknown, cb: RequestCallback<Answer>) => { type: string })(params, cb);

function creator<Creator>(type: string, create: (...args: never[]) => unknown) {
  return Object.assign(create, { type }) as unknown as Creator;
}

export const request = <Params = Record<string, never>, Answer = unknown>(type: string) =>
  creator<RequestCreator<Params, Answer>>(type, (params: unknown = {}, cb?: unknown) => ({ type, params, cb }));

/** `params` are those of the request that was answered. */
export const success = <Payload = unknown, Params = unknown>(type: string) =>
  creator<SuccessCreator<Payload, Params>>(type, (payload: unknown, params: unknown = {}) => ({
    type,
    payload,
    params,
  }));

export const failure = <Params = unknown>(type: string) =>
  creator<FailureCreator<Params>>(type, (error: unknown, params: unknown = {}) => ({ type, error, params }));
