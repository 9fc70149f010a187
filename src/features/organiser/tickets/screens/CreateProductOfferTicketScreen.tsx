import { ScreenContainer } from '#/components/containers/ScreenContainer';
import type { ScreenProps } from '#/core/navigation/routes';
import { useCloseScreen } from '#/core/navigation/useCloseScreen';
import { NewTicketOffer } from '../components/NewTicketOffer';

export const CreateProductOfferTicketScreen = ({ route }: ScreenProps<'CreateProductOfferTicket'>) => (
  <ScreenContainer darkMode paddingHorizontal={0} bottomPadding={false}>
    <NewTicketOffer zelEventId={Number(route.params.entityId)} onClose={useCloseScreen()} />
  </ScreenContainer>
);
