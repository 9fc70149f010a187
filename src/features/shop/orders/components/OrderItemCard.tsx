/*
 * Shows an item's picture, label, quantity and prices, and a button when the parent passes onShow.
 * Whether it is a ticket decides both the picture and the button's text. Where the button leads is
 * up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { Card } from '#/components/cards/Card';
import { CustomText } from '#/components/text/CustomText';
import { priceText } from '#/core/priceText';
import { useTranslation } from '#/i18n';
import { ProductPicture } from '../../components/ProductPicture';
import type { OrderItemDTO } from '../../types';

interface Props {
  item: OrderItemDTO;
  /** Not before it is bought. */
  onShow?: () => void;
}

/** One line of a bought order, with the way to its tickets. */
export function OrderItemCard({ item, onShow }: Props) {
  const { t } = useTranslation();
  // The large price is orderItemPrice as it came, not quantity times unitPrice: for 3 at 50 each
  // with no orderItemPrice, the card shows 0 and not 150.
  const { quantity, unitPrice, orderItemPrice = 0, productOffer } = item;
  // An item without an offer or a productBase counts as a product, so its button speaks of a
  // product and not of a ticket.
  const isTicket = productOffer?.productBase?.productType === 'TICKET';
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <ProductPicture isTicket={isTicket} pictureUrl={productOffer?.productBase?.image?.default} />
        <View style={styles.texts}>
          <CustomText bold size="large" numberOfLines={1}>
            {productOffer?.label}
          </CustomText>
          <CustomText numberOfLines={1}>{t('zelProduct.quantityWithCount', { count: quantity ?? 0 })}</CustomText>
          <CustomText numberOfLines={1}>{t('zelProduct.unitPriceWithPrice', { price: unitPrice ?? 0 })}</CustomText>
        </View>
        <CustomText bold size="large">
          {priceText(orderItemPrice)}
        </CustomText>
      </View>
      {onShow && (
        <CustomButton
          text={t(isTicket ? 'zelProduct.showTicket' : 'zelProduct.showProduct')}
          onPress={onShow}
          style={styles.button}
        />
      )}
    </Card>
  );
}

/**
 * The texts take all the width left over, which pushes the price to the right edge and cuts a long
 * label instead of the price.
 */
const styles = StyleSheet.create({
  card: { marginVertical: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1 },
  button: { marginTop: 10, alignSelf: 'center' },
});
