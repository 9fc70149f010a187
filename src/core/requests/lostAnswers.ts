import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { isEqual } from '../isEqual';
import { getState } from '../store';
import type { ApiResponse, LossProof } from './apiClient';
import { getWhole } from './getWhole';
import { listOf } from './listOf';
import { RequestError } from './RequestError';

// A change whose answer was lost may have been made. Nobody is told that it failed before the service was asked how
// things stand, and a second try makes nothing twice.

type Send<Answer> = () => Promise<ApiResponse<Answer>>;

const signedIn = () => getState().authentication.instance?.studentId;

const found = <Answer>(data: Answer) => ({ status: 200, data }) as LossProof<Answer>;

/** What comes after a failed try is not done in the name of somebody else, who has signed in meanwhile. */
async function orElse<Answer>(send: Send<Answer>, next: (error: RequestError) => Promise<ApiResponse<Answer>>) {
  const sender = signedIn();
  const response = await send().catch((error: RequestError) => {
    if (signedIn() !== sender) throw error;
    return next(error);
  });
  return response as LossProof<Answer>;
}

/** For what may be told as failed though it was done: whoever tries again does no harm. */
export const orFailed = <Answer>(send: Send<Answer>) => send() as Promise<LossProof<Answer>>;

/**
 * Sends a change. Where that fails, `find` looks for what was meant: if it is there, it is the answer, whichever try
 * has done it.
 */
export const orFound = <Answer>(send: Send<Answer>, find: (error: RequestError) => Promise<Answer | undefined>) =>
  orElse(send, async (error) => {
    const data = await find(error).catch(() => undefined);
    if (data === undefined) throw error;
    return found(data);
  });

/** Sends how something shall be. Said twice it is the same, so a try without an answer is made again at once. */
export const orAgain = <Answer>(send: Send<Answer>) =>
  orElse(send, (error) => {
    if (error.isFinal) throw error;
    return send();
  });

/**
 * Does what can be done only once. A try without an answer is made again at once, and `wasDone` tells by how that is
 * refused whether the first had done it: then there is no other answer than that.
 */
const doOnce = <Answer>(send: Send<Answer>, wasDone: (refusal: RequestError) => boolean) =>
  orElse<Answer | null>(send, (error) => {
    if (error.isFinal) throw error;
    return orFound<Answer | null>(send, async (refusal) => (wasDone(refusal) ? null : undefined));
  });

/**
 * Deletes something: what is gone already is deleted. Who takes themselves out of something may not ask a second time
 * once the first has done it.
 */
export const deleteOnce = (send: Send<unknown>, isLeaving = false) =>
  orFound(
    () => doOnce(send, ({ isGone, isForbidden }) => isGone || (isLeaving && isForbidden)),
    async ({ isGone }) => (isGone ? null : undefined),
  );

interface Attempt<Answer, State> {
  /** Names what is meant, so that the next try of it knows of this one. */
  key: string;
  send: () => Promise<ApiResponse<Answer>>;
  /** How things stand where the change will show. */
  look: () => Promise<State>;
  /** The same before the first try, where the app knows it. */
  before?: State;
  find: (now: State, before: State) => Answer | undefined | Promise<Answer | undefined>;
  /** It can be done several times, so whoever does it again much later means it anew. */
  isRepeatable?: boolean;
}

/** Who may not look may do it all the same. */
function unlessRefused(error: RequestError) {
  if (!error.isFinal) throw error;
  return undefined;
}

/** Tries of which nobody knows the end, with how things stood before them. */
const openTries = new Map<string, { known: unknown; until: number }>();
const SECOND_TRY_MS = 10 * 60_000;

/**
 * `orFound` for what only a comparison can tell, as there may have been something like it before. Where nobody could
 * look after the first try, the next one begins with that.
 */
export async function sendOnce<Answer, State extends object>(attempt: Attempt<Answer, State>) {
  const { send, look, find, isRepeatable } = attempt;
  const sender = signedIn();
  const key = `${sender} ${attempt.key}`;
  const settle = (response: LossProof<Answer>) => {
    openTries.delete(key);
    return response;
  };

  let before = attempt.before;
  const earlier = openTries.get(key);
  if (earlier && Date.now() < earlier.until) {
    before = await look();
    const data = await find(before, earlier.known as State);
    if (data !== undefined) return settle(found(data));
  }
  const known = before ?? (await look().catch(unlessRefused));
  if (signedIn() !== sender) throw new RequestError('Somebody else has signed in, or nobody is');
  return settle(
    await orFound(send, async (error) => {
      if (error.isFinal || !known) return undefined;
      openTries.set(key, { known, until: isRepeatable ? Date.now() + SECOND_TRY_MS : Infinity });
      return find(await look(), known);
    }),
  );
}

interface Creation<Made, Answer> {
  send: () => Promise<ApiResponse<Answer>>;
  /** Where all is listed that stands beside it, or the newest of it. */
  place: string;
  list?: (place: string) => Promise<ApiResponse<Made[]>>;
  /** What the app has seen there, where that is enough to know the new from the old. */
  known?: Made[];
  /** The fields by which it is known there. What is sent has its name in a field that is called the same. */
  id: keyof Made;
  name: keyof Made;
  /** The service's answer to a creation, where that is more than the record. */
  answer?: (made: Made) => Answer;
}

/** Creates something that must not be made twice: what has come under its name since stands in for a lost answer. */
export function createOnce<Made extends object, Answer = Made>(
  values: object,
  { send, place, list = getWhole, known, id, name, answer = (made) => made as never }: Creation<Made, Answer>,
) {
  const nameOf = (record: object) => String(record[name as never] ?? '').trim();
  const createdOf = (record: object): string => record['created' as never];
  return sendOnce({
    key: `${place} ${String(name)}`,
    isRepeatable: true,
    send,
    look: async () => ({ values, records: listOf<Made>((await list(place)).data) }),
    before: known && { values, records: known },
    find: ({ records }, before) => {
      // The app may not have seen all that was there, but nothing new is older than what it has.
      const isNew = (record: Made) =>
        before.records.every((other) => other[id] !== record[id] && !(createdOf(record) < createdOf(other)));
      const made = records.find((record) => nameOf(record) === nameOf(before.values) && isNew(record));
      if (!made || isEqual(before.values, values)) return made && answer(made);
      // Under another name it may be meant as something else, so it is sent all the same.
      const isRenamed = nameOf(before.values) !== nameOf(values);
      showAlert(t(isRenamed ? 'general.info.arrivedBefore' : 'general.info.createdBefore'));
      return isRenamed ? undefined : answer(made);
    },
  });
}
