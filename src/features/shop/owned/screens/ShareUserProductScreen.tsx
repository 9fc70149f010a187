import { View } from 'react-native';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { ShareProduct } from '../components/ShareProduct';

/** Passes a bought ticket or product on to another student. */
export function ShareUserProductScreen({ route, navigation }: ScreenProps<'ShareUserProduct'>) {
  const { userProductId, productType } = route.params;
  const productOffer = useAppSelector(({ productItem }) => productItem.items[userProductId]?.productOffer);
  return (
    <View style={{ flex: 1, backgroundColor: color.white }}>
      <ShareProduct
        userProductId={userProductId}
        productOffer={productOffer}
        isTicket={productType === 'TICKET'}
        onShared={() => navigation.goBack()}
      />
    </View>
  );
}
