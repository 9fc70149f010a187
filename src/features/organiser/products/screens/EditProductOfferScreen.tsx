import { ScreenContainer } from '#/components/containers/ScreenContainer';
import type { ScreenProps } from '#/core/navigation/routes';
import { useCloseScreen } from '#/core/navigation/useCloseScreen';
import { EditedProductOffer } from '../components/EditedProductOffer';

export const EditProductOfferScreen = ({ route }: ScreenProps<'EditProductOffer'>) => (
  <ScreenContainer darkMode paddingHorizontal={0} bottomPadding={false}>
    <EditedProductOffer productOfferId={Number(route.params.productOfferId)} onClose={useCloseScreen()} />
  </ScreenContainer>
);
