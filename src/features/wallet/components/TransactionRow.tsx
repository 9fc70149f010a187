import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppNavigation } from '#/core/navigation/routes';
import { priceText } from '#/core/priceText';
import type { TransactionDTO } from '#/features/shop/types';

/** One payment. What was ordered can be looked at. */
export function TransactionRow({ transaction }: { transaction: TransactionDTO }) {
  const navigation = useAppNavigation();
  const { description, paidDate, transactionAmount = 0, entityType, entityId } = transaction;
  const isOrder = entityType === 'ORDER' && entityId !== undefined;
  return (
    <Pressable
      accessibilityRole={isOrder ? 'button' : undefined}
      disabled={!isOrder}
      onPress={() => isOrder && navigation.push('ShowOrder', { orderId: entityId })}
      style={({ pressed }) => [styles.row, pressed && { backgroundColor: color.whiteShadeDark }]}
    >
      <View style={styles.texts}>
        <CustomText bold>{description}</CustomText>
        <CustomText>{paidDate?.slice(0, 10) ?? 'yyyy-MM-dd'}</CustomText>
      </View>
      <CustomText>{priceText(transactionAmount)}</CustomText>
      {isOrder && <MaterialIcons name="chevron-right" size={24} color={color.slate} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    marginHorizontal: 10,
    padding: 12,
    borderRadius: 12,
    backgroundColor: color.white,
  },
  texts: { flex: 1, gap: 5 },
});
