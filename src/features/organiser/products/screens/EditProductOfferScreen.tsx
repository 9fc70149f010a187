import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { closeScreen } from '#/core/navigation/closeScreen';
import type { ScreenProps } from '#/core/navigation/routes';
import { EditedProductOffer } from '../components/EditedProductOffer';

export const EditProductOfferScreen = ({ route, navigation }: ScreenProps<'EditProductOffer'>) => (
  <ScreenContainer darkMode paddingHorizontal={0} bottomPadding={false}>
    <EditedProductOffer productOfferId={Number(route.params.productOfferId)} onClose={() => closeScreen(navigation)} />
  </ScreenContainer>
);
