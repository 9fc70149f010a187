import { useEffect, useRef, useState } from 'react';
import { askBefore } from '#/core/askBefore';
import { ask } from '#/core/requests/ask';
import { tellFailure } from '#/core/requests/tellFailure';
import { ZelProductActions } from '#/features/shop/actions';
import type { CheckInResult, UserProductDTO } from '#/features/shop/types';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { guestName, isExpected, outcomeOf } from './guests';

/** How many more are inside after an answer: none if the ticket was not what the list says, or nobody knows. */
type OnAnswer = (ticket: UserProductDTO, guests: 1 | -1 | 0) => void;

/**
 * Lets guests in, or out again if it was a mistake, once the promoter has confirmed it: `{ confirm, underWay }`, with
 * the ids of the tickets that wait for an answer. By then the list may show others, so this stands above it.
 */
export function useCheckIn(productOfferIds: number[], onAnswer: OnAnswer) {
  const { t } = useTranslation();
  const [underWay, setUnderWay] = useState<number[]>([]);
  const now = useRef({ underWay, onAnswer });
  useEffect(() => {
    now.current = { underWay, onAnswer };
  });

  const hear = (ticket: UserProductDTO, { status = '' }: Partial<CheckInResult> = {}) => {
    const comesIn = isExpected(ticket);
    if (status === 'SUCCESS') return comesIn ? 1 : -1;
    // The service's reasons speak of a code that was scanned, and of guests who come in. A ticket that was handed on
    // has another code than the list knows.
    const reason = status.startsWith('NO_')
      ? t('zelEventTicketsListScren.handedOn')
      : comesIn
        ? t.dynamic(`zelEventTicketsListScren.${status}`)
        : outcomeOf(status) === 'refused' && t('zelEventTicketsListScren.alreadyOut');
    showAlert(reason ? guestName(ticket) : t('general.text.error'), reason || t('general.error.generalBackendError'));
    return 0;
  };
  const send = async (ticket: UserProductDTO) => {
    const { userProductId, identifier = '' } = ticket;
    if (now.current.underWay.includes(userProductId)) return;
    setUnderWay((ids) => [...ids, userProductId]);
    const answer = isExpected(ticket)
      ? ask(ZelProductActions.onUseProductRequest, { identifier, productOfferIds })
      : ask(ZelProductActions.onUnUseProductRequest, { identifier });
    const guests = await answer.then((result) => hear(ticket, result), tellFailure);
    setUnderWay((ids) => ids.filter((id) => id !== userProductId));
    // The guest may be in all the same, and only the answer lost: the list then says so.
    now.current.onAnswer(ticket, guests ?? 0);
  };
  const confirm = (ticket: UserProductDTO) => {
    const comesIn = isExpected(ticket);
    const question = comesIn ? 'zelEventTicketsListScren.useTicket' : 'zelEventTicketsListScren.unUseTicket';
    askBefore(
      t(`${question}.title`),
      t(`${question}.body`, { studentName: guestName(ticket) }),
      () => void send(ticket),
      t(comesIn ? 'zelEventTicketsListScren.checkIn' : 'zelEventTicketsListScren.checkOut'),
    );
  };
  return { confirm, underWay };
}
