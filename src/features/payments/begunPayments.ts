import { isEqual } from '#/core/isEqual';
import { RequestError } from '#/core/requests/RequestError';
import { untilHeard } from '#/core/requests/untilAnswered';
import type { RootState } from '#/core/rootState';
import { dispatch, getState, signedInId } from '#/core/store';
import { within } from '#/core/within';
import { type TextKey, t } from '#/i18n';
import { getPaymentState } from '#/platform/payments/paymentState';
import type { PaymentOutcome, PaymentState } from '#/platform/payments/payments.types';
import { Refusal } from '#/platform/payments/till';
import { showAlert } from '#/platform/window/alert';
import { PaymentActions } from './actions';
import type { BegunPayment, Standing } from './types';

// A sheet may charge the card and not live to tell. So its payment is kept from before it opens, and its provider is
// asked by the key. `purchase` names what is paid for: "ZEL_MEMBER-12", "ORDER-7".

const PATIENCE_MS = 10_000;

export const begunPayment = (purchase: string, { payment }: RootState = getState()): BegunPayment | undefined =>
  payment.begun[purchase];

const keep = (purchase: string, payment?: BegunPayment) =>
  dispatch(PaymentActions.onKeepPaymentSuccess({ purchase, payment }));

const tellEnd = (textKey: TextKey) => showAlert(t('general.text.error'), t(textKey));

/** What was paid for is bought, or can't be any more. A bad end is told with it, and so only once, whoever finds it. */
export function endPayment(purchase: string, textKey?: TextKey) {
  if (!begunPayment(purchase)) return;
  keep(purchase);
  if (textKey) tellEnd(textKey);
}

/** A newer payment comes before it. */
const isKept = (purchase: string, { key }: BegunPayment) => begunPayment(purchase)?.key === key;

function hear(purchase: string, payment: BegunPayment, state: PaymentState) {
  const kept = begunPayment(purchase);
  if (!kept || !isKept(purchase, payment) || state === 'unpaid' || state === kept.state) return;
  keep(purchase, { ...kept, state, since: Date.now() });
}

/** The last sheet for each purchase. */
const sheets = new Map<string, { isOpen: boolean }>();

export type PurchaseKind = 'ORDER' | 'ZEL_MEMBER';

/** What the signed-in student has begun to pay, by its number; not where the sheet is still open. */
export const begunIds = (kind: PurchaseKind) =>
  Object.entries(getState().payment.begun).flatMap(([purchase, { studentId }]) => {
    const [itsKind, id] = purchase.split('-');
    return itsKind === kind && studentId === signedInId() && !sheets.get(purchase)?.isOpen ? Number(id) : [];
  });

/** What follows on a payment ends with its student's session, as requests do. */
const unlessSignedOut = <Outcome>(studentId: number | undefined, outcome: Outcome) =>
  studentId === signedInId() ? outcome : new Promise<never>(() => {});

/** Opens a payment's sheet, and keeps the payment. One whose sheet never came up has taken nothing. */
export async function watchPayment(purchase: string, begun: BegunPayment, open: () => Promise<PaymentOutcome>) {
  const studentId = signedInId();
  const payment = { ...begun, studentId };
  const before = begunPayment(purchase);
  // The service may go on with the same one.
  const isSame = isEqual(before?.key, payment.key);
  keep(purchase, { ...payment, earlier: isSame ? before?.earlier : before });
  const sheet = { isOpen: true };
  sheets.set(purchase, sheet);
  const outcome = await open().finally(() => {
    sheet.isOpen = false;
  });
  if (outcome === 'paid') hear(purchase, payment, 'paid');
  if (outcome === 'unopened' && isKept(purchase, payment)) keep(purchase, before);
  return unlessSignedOut(studentId, outcome);
}

function asLost(error: unknown): never {
  throw error instanceof Refusal ? error : new RequestError('No answer from the provider');
}

/**
 * What the provider says of a begun payment; `silent` where nobody can tell in time. Nothing while its sheet is open, or
 * where one has opened meanwhile: whoever comes back from the bank to an open sheet has not paid yet.
 */
export async function askProvider(purchase: string): Promise<PaymentState | 'silent' | undefined> {
  const payment = begunPayment(purchase);
  const sheet = sheets.get(purchase);
  if (!payment || sheet?.isOpen) return undefined;
  const studentId = signedInId();
  const answer = untilHeard(() => getPaymentState(payment.key).catch(asLost)).catch(() => undefined);
  const state = (await within(PATIENCE_MS, answer)) ?? 'silent';
  if (sheets.get(purchase) !== sheet || !isKept(purchase, payment)) return undefined;
  if (state !== 'silent') hear(purchase, payment, state);
  return unlessSignedOut(studentId, state);
}

/**
 * What has become of a purchase's payment: its provider's word, and its sheet's where the provider is silent. One that
 * has taken nothing makes way for the one that was open before it. `refused`: its buyer has heard so.
 */
export async function hearOfPayment(
  purchase: string,
): Promise<Extract<Standing, 'paid' | 'refused' | 'pending' | 'unknown'> | undefined> {
  const begun = begunPayment(purchase);
  if (!begun) return undefined;
  if ((await askProvider(purchase)) !== 'unpaid') {
    const kept = begunPayment(purchase);
    return kept && (kept.state ?? 'unknown');
  }
  keep(purchase, begunPayment(purchase)?.earlier);
  const earlier = await hearOfPayment(purchase);
  if (earlier || !begun.state) return earlier;
  tellEnd('stripe.open.refused');
  return 'refused';
}
