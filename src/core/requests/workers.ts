import { type FailureCreator, failure, type RequestCreator, type SuccessCreator } from './actions';
import type { ApiResponse, LossProof } from './apiClient';
import type { Policy } from './requestPolicies';

export interface WorkerContext {
  /** Fires when the request gives way to a newer one, or at a sign-out. */
  signal: AbortSignal;
}

// biome-ignore lint/suspicious/noExplicitAny: any creator of any request
type AnyRequest = RequestCreator<any, any>;
type ParamsOf<Creator> = Creator extends RequestCreator<infer Params, infer _Answer> ? Params : never;
type PayloadOf<Actions, Key> = Key extends `${infer Name}Request`
  ? `${Name}Success` extends keyof Actions
    ? Actions[`${Name}Success`] extends SuccessCreator<infer Payload, infer _Params>
      ? Payload
      : unknown
    : unknown
  : unknown;

type Send<Params, Response> = (params: Params, context: WorkerContext) => Promise<Response>;

interface Targeted<Params> {
  /**
   * What the request is about, where its parameters' ids don't say it. Changes to one target are sent one after
   * another, and of reads of one target the newest counts: `({ chatGroup }) => chatGroup.chatGroupId`.
   */
  target?: (params: Params) => unknown;
  /** What it showed at once is left to its slice when it fails, as with a message that can be sent again. */
  staysWhenFailed?: boolean;
}

/** A change says what a lost answer means, in one of the ways of `lostAnswers.ts`. The runner repeats wishes itself. */
type Sending<Params, Data> =
  | { policy?: 'change'; send: Send<Params, LossProof<Data>> }
  /** How it overlaps with others, where its name does not say so. */
  | { policy: Exclude<Policy, 'change'>; send: Send<Params, ApiResponse<Data>> };

interface Plain {
  payload?: undefined;
}

interface Detailed<Params, Payload> {
  /** What the slices and the caller get, where that is not the bare answer. */
  payload: (data: never, params: Params, response: ApiResponse<unknown>) => Payload;
}

type Worker<Params, Payload> =
  | Send<Params, LossProof<Payload>>
  | (Targeted<Params> & Sending<Params, Payload> & Plain)
  | (Targeted<Params> & Sending<Params, unknown> & Detailed<Params, Payload>);

export interface Route extends Targeted<unknown> {
  type: string;
  policy?: Policy;
  send: Send<unknown, ApiResponse<unknown>>;
  payload?: (data: unknown, params: unknown, response: ApiResponse<unknown>) => unknown;
  success?: SuccessCreator<unknown, unknown>;
  failure?: FailureCreator<unknown>;
}

/**
 * The workers of one action group: one REST call a request. The success and failure that follow are found by name in
 * the same group, so a worker never names them.
 */
export function workers<Actions extends object>(
  actions: Actions,
  table: {
    [Key in keyof Actions as Actions[Key] extends AnyRequest ? Key : never]?: Worker<
      ParamsOf<Actions[Key]>,
      PayloadOf<Actions, Key>
    >;
  },
): Route[] {
  const creators = actions as Record<string, AnyRequest & SuccessCreator<unknown, unknown> & FailureCreator<unknown>>;
  return Object.entries(table as Record<string, Worker<unknown, unknown>>).map(([name, worker]) => ({
    type: creators[name].type,
    ...(typeof worker === 'function' ? { send: worker } : worker),
    success: creators[name.replace(/Request$/, 'Success')],
    // By its failure a change is taken back, whether a slice has more to do then or not.
    failure:
      creators[name.replace(/Request$/, 'Failure')] ?? failure(creators[name].type.replace(/REQUEST$/, 'FAILURE')),
  })) as Route[];
}
