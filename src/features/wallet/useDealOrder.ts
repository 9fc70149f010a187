/*
 * Sends an order for one piece of one deal and, when the order comes back, pushes the screen where
 * it is paid. The answer decides which screen that is. A refusal because of a running subscription
 * gets a message of its own, and other errors go to `tellFailure`.
 */
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import type { RequestError } from '#/core/requests/RequestError';
import { tellFailure } from '#/core/requests/tellFailure';
import { useSend } from '#/core/useSend';
import { ZelProductActions } from '#/features/shop/actions';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';

/** Puts a deal on an order of its own and leads to its payment; `popCount` screens lead there so far. */
export function useDealOrder(productOfferId: number, popCount = 0) {
  const navigation = useAppNavigation();
  const offers = useAppSelector(({ productOffer }) => productOffer.items[productOfferId]?.productOffers);
  const [add, adding] = useSend(ZelProductActions.onAddMultipleProductOffersToOrderRequest);

  const tell = (error: RequestError) => {
    if (error.responseStatus === 409 && error.responseCode === 'ACTIVE_SUBSCRIPTION') {
      // Only 1 or 2 is ever passed: three offers within the deal give 2 as well, and none or an
      // unknown deal gives 1.
      const count = (offers?.length ?? 0) > 1 ? 2 : 1;
      showAlert(t('general.text.error'), t('general.error.alreadyActiveSubscription', { count }));
    } else tellFailure(error);
  };
  const addDealToOrder = () =>
    add([{ productOffer: { productOfferId }, quantity: 1 }], {
      onDone: (order) => {
        if (!order) return;
        const { orderId, useSavedCard, savedCard } = order;
        // An order that is to be paid with a saved card but names none goes to the cards first.
        // The pushed screen counts itself, so a `popCount` of 1 becomes 2.
        const needsCard = useSavedCard && !savedCard?.savedCardId;
        navigation.push(needsCard ? 'UserBankCards' : 'BundlerCheckout', { orderId, popCount: popCount + 1 });
      },
      onFailed: tell,
    });

  return { addDealToOrder, adding };
}
