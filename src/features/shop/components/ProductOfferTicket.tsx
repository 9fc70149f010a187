/*
 * Draws a ticket offer as a card over the blurred picture of its event, with sales information,
 * the event's name and date, and one main control. Offer and event are both read from the store,
 * the event through the entity id of the offer, so the card can be drawn before either has
 * arrived. The state of the sale and the props together decide what the control is and whether it
 * can be pressed. In edit mode a veil lies over the card and takes the presses in place of the
 * controls beneath.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { BUTTON_SIZE } from '#/components/buttons/buttonTypes';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CustomStripe } from '#/components/cards/CustomStripe';
import { BasicImage } from '#/components/images/BasicImage';
import { StatusText } from '#/components/status/StatusText';
import { CustomText } from '#/components/text/CustomText';
import { ReadMoreText } from '#/components/text/ReadMoreText';
import { color } from '#/components/theme';
import { getEventDateFromDTString } from '#/core/dateTimeUtils';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useClock } from '#/core/useClock';
import type { StoredEvent } from '#/features/events/types';
import { TicketFormButton } from '#/features/organiser/questions/components/TicketFormButton';
import { useTranslation } from '#/i18n';
import { shareTicketLink } from '../shareTicketLink';
import { ticketSale } from '../ticketSales';
import type { StoredOffer } from '../types';
import { EditVeil } from './EditVeil';
import { TicketSalesLine } from './TicketSalesLine';

/**
 * Passing onEdit is what switches the card to edit mode. onBuyProductOffer replaces the navigation
 * but not the conditions: the button is still disabled when the sale is over.
 */
interface Props {
  productOfferId: number;
  /** While the promoters edit their tickets, all that a press does. */
  onEdit?: () => void;
  /** In place of the way to the cart. */
  onBuyProductOffer?: () => void;
  /** It is the one that was chosen. */
  selectedActionButton?: boolean;
  /** Lets the event's promoters say what its buyers are asked. */
  allowEdit?: boolean;
}

/**
 * Shared empty objects stand in for an offer or event that isn't in the store, so that fields can
 * be read without checks and the reference stays the same between renders.
 */
const NO_OFFER: Partial<StoredOffer> = {};
const NO_EVENT: Partial<StoredEvent> = {};

