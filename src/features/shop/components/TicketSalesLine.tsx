/*
 * Draws one coloured line about the sale of a ticket, or nothing. The offer is read from the
 * store, `ticketSale` sorts it into one of four states, and that state picks both the text and the
 * colour.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { getSalesDateFromDTString } from '#/core/dateTimeUtils';
import { useAppSelector } from '#/core/hooks';
import { useClock } from '#/core/useClock';
import { useTranslation } from '#/i18n';
import { ticketSale } from '../ticketSales';
import type { StoredOffer } from '../types';

/**
 * One shared object for an offer that the store lacks, so each render gets the same reference.
 */
const UNKNOWN: Partial<StoredOffer> = {};
/**
 * Has the same keys as the texts below; a new state needs an entry in both.
 */
const INKS = { ahead: color.yellow, open: color.white, ended: color.red, soldOut: color.red };

/** When a ticket can be bought. */
export function TicketSalesLine({ productOfferId }: { productOfferId: number }) {
  const { t, language } = useTranslation();
  const offer = useAppSelector(({ productOffer }) => productOffer.items[productOfferId]) ?? UNKNOWN;
  const sale = useClock(() => ticketSale(offer));
  const dateOf = (text = '') => getSalesDateFromDTString({ dtString: text, includeTime: true, language });
  const [from, to] = [dateOf(offer.productSalesFromDate), dateOf(offer.productSalesToDate)];
  // An open sale without an end date has no closing time to tell, so its text stays empty and the
  // component draws nothing.
  const text = {
    ahead: t('productOffer.ticketSalesOpen', { date: from }),
    open: to && t('productOffer.ticketSalesCloses', { date: to }),
    ended: t('productOffer.ticketSalesClosed', { date: to }),
    soldOut: t('zelTicket.soldOut'),
  }[sale];
  if (!text) return null;
  return (
    <View style={styles.row}>
      <MaterialCommunityIcons name="clock-outline" size={20} color={INKS[sale]} />
      <CustomText bold color={INKS[sale]} style={styles.text}>
        {text}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { flexShrink: 1 },
});
