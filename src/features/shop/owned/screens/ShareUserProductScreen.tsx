import { View } from 'react-native';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { closeScreen } from '#/core/navigation/closeScreen';
import type { ScreenProps } from '#/core/navigation/routes';
import type { UserProductDTO } from '../../types';
import { ShareProduct } from '../components/ShareProduct';

const UNKNOWN: Partial<UserProductDTO> = {};

/** Passes a bought ticket or product on to another student. */
export function ShareUserProductScreen({ route, navigation }: ScreenProps<'ShareUserProduct'>) {
  const { userProductId, productType } = route.params;
  const { productOffer, order, orderItem } =
    useAppSelector(({ productItem }) => productItem.items[userProductId]) ?? UNKNOWN;
  return (
    <View style={{ flex: 1, backgroundColor: color.white }}>
      <ShareProduct
        userProductId={userProductId}
        productOffer={productOffer}
        isTicket={productType === 'TICKET'}
        orderId={order?.orderId}
        orderItemId={orderItem?.orderItemId}
        onShared={() => closeScreen(navigation)}
      />
    </View>
  );
}
