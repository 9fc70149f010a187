import type { RequestError } from '#/core/requests/RequestError';
import { begunIds, begunPayment, type PurchaseKind } from './begunPayments';

const FIRST_WAIT = 1000;
const LONGEST_WAIT = 60_000;
/** The provider may tell the service of a payment later than the app does, but not later than that. */
const TOLD_LATE_MS = 5 * 60_000;

/** What comes of asking the service for something that was paid for. `never`: that can't be had any more. */
export type Claim = 'done' | 'later' | 'never';

/** Who is refused for good has paid in vain only once the service must have heard of the payment. */
export const claimBy = (purchase: string, request: Promise<unknown>) =>
  request.then<Claim, Claim>(
    () => 'done',
    ({ isRefusal, isFinal }: RequestError) => {
      const { since = Date.now() } = begunPayment(purchase) ?? {};
      return isRefusal && isFinal && Date.now() - since > TOLD_LATE_MS ? 'never' : 'later';
    },
  );

/**
 * How the payments of one kind are followed to their end: `[follow, followAll]`. `conclude` does for a purchase what can
 * be done without its buyer, and says how it stands then. As long as its payment is kept, that is done again after ever
 * longer waits: whoever drops an answer loses nothing.
 */
export function followPayments<Standing>(kind: PurchaseKind, conclude: (id: number) => Promise<Standing>) {
  let next: ReturnType<typeof setTimeout> | undefined;
  const goOn = (wait = FIRST_WAIT) => {
    clearTimeout(next);
    if (begunIds(kind).length === 0) return;
    next = setTimeout(() => void followAll(Math.min(2 * wait, LONGEST_WAIT)), wait);
  };
  const followAll = async (wait?: number) => {
    await Promise.all(begunIds(kind).map(conclude));
    goOn(wait);
  };
  const follow = async (id: number) => {
    const standing = await conclude(id);
    goOn();
    return standing;
  };
  return [follow, followAll] as const;
}