/** A kind of ticket to an event, with the way to buy it. */
export function ProductOfferTicket(props: Props) {
  const { productOfferId, onEdit, onBuyProductOffer, selectedActionButton = false, allowEdit = false } = props;
  const isEdit = Boolean(onEdit);
  const { t, language } = useTranslation();
  const { push } = useAppNavigation();
  const offer = useAppSelector(({ productOffer }) => productOffer.items[productOfferId]) ?? NO_OFFER;
  // Without an entity id the lookup goes to 0, and an event that isn't found there becomes the
  // empty one.
  const event = useAppSelector(({ zelEvent }) => zelEvent.items[offer.entityId ?? 0]) ?? NO_EVENT;
  // The sale can end by time alone, with no change in the store, so the answer is worked out
  // through the clock hook. Ended and sold out count as over; other states leave the buy button
  // enabled.
  const isOver = useClock(() => ['ended', 'soldOut'].includes(ticketSale(offer)));
  const { label, price = 0, productBase, hasCustomStripe, stripeColor, stripeText, webSales } = offer;
  // Trimmed so that a description of nothing but spaces becomes empty and takes up no room below.
  const description = productBase?.description?.trim();
  const { name, eventDate, eventImage } = event;

  // The default way to buy: it opens the order form for this offer as a modal.
  const buy = () => push('AddProductToOrder', { productOfferId, isModal: true });
  // The order of the cases matters: a chosen ticket shows its mark even if it is sold on the web,
  // and a web ticket is shared and not bought here.
  const control = () => {
    if (selectedActionButton) {
      return <StatusText type="whiteAction" iconType="check" text={t('general.text.selected')} />;
    }
    // Sharing is disabled by edit mode alone. A sale that is over dims the card, but the link can
    // still be shared.
    if (webSales) {
      return (
        <CustomButton
          type="whiteAction"
          text={t('zelTicket.shareTicketLink')}
          disabled={isEdit}
          onPress={() => shareTicketLink(productOfferId, name)}
        />
      );
    }
    // The visible text names just the price, so the spoken label adds what the button does and for
    // which ticket. A price of 0, which is also the default for an offer not loaded yet, uses the
    // text without a price.
    return (
      <CustomButton
        type="whiteAction"
        text={price > 0 ? t('productOffer.ticketPrice', { price }) : t('productOffer.ticketNoPrice')}
        accessibilityLabel={`${t('ticket.buyTicket')}: ${label}`}
        disabled={isOver || isEdit}
        onPress={onBuyProductOffer ?? buy}
      />
    );
  };

  // The layers are drawn from back to front: picture, tint, content, ribbon and veil. The veil has
  // to come last to lie over the buttons. Only the content is dimmed, so picture and ribbon keep
  // their strength when the sale is over.
  return (
    <View style={styles.card}>
      <BasicImage pictureUrl={eventImage?.default} resizeMode="cover" blurRadius={5} style={StyleSheet.absoluteFill} />
      <LinearGradient
        colors={['rgba(7, 152, 237, 0.4)', 'rgba(7, 152, 237, 0.85)']}
        style={[StyleSheet.absoluteFill, styles.veil]}
      />
      <View style={[styles.content, (isOver || isEdit) && { opacity: 0.6 }]}>
        <View style={[styles.offer, hasCustomStripe && styles.besideRibbon]}>
          <CustomText
            bold
            size="large"
            numberOfLines={2}
            color={color.white}
            style={hasCustomStripe && styles.besideRibbonTop}
          >
            {label}
          </CustomText>
          {Boolean(description) && (
            <ReadMoreText
              numberOfLines={4}
              color={color.white}
              showMoreColor={color.white}
              showMoreBold
              showMoreTextAlign="left"
            >
              {description}
            </ReadMoreText>
          )}
          <TicketSalesLine productOfferId={productOfferId} />
        </View>
        {Boolean(name || eventDate) && (
          <View style={styles.event}>
            <View style={styles.name}>
              <CustomText size="small" color={color.white}>
                Event
              </CustomText>
              <CustomText bold numberOfLines={1} color={color.white}>
                {name}
              </CustomText>
            </View>
            <View>
              <CustomText size="small" color={color.white}>
                {t('ticket.eventDate')}
              </CustomText>
              <CustomText bold color={color.white}>
                {getEventDateFromDTString(eventDate ?? '', false, language)}
              </CustomText>
            </View>
          </View>
        )}
        <View style={styles.controls}>
          <View style={styles.side} />
          {control()}
          <View style={styles.side}>
            {allowEdit && event.loggedInUserIsPromoter && (
              <TicketFormButton productOfferId={productOfferId} disabled={isEdit} />
            )}
          </View>
        </View>
      </View>
      {hasCustomStripe && <CustomStripe stripeColor={stripeColor} stripeText={stripeText} />}
      {onEdit && <EditVeil name={label} onPress={onEdit} />}
    </View>
  );
}

/**
 * The two sides of the control row have the same fixed width, and the left one is empty, so the
 * main control stays centred whether or not the form button is shown on the right. Beside a ribbon
 * the title keeps clear by 45 + 35 = 80, while the rest of that block keeps clear by 45. The card
 * clips the picture and the ribbon to its round corners.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 15, overflow: 'hidden' },
  veil: { backgroundColor: 'rgba(1,1,1,0.6)' },
  content: { gap: 10, padding: 15 },
  offer: { gap: 10 },
  // As high as the ribbon reaches down: what comes below has the whole width.
  besideRibbon: { minHeight: 90, marginRight: 45, justifyContent: 'space-between' },
  besideRibbonTop: { marginRight: 35 },
  event: { flexDirection: 'row', justifyContent: 'space-between', gap: 15 },
  name: { flex: 1 },
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  side: { width: BUTTON_SIZE.default + 4 },
});
