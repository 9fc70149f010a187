import { readDateTime } from '#/core/dateTimeUtils';
import type { ApiResponse } from '#/core/requests/apiClient';
import { orAgain } from '#/core/requests/lostAnswers';
import type { RequestError } from '#/core/requests/RequestError';
import { serviceNow } from '#/core/serviceClock';
import type { CheckInResult } from '../types';

/** The service's times have whole seconds. */
const SECOND = 1000;

/** A try can still arrive after it was given up. What was used later than this was used at another door. */
const REACH = 5 * SECOND;

/** When, by this phone's clock, check-ins without an answer began and were given up, by the code on the ticket. */
const openTries = new Map<string, [start: number, end: number][]>();

/** For whoever has seen the guest list since then: it says who is inside, and another with the same ticket is not. */
export const forgetOpenTries = () => openTries.clear();

const isUsed = ({ status }: CheckInResult) =>
  status === 'WRONG_TICKET_STATUS' || status === 'WRONG_USER_PRODUCT_STATUS';

/**
 * Lets a guest in whose ticket was used by a try of this phone without an answer. If it was used at any other time,
 * somebody else has come in with the same ticket.
 */
async function attempt(identifier: string, send: () => Promise<ApiResponse<CheckInResult>>) {
  const start = Date.now();
  const tries = openTries.get(identifier) ?? [];
  try {
    const { data, ...response } = await send();
    openTries.delete(identifier);
    // Only this answer may have told how far the two clocks are apart.
    const usedAt = (readDateTime(data.userProduct?.usedDate)?.getTime() ?? 0) - (serviceNow() - Date.now());
    const isOwn = isUsed(data) && tries.some(([from, to]) => from - SECOND < usedAt && usedAt < to + REACH);
    return { ...response, data: isOwn ? { ...data, status: 'SUCCESS' } : data };
  } catch (error) {
    if (!(error as RequestError).isFinal) openTries.set(identifier, [...tries, [start, Date.now()]]);
    throw error;
  }
}

/** Checks a ticket in. A try without an answer is made again at once, before the ticket can get to another door. */
export const checkInOnce = (identifier: string, send: () => Promise<ApiResponse<CheckInResult>>) =>
  orAgain(() => attempt(identifier, send));

/** Lets a guest out again. Who is outside at the second try was let out by the first. */
export function checkOutOnce(send: () => Promise<ApiResponse<CheckInResult>>) {
  let tries = 0;
  return orAgain(async () => {
    tries++;
    const { data, ...response } = await send();
    const isOut = tries > 1 && data.userProduct?.userProductStatus === 'PAID';
    return { ...response, data: isOut ? { ...data, status: 'SUCCESS' } : data };
  });
}
