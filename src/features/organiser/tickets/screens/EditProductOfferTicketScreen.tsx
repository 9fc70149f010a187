import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { closeScreen } from '#/core/navigation/closeScreen';
import type { ScreenProps } from '#/core/navigation/routes';
import { EditedTicketOffer } from '../components/EditedTicketOffer';

export const EditProductOfferTicketScreen = ({ route, navigation }: ScreenProps<'EditProductOfferTicket'>) => (
  <ScreenContainer darkMode paddingHorizontal={0} bottomPadding={false}>
    <EditedTicketOffer productOfferId={Number(route.params.productOfferId)} onClose={() => closeScreen(navigation)} />
  </ScreenContainer>
);
