import { t } from '#/i18n';
import { showAlert } from '#/platform/alert';
import type { ApiResponse } from './apiClient';
import { getWhole } from './getWhole';
import { listOf } from './listOf';
import type { RequestError } from './RequestError';

// A change whose answer was lost may have been made. Whoever is told that it failed tries again, and that must do no harm.

/**
 * Deletes something: what is gone already is deleted, and a try without an answer is made again at once. Who takes
 * themselves out of something may not ask a second time once the first has done it.
 */
export async function deleteOnce(
  send: () => Promise<ApiResponse<unknown>>,
  isLeaving = false,
): Promise<ApiResponse<unknown>> {
  const tryIt = (isDone: (error: RequestError) => boolean) =>
    send().catch((error: RequestError) => {
      if (!isDone(error)) throw error;
      return { status: 200, data: null };
    });
  return tryIt(({ isGone }) => isGone).catch((error: RequestError) => {
    if (error.isFinal) throw error;
    return tryIt(({ isGone, isForbidden }) => isGone || (isLeaving && isForbidden));
  });
}

interface Creation<Made> {
  send: () => Promise<ApiResponse<Made>>;
  /** Where all is listed that stands beside it. */
  place: string;
  list?: (place: string) => Promise<ApiResponse<Made[]>>;
  /** The fields by which it is known there. What is sent has its name in a field that is called the same. */
  id: keyof Made;
  name: keyof Made;
}

/** Creations of which nobody knows the end, with what stood there before the first try. */
const openTries = new Map<string, { values: object; known: unknown[] }>();

/**
 * Creates something that must not be made twice. After a try without an answer, what has come under its name stands in
 * for the answer: at once, or at the next try where nobody could tell before.
 */
export async function createOnce<Made extends object>(
  values: object,
  { send, place, list = getWhole, id, name }: Creation<Made>,
): Promise<ApiResponse<Made>> {
  const nameOf = (record: object) => String(record[name as never]).trim();
  const key = `${place} ${nameOf(values)}`;
  const listAll = async () => listOf<Made>((await list(place)).data);
  const find = async (known: unknown[]) =>
    (await listAll()).find((record) => nameOf(record) === nameOf(values) && !known.includes(record[id]));
  const settle = (response: ApiResponse<Made>) => {
    openTries.delete(key);
    return response;
  };

  const earlier = openTries.get(key);
  const late = earlier && (await find(earlier.known));
  if (late) {
    if (JSON.stringify(earlier.values) !== JSON.stringify(values)) showAlert(t('general.info.createdBefore'));
    return settle({ status: 200, data: late });
  }
  const known = earlier?.known ?? (await listAll()).map((record) => record[id]);
  try {
    return settle(await send());
  } catch (error) {
    if ((error as RequestError).isFinal) throw error;
    openTries.set(key, { values, known });
    const made = await find(known).catch(() => undefined);
    if (!made) throw error;
    return settle({ status: 200, data: made });
  }
}
