import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadingDots } from '#/components/status/LoadingDots';
import { color, constant } from '#/components/theme';
import { CART_BAR_HEIGHT, FOOTER_HEIGHT } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { selectCartCount } from '#/core/selectors';

interface Props {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  scrollable?: boolean;
  paddingHorizontal?: number;
  /** Shows that the data is on its way in place of the content. */
  loading?: boolean;
  /** Keeps the content clear of the tab bar and the cart bar. */
  bottomPadding?: boolean;
  darkMode?: boolean;
}

/** These screens hide the cart bar. */
const WITHOUT_CART_BAR = ['ShowOrderItem', 'ShoppingCart'];

/** The frame of nearly every screen. */
export function ScreenContainer({
  children,
  style,
  scrollable = false,
  paddingHorizontal = constant.SCREEN_PADDING,
  loading = false,
  bottomPadding = true,
  darkMode = false,
}: Props) {
  const { name } = useRoute();
  const { bottom } = useSafeAreaInsets();
  const hasCart = useAppSelector((state) => selectCartCount(state) > 0);
  const cartBar = hasCart && !WITHOUT_CART_BAR.includes(name) ? CART_BAR_HEIGHT : 0;
  const paddings = { paddingHorizontal, paddingBottom: bottomPadding ? FOOTER_HEIGHT + bottom + cartBar : 0 };

  return (
    <View style={[styles.frame, { backgroundColor: darkMode ? color.blackLight : color.slateLight }, style]}>
      {loading ? (
        <LoadingDots />
      ) : scrollable ? (
        <ScrollView
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={styles.scroll}
          contentContainerStyle={[styles.scrolled, paddings]}
        >
          {children}
        </ScrollView>
      ) : (
        <View style={[styles.content, style, paddings]}>{children}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  scroll: { alignSelf: 'stretch' },
  scrolled: { flexGrow: 1 },
  content: { flex: 1, alignSelf: 'stretch' },
});
