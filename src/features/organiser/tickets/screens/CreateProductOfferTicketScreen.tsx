import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { closeScreen } from '#/core/navigation/closeScreen';
import type { ScreenProps } from '#/core/navigation/routes';
import { NewTicketOffer } from '../components/NewTicketOffer';

export const CreateProductOfferTicketScreen = ({ route, navigation }: ScreenProps<'CreateProductOfferTicket'>) => (
  <ScreenContainer darkMode paddingHorizontal={0} bottomPadding={false}>
    <NewTicketOffer zelEventId={Number(route.params.entityId)} onClose={() => closeScreen(navigation)} />
  </ScreenContainer>
);
