/*
 * Draws the strip with the cart's label and product count that stands on top of the tab row. It
 * keeps no state: the tab bar passes the count and the press handler, mounts the strip only for a
 * count above zero, and adds the same CART_BAR_HEIGHT to its own height to make room.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { CART_BAR_HEIGHT, WINDOW_WIDTH } from '#/core/constants';
import { useTranslation } from '#/i18n';

export function CartBar({ count, onPress }: { count: number; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.bar, { backgroundColor: pressed ? color.azureBlueLight : color.azureBlue }]}
    >
      <View style={styles.cart}>
        <MaterialIcons name="shopping-cart" size={30} color={color.white} />
        <CustomText bold color={color.white}>
          {t('zelProduct.shoppingCart')}
        </CustomText>
      </View>
      <View style={styles.count}>
        <CustomText size="medium" color={color.white}>
          {t('zelProduct.numOfProducts', { count })}
        </CustomText>
      </View>
    </Pressable>
  );
}

/**
 * The side padding centres the 30 wide icon in the first fifth of the window. At a width of 390 a
 * fifth is 78, so the padding is (78 - 30) / 2 = 24. The 30 has to stay equal to the icon's size
 * above.
 */
const styles = StyleSheet.create({
  bar: {
    height: CART_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // The cart stands above the first tab.
    paddingHorizontal: (WINDOW_WIDTH / 5 - 30) / 2,
  },
  cart: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  count: { backgroundColor: 'rgba(255,255,255,0.3)', borderRadius: 6, paddingHorizontal: 4, paddingVertical: 2 },
});
