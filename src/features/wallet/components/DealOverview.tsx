import { StyleSheet, View } from 'react-native';
import { CustomImage } from '#/components/images/CustomImage';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import type { OrderDTO, ProductOfferDTO } from '#/features/shop/types';
import { pickText, useTranslation } from '#/i18n';
import { isBundle } from '../merchantsOf';

interface Props {
  order: OrderDTO;
  deal: ProductOfferDTO | undefined;
}

/** What is bought, and what it costs a month. */
export function DealOverview({ order: { orderItems = [], orderAmount = 0 }, deal }: Props) {
  const { t, language } = useTranslation();
  return (
    <>
      {orderItems.map((item, place) => {
        const { productOffer, quantity, orderItemStatus } = item;
        const parts = deal && isBundle(deal) ? deal.productOffers : [{ ...deal, label: productOffer?.label }];
        const declined = pickText(language, item.orderItemDeclinedCodeTextSv, item.orderItemDeclinedCodeTextEn);
        return (
          <View key={item.orderItemId} style={[styles.item, place > 0 && styles.rule]}>
            <View style={styles.row}>
              <CustomText style={styles.label}>{`${quantity ?? 1}x ${productOffer?.label ?? ''}`}</CustomText>
              <CustomText>{t('zelProduct.pricePerMonth', { price: productOffer?.price ?? 0 })}</CustomText>
            </View>
            {parts?.map(({ label, productBase }, index) => (
              <View key={index} style={styles.row}>
                <CustomImage
                  pictureUrl={productBase?.image?.small}
                  resizeMode="cover"
                  emptyIconSize={15}
                  style={styles.picture}
                />
                <CustomText style={styles.label}>{label}</CustomText>
              </View>
            ))}
            {orderItemStatus === 'DECLINED' && <CustomText color={color.red}>{declined}</CustomText>}
          </View>
        );
      })}
      <View style={[styles.row, styles.rule]}>
        <CustomText bold style={styles.label}>
          {t('zelProduct.total')}
        </CustomText>
        <CustomText bold>{t('zelProduct.pricePerMonth', { price: orderAmount })}</CustomText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  item: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { flex: 1 },
  picture: { width: 30, height: 30, borderRadius: 10 },
  rule: { paddingTop: 10, borderTopWidth: 1, borderColor: color.slateLight },
});
