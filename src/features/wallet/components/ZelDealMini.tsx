import { Pressable, StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CustomStripe } from '#/components/cards/CustomStripe';
import { CustomImage } from '#/components/images/CustomImage';
import { CustomText } from '#/components/text/CustomText';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';

interface Props {
  productOfferId: number;
  /** Deals are for active students; the others are told how to become one. */
  onGetVerified?: () => void;
}

/** A deal among others. */
export function ZelDealMini({ productOfferId, onGetVerified }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const isActive = useAppSelector(({ user }) => user.current.studentStatus === 'ACTIVE');
  const deal = useAppSelector(({ productOffer }) => productOffer.items[productOfferId]);
  if (!deal) return null;

  const { label, productBase, stripeText, standardPrice, price } = deal;
  const open = isActive ? () => navigation.push('ZelDeal', { productOfferId }) : onGetVerified;
  return (
    <View style={styles.tile}>
      <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={open}>
        <CustomText bold numberOfLines={1}>
          {label}
        </CustomText>
        <View style={styles.picture}>
          <CustomImage pictureUrl={productBase?.image?.small} resizeMode="cover" style={StyleSheet.absoluteFill} />
          {stripeText && (
            <CustomStripe zeltoraGradient length={150} width={35} textSize="medium" stripeText={stripeText} />
          )}
        </View>
        <CustomText size="medium">{t('zelProduct.ordinaryPricePerMonth', { price: standardPrice ?? 0 })}</CustomText>
      </Pressable>
      <CustomButton
        type="blue"
        size="medium"
        text={t('zelProduct.buyForXPerMonth', { price: price ?? 0 })}
        onPress={open}
        style={styles.button}
      />
    </View>
  );
}

const WIDTH = 0.55 * WINDOW_WIDTH;

const styles = StyleSheet.create({
  tile: { width: WIDTH },
  picture: { height: (WIDTH * 2) / 3, marginVertical: 5, borderRadius: 12, overflow: 'hidden' },
  button: { alignSelf: 'center', marginTop: 8 },
});
