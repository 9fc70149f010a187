import { StyleSheet, View } from 'react-native';
import { Carousel } from '#/components/containers/Carousel';
import { CustomImage } from '#/components/images/CustomImage';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import type { MerchantDTO, ProductOfferDTO } from '#/features/shop/types';
import { merchantsOf } from '../merchantsOf';

/** Who supplies a deal: one, or several side by side. */
export function DealMerchantsSection({ deal }: { deal: ProductOfferDTO }) {
  const merchants = merchantsOf(deal);
  if (merchants.length < 2) return merchants[0] ? <MerchantCard merchant={merchants[0].merchant} /> : null;
  return (
    <Carousel width={WINDOW_WIDTH} gap={0} dots="growing">
      {merchants.map(({ merchant }) => (
        <MerchantCard key={merchant.zelMerchantId} merchant={merchant} />
      ))}
    </Carousel>
  );
}

const MerchantCard = ({ merchant: { name, image, description } }: { merchant: MerchantDTO }) => (
  <View style={styles.card}>
    <CustomImage pictureUrl={image?.default} resizeMode="cover" emptyIconSize={25} style={styles.picture} />
    <CustomText bold textAlign="center">
      {name}
    </CustomText>
    <CustomText textAlign="center">{description}</CustomText>
  </View>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 7,
    margin: 15,
    padding: 15,
    borderRadius: 12,
    backgroundColor: color.azureBlueExtraWhite,
  },
  picture: { width: 50, height: 50, borderRadius: 12 },
});
