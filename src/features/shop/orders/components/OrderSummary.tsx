import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { formatDateTime, getMonthFromDTString, getYearFromDTString } from '#/core/dateTimeUtils';
import { useAppSelector } from '#/core/hooks';
import { priceText } from '#/core/priceText';
import { useTranslation } from '#/i18n';
import type { StoredOrder } from '../../types';
import { paymentTextKey } from '../confirmOrder';

type Icon = ComponentProps<typeof MaterialCommunityIcons>['name'];

const dateOf = (text: string | undefined, language: string) =>
  text
    ? `${formatDateTime(text, 'dd', language)} ${getMonthFromDTString(text, true, language)} ${getYearFromDTString(text)}`
    : 'N/A';

/** An order in three lines. */
export function OrderSummary({ order }: { order: Partial<StoredOrder> }) {
  const { t, language } = useTranslation();
  const { orderItems = [], orderAmount = 0, orderPaidDate } = order;
  const count = orderItems.reduce((sum, { quantity = 0 }) => sum + quantity, 0);
  const paymentText = useAppSelector((state) => paymentTextKey(state, order.orderId ?? 0));
  const rows: [Icon, string][] = [
    ['shopping', t('zelProduct.numOfProducts', { count })],
    ['currency-usd', priceText(orderAmount)],
    [
      'clock-outline',
      paymentText ? t(paymentText) : t('zelProduct.orderPaidDate', { date: dateOf(orderPaidDate, language) }),
    ],
  ];
  return rows.map(([icon, text]) => (
    <View key={icon} style={styles.row}>
      <View style={styles.icon}>
        <MaterialCommunityIcons name={icon} size={16} color={color.white} />
      </View>
      <CustomText style={styles.text}>{text}</CustomText>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 8 },
  text: { flex: 1 },
  icon: { padding: 4, borderRadius: 5, backgroundColor: color.grayDark },
});
