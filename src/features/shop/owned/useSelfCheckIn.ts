import { askBefore } from '#/core/askBefore';
import { tellFailure } from '#/core/requests/tellFailure';
import { useSend } from '#/core/useSend';
import { t } from '#/i18n';
import { ZelProductActions } from '../actions';

interface Ticket {
  identifier?: string;
  productOfferId?: number;
}

/** Lets the holder use a product without an organiser, once and for all: `[checkIn, busy]`. */
export function useSelfCheckIn({ identifier = '', productOfferId = 0 }: Ticket) {
  const [use, busy] = useSend(ZelProductActions.onUseProductRequest);
  const checkIn = () =>
    use(
      { identifier, productOfferIds: [productOfferId] },
      {
        onDone: (answer) => {
          // It may have worked before, and only that answer was lost: the card then says when.
          const isUsed = answer?.status === 'SUCCESS' || answer?.userProduct?.usedDate;
          if (!isUsed) tellFailure(new Error('The product was not checked in'));
        },
      },
    );
  const ask = () =>
    askBefore(
      t('general.text.warning'),
      t('zelProduct.useProductWarning'),
      checkIn,
      t('zelEventTicketsListScren.checkIn'),
    );
  return [ask, busy] as const;
}
