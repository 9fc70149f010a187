import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { Card } from '#/components/cards/Card';
import { CustomStripe } from '#/components/cards/CustomStripe';
import { CustomText } from '#/components/text/CustomText';
import { ReadMoreText } from '#/components/text/ReadMoreText';
import { color, constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { getEventDateFromDTString, getTimeFromDateTime } from '#/core/dateTimeUtils';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import type { StoredOffer } from '../types';

interface Props {
  productOfferId: number;
  loggedInUserIsPromoter?: boolean;
  onBuyProductOffer: () => void;
  onEditTicket?: (productOfferId: number) => void;
  /** Opens the ticket's questions to its buyers; without a number there are none yet. */
  onPressDynamicInfo?: (productOfferId: number, dynamicInfoId?: number) => void;
}

const UNKNOWN: Partial<StoredOffer> = {};

const Fact = ({ label, value }: { label: string; value: string }) => (
  <View>
    <CustomText size="medium" color={color.white}>
      {label}
    </CustomText>
    <CustomText bold color={color.white}>
      {value}
    </CustomText>
  </View>
);

/** One of several tickets in a row, on the brand gradient. What its buttons do is up to the row. */
export function ProductOfferTicketCard(props: Props) {
  const { productOfferId, loggedInUserIsPromoter = false, onBuyProductOffer, onEditTicket, onPressDynamicInfo } = props;
  const { t, language } = useTranslation();
  const offer = useAppSelector(({ productOffer }) => productOffer.items[productOfferId]) ?? UNKNOWN;
  const { label, price, productBase, dynamicInfo, hasCustomStripe, stripeColor, stripeText } = offer;
  const description = productBase?.description?.trim();
  const dates = [
    { label: t('ticket.releaseDate'), date: offer.productSalesFromDate },
    { label: t('zelEvent.editZelEvent.ticketEndDateHeader'), date: offer.productSalesToDate },
  ];
  return (
    <Card zeltoraBackground style={styles.card} contentStyle={styles.content}>
      <View style={hasCustomStripe && styles.clearLabel}>
        <ReadMoreText
          bold
          size="huge"
          numberOfLines={3}
          color={color.white}
          showMoreColor={color.white}
          showMoreBold={false}
        >
          {label}
        </ReadMoreText>
      </View>
      {Boolean(description) && (
        <View style={hasCustomStripe && styles.clear}>
          <ReadMoreText numberOfLines={4} color={color.white} showMoreColor={color.white} showMoreTextAlign="center">
            {description}
          </ReadMoreText>
        </View>
      )}
      <Fact label={t('ticket.price')} value={price === 0 ? t('ticket.noPrice') : String(price ?? '')} />
      {dates.map(
        ({ label: title, date }) =>
          date && (
            <View key={title} style={styles.row}>
              <Fact label={title} value={getEventDateFromDTString(date, true, language)} />
              <Fact label={t('ticket.releaseTime')} value={getTimeFromDateTime(date)} />
            </View>
          ),
      )}
      <View style={[styles.row, styles.foot]}>
        {loggedInUserIsPromoter ? (
          <BasicButton
            buttonColor={color.white}
            icon={<MaterialCommunityIcons name="tune-variant" size={22} color={color.azureBlue} />}
            accessibilityLabel={t('zelProduct.ticketForm')}
            onPress={() => onPressDynamicInfo?.(productOfferId, dynamicInfo?.dynamicInfoId)}
          />
        ) : (
          <View style={styles.spacer} />
        )}
        <BasicButton
          text={t('ticket.buyTicket')}
          buttonColor={color.white}
          textColor={color.azureBlue}
          onPress={onBuyProductOffer}
        />
        {loggedInUserIsPromoter ? (
          <BasicButton
            buttonColor={color.white}
            icon={<MaterialIcons name="create" size={22} color={color.azureBlue} />}
            accessibilityLabel={t('general.actions.edit')}
            onPress={() => onEditTicket?.(productOfferId)}
          />
        ) : (
          <View style={styles.spacer} />
        )}
      </View>
      {hasCustomStripe && <CustomStripe stripeColor={stripeColor} stripeText={stripeText} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { width: WINDOW_WIDTH - 80, marginVertical: 0, overflow: 'hidden' },
  content: { flexGrow: 1, gap: 10, padding: 15 },
  // The ribbon lies over the corner.
  clearLabel: { marginRight: 80 },
  clear: { marginRight: 40 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  foot: { flexGrow: 1, alignItems: 'flex-end' },
  spacer: { width: constant.BUTTON_HEIGHTS.medium },
});
