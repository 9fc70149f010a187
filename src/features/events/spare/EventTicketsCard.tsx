import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppNavigation } from '#/core/navigation/routes';
import { CreateButton } from '#/features/organiser/components/CreateButton';
import { CreateProductOfferTicketModal } from '#/features/organiser/spare/CreateProductOfferTicketModal';
import { EditModeButtons } from '#/features/shop/components/EditModeButtons';
import { ProductOfferTicket } from '#/features/shop/components/ProductOfferTicket';
import { useTranslation } from '#/i18n';
import { useEvent } from '../useEvent';

/** An event's tickets side by side; its promoters add and change them here. Whoever shows the card asks for them. */
export function EventTicketsCard({ zelEventId }: { zelEventId: number }) {
  const { t } = useTranslation();
  const { push } = useAppNavigation();
  const { productOfferTicketIds: ids = [], loggedInUserIsPromoter } = useEvent(zelEventId);
  const [isEdit, setEdit] = useState(false);
  const edit = (productOfferId: number) => {
    push('EditProductOfferTicket', { productOfferId });
    setEdit(false);
  };
  return (
    <CardWithHeader
      text="zelTickets"
      icon={<MaterialIcons name="confirmation-number" size={30} color={color.monochrome} />}
      rightItem={loggedInUserIsPromoter && <EditModeButtons isEdit={isEdit} setEdit={setEdit} />}
    >
      {ids.length === 0 ? (
        <CustomText>{t('zelEvent.ticketInformation.ticketsMissing')}</CustomText>
      ) : (
        <CardBodyContainerFullWidth>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={[styles.strip, ids.length === 1 && styles.single]}
          >
            {ids.map((id) => (
              <View key={id} style={styles.ticket}>
                <ProductOfferTicket allowEdit productOfferId={id} onEdit={isEdit ? () => edit(id) : undefined} />
              </View>
            ))}
          </ScrollView>
        </CardBodyContainerFullWidth>
      )}
      {loggedInUserIsPromoter && (
        <View style={styles.create}>
          <CreateButton
            text={t('zelEvent.ticketInformation.create')}
            renderModal={(modal) => <CreateProductOfferTicketModal {...modal} zelEventId={zelEventId} />}
          />
        </View>
      )}
    </CardWithHeader>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 10, paddingHorizontal: 10 },
  single: { paddingHorizontal: 33 },
  create: { paddingTop: 10 },
  ticket: { width: 0.8 * WINDOW_WIDTH },
});
