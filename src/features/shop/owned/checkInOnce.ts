import type { ApiResponse } from '#/core/apiClient';
import { readDateTime } from '#/core/dateTimeUtils';
import type { RequestError } from '#/core/RequestError';
import type { CheckInResult } from '../types';

/** The service's times have whole seconds. */
const SECOND = 1000;

/** Check-ins of which nobody knows the end, by the code on the ticket. */
const openTries = new Map<string, { from: number; to: number }[]>();

const isUsed = ({ status }: CheckInResult) =>
  status === 'WRONG_TICKET_STATUS' || status === 'WRONG_USER_PRODUCT_STATUS';

/**
 * Lets a guest in whose ticket was used by a try of this phone without an answer. If it was used at any other time,
 * somebody else has come in with the same ticket.
 */
async function attempt(identifier: string, send: () => Promise<ApiResponse<CheckInResult>>) {
  const from = Math.floor(Date.now() / SECOND) * SECOND;
  const tries = openTries.get(identifier) ?? [];
  try {
    const { data, ...response } = await send();
    openTries.delete(identifier);
    const usedAt = readDateTime(data.userProduct?.usedDate)?.getTime() ?? 0;
    const isOwn = isUsed(data) && tries.some((open) => open.from <= usedAt && usedAt <= open.to);
    return { ...response, data: isOwn ? { ...data, status: 'SUCCESS' } : data };
  } catch (error) {
    if (!(error as RequestError).isFinal) openTries.set(identifier, [...tries, { from, to: Date.now() }]);
    throw error;
  }
}

/** Checks a ticket in. A try without an answer is made again at once, before the ticket can get to another door. */
export const checkInOnce: typeof attempt = (identifier, send) =>
  attempt(identifier, send).catch((error: RequestError) => {
    if (error.isFinal) throw error;
    return attempt(identifier, send);
  });
