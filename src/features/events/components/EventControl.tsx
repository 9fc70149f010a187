import { CustomButton, type CustomButtonProps } from '#/components/buttons/CustomButton';
import { StatusText, type StatusTextType } from '#/components/status/StatusText';
import { useAppNavigation } from '#/core/navigation/routes';
import { useClock } from '#/core/useClock';
import { setFollowed } from '#/features/feed/setFollowed';
import { type TextKey, useTranslation } from '#/i18n';
import { eventListControl } from '../eventRules';
import { useEvent } from '../useEvent';

interface Props extends Pick<CustomButtonProps, 'size'> {
  zelEventId: number;
  hidesGuestList: boolean;
  /** A sale that is over is stated; otherwise the button to buy stands there and does nothing. */
  statesClosedSale: boolean;
  /** Where the student's purchases are shown. */
  purchases: 'EntityUserProducts' | 'PaidOrders';
  /** What is said to somebody who has shown interest, and how it and "zelPromoter" look. */
  followsText: TextKey;
  statusType: StatusTextType;
}

/** The one thing that the student can do next about an event, or how it stands. */
export function EventControl({
  zelEventId,
  size,
  hidesGuestList,
  statesClosedSale,
  purchases,
  followsText,
  statusType,
}: Props) {
  const { t } = useTranslation();
  const { push } = useAppNavigation();
  const event = useEvent(zelEventId);
  const control = useClock(() => eventListControl(event, { hidesGuestList }));

  const status = (text: string, type = statusType) => <StatusText type={type} size={size} text={text} />;
  const button = (text: TextKey, onPress: () => void, type?: CustomButtonProps['type']) => (
    <CustomButton type={type} size={size} text={t(text)} onPress={onPress} />
  );
  const closed = (text: TextKey) =>
    statesClosedSale ? (
      status(t(text), 'red')
    ) : (
      <CustomButton disabled type="blue" size={size} text={t('ticket.buyTicket')} />
    );
  const showTickets = () => push('ProductOfferTickets', { name: event.name, zelEventId });

  switch (control) {
    case 'notPublished':
      return status(t('general.info.notPublished'), 'red');
    case 'guestList':
      return button('ticket.showGuestList', () => push('ZelEventTicketsList', { zelEventId }));
    case 'purchases':
      return button('zelProduct.showMyPurchase', () =>
        push(purchases, { entityId: zelEventId, entityType: 'ZEL_EVENT' }),
      );
    case 'promoter':
      return status('zelPromoter');
    case 'soldOut':
      return closed('ticket.outOfStock');
    case 'closed':
      return closed('ticket.salesEnded');
    case 'ahead':
      return button('ticket.showTickets', showTickets, 'blue');
    case 'open':
      return button('ticket.buyTicket', showTickets, 'blue');
    case 'follows':
      return status(t(followsText));
    default:
      return button(
        'general.actions.showInterest',
        () => setFollowed({ entityId: zelEventId, entityType: 'ZEL_EVENT' }),
        'zeltora',
      );
  }
}
