/*
 * Lays out an order's items in three columns under a heading row, with the total below. The
 * amounts are shown as they came with the order; nothing is summed here. Rows can be pressed only
 * when the parent passes onPressItem, and the parent decides what a press does.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { priceText } from '#/core/priceText';
import { useTranslation } from '#/i18n';
import { ProductPicture } from '../../components/ProductPicture';
import type { OrderDTO, OrderItemDTO } from '../../types';

interface Props {
  /**
   * May be empty, as when the order isn't in the store yet: the defaults then leave the heading
   * row and a total of 0. They stand in for undefined only, so a null orderItems would break the
   * map.
   */
  order: Partial<OrderDTO>;
  /**
   * Without it the rows are disabled and aren't announced as buttons.
   */
  onPressItem?: (item: OrderItemDTO) => void;
}

/** What an order holds and costs, as a table. */
export function OrderLines({ order: { orderItems = [], orderAmount = 0 }, onPressItem }: Props) {
  const { t } = useTranslation();
  // The thick rule goes above the first item and above the total, thin ones between the items:
  // three items get thick, thin, thin, and the total thick again. A declined item has a mark
  // before its picture, whose width is taken from the product column, so quantity and price stay
  // in line with the other rows.
  return (
    <View style={styles.table}>
      <View style={styles.row}>
        <CustomText size="medium" color={color.gray} style={styles.product}>
          {t('zelProduct.product')}
        </CustomText>
        <CustomText size="medium" color={color.gray} style={styles.quantity}>
          {t('zelProduct.quantity')}
        </CustomText>
        <CustomText size="medium" color={color.gray} style={styles.price}>
          {t('general.text.price')}
        </CustomText>
      </View>
      {orderItems.map((item, index) => (
        <Pressable
          key={item.orderItemId}
          accessibilityRole={onPressItem ? 'button' : undefined}
          disabled={!onPressItem}
          onPress={() => onPressItem?.(item)}
          style={({ pressed }) => [
            styles.row,
            index === 0 ? styles.rule : styles.thinRule,
            pressed && { backgroundColor: color.whiteShadeDark },
          ]}
        >
          {item.orderItemStatus === 'DECLINED' && (
            <MaterialCommunityIcons
              name="exclamation-thick"
              size={20}
              color={color.red}
              accessibilityLabel={t('zelProduct.notReserved')}
            />
          )}
          <View style={[styles.product, styles.named]}>
            <ProductPicture
              size={33}
              isTicket={item.productOffer?.productBase?.productType === 'TICKET'}
              pictureUrl={item.productOffer?.productBase?.image?.default}
              backgroundColor={color.transparent}
            />
            <CustomText numberOfLines={1} style={styles.label}>
              {item.productOffer?.label}
            </CustomText>
          </View>
          <CustomText style={styles.quantity}>{item.quantity}</CustomText>
          <CustomText style={styles.price}>{priceText(item.orderItemPrice)}</CustomText>
        </Pressable>
      ))}
      <View style={[styles.row, styles.rule]}>
        <CustomText bold style={styles.product}>
          {t('zelProduct.total')}
        </CustomText>
        <CustomText bold>{priceText(orderAmount)}</CustomText>
      </View>
    </View>
  );
}

/**
 * Each row is laid out by itself, so the columns line up only because quantity and price have
 * fixed widths, 60 and 85, and the product takes the rest. Heading and items must share these
 * styles. The total has no quantity cell, and its amount simply ends at the right edge.
 */
const styles = StyleSheet.create({
  table: { marginTop: 12 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 30, paddingVertical: 6 },
  rule: { borderTopWidth: 1.5, borderColor: color.slateLight },
  thinRule: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: color.monochromeLight },
  product: { flex: 1 },
  named: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  label: { flex: 1 },
  quantity: { width: 60, textAlign: 'center' },
  price: { width: 85, textAlign: 'right' },
});
