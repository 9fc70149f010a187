import { useAppNavigation } from '#/core/navigation/routes';
import { useSteps } from '#/core/useSteps';
import { tellOpenPayment, tellPaymentFailure } from '#/features/payments/takePayment';
import { isUndecided } from '#/features/payments/types';
import { usePaymentSheet } from '#/features/payments/usePaymentSheet';
import { type TextKey, t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import type { PaymentOptionDTO } from '../types';
import { type PaymentEnd, payMembership } from './memberPayment';

/** What each end is worth saying on the page, beyond what the student has heard, and whether that closes with it. */
const ENDS: Partial<Record<PaymentEnd, { textKey?: TextKey; isInfo?: boolean; closes?: boolean }>> = {
  paid: { closes: true },
  awaited: { closes: true, textKey: 'becomeMember.paymentAwaited', isInfo: true },
  gone: { closes: true, textKey: 'becomeMember.nothingToPay' },
  lost: { closes: true },
  unconfirmed: { textKey: 'becomeMember.paymentUnconfirmed' },
  changed: { textKey: 'becomeMember.paymentOptionsChanged', isInfo: true },
};

/**
 * For the screen that pays a membership: it closes once there is nothing left to pay. `chooseAgain` is called where the
 * club no longer offers what was chosen. Whoever leaves before the sheet has opened pays nothing.
 */
export function useMemberPayment(membershipOfferId: number, chooseAgain: () => void) {
  const navigation = useAppNavigation();
  const sheet = usePaymentSheet();

  const [pay, isBusy] = useSteps(async (option?: PaymentOptionDTO, isAnyway?: boolean) => {
    try {
      const end = await payMembership({ membershipOfferId, option, isAnyway, ...sheet });
      if (!end) return;
      const { textKey, isInfo, closes } = ENDS[end] ?? {};
      if (closes && sheet.isWanted()) navigation.goBack();
      if (end === 'changed') chooseAgain();
      if (textKey) showAlert(t(isInfo ? 'general.text.info' : 'general.text.error'), t(textKey));
      if (isUndecided(end)) tellOpenPayment(end, option && (() => void pay(option, true)));
    } catch (error) {
      if (sheet.isWanted()) tellPaymentFailure(error);
    }
  });

  return { pay, isBusy };
}
