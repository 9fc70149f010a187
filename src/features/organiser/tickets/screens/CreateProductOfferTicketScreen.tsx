import { ScreenContainer } from '#/components/containers/ScreenContainer';
import type { ScreenProps } from '#/core/navigation/routes';
import { NewTicketOffer } from '../components/NewTicketOffer';

export const CreateProductOfferTicketScreen = ({ route, navigation }: ScreenProps<'CreateProductOfferTicket'>) => (
  <ScreenContainer darkMode paddingHorizontal={0} bottomPadding={false}>
    <NewTicketOffer zelEventId={Number(route.params.entityId)} onClose={navigation.goBack} />
  </ScreenContainer>
);
