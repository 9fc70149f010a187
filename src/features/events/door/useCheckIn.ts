import type { RequestError } from '#/core/requests/RequestError';
import { tellFailure } from '#/core/requests/tellFailure';
import { useSend } from '#/core/useSend';
import { ZelProductActions } from '#/features/shop/actions';
import type { CheckInResult, UserProductDTO } from '#/features/shop/types';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { guestName, isExpected, outcomeOf } from './guests';

interface Door {
  /** The offers whose tickets count. */
  productOfferIds: number[];
  /** One guest more inside, or one less. */
  onLetIn: (guests: 1 | -1) => void;
  /** The ticket was not what the list says: somebody else was quicker. */
  onOutdated: () => void;
}

/** Lets a guest in, or out again if it was a mistake, once the promoter has confirmed it. */
export function useCheckIn(ticket: UserProductDTO, { productOfferIds, onLetIn, onOutdated }: Door) {
  const { t } = useTranslation();
  const [use, using] = useSend(ZelProductActions.onUseProductRequest);
  const [unUse, unUsing] = useSend(ZelProductActions.onUnUseProductRequest);
  const { identifier = '' } = ticket;
  const comesIn = isExpected(ticket);

  const hear = ({ status = '' }: Partial<CheckInResult> = {}) => {
    if (status === 'SUCCESS') return onLetIn(comesIn ? 1 : -1);
    // The service's reasons speak of a code that was scanned, and of guests who come in. A ticket that was handed on
    // has another code than the list knows.
    const reason = status.startsWith('NO_')
      ? t('zelEventTicketsListScren.handedOn')
      : comesIn
        ? t.dynamic(`zelEventTicketsListScren.${status}`)
        : outcomeOf(status) === 'refused' && t('zelEventTicketsListScren.alreadyOut');
    showAlert(reason ? guestName(ticket) : t('general.text.error'), reason || t('general.error.generalBackendError'));
    onOutdated();
  };
  // The guest may be in all the same, and only the answer lost: the list then says so.
  const onFailed = (error: RequestError) => {
    tellFailure(error);
    onOutdated();
  };
  const send = () => (comesIn ? use : unUse)({ identifier, productOfferIds }, { onDone: hear, onFailed });
  const ask = comesIn ? 'zelEventTicketsListScren.useTicket' : 'zelEventTicketsListScren.unUseTicket';
  const confirm = () =>
    showAlert(t(`${ask}.title`), t(`${ask}.body`, { studentName: guestName(ticket) }), [
      { text: t('general.actions.cancel'), style: 'cancel' },
      {
        text: t(comesIn ? 'zelEventTicketsListScren.checkIn' : 'zelEventTicketsListScren.checkOut'),
        style: 'destructive',
        onPress: send,
      },
    ]);
  return { confirm, comesIn, isBusy: using || unUsing };
}
