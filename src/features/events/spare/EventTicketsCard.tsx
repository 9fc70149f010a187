/*
 * Draws an event's ticket offers in a row that scrolls sideways, or a text when there are none,
 * and gives promoters the forms that go with them. The ids come from the stored event. Buying and
 * editing push other screens, while the questions to buyers are written in modals here: a press on
 * a ticket fills `asked`, and that one state says which modal is open and for which offer.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppNavigation } from '#/core/navigation/routes';
import { CreateButton } from '#/features/organiser/components/CreateButton';
import { CreateDynamicInfoModal } from '#/features/organiser/questions/components/CreateDynamicInfoModal';
import { EditDynamicInfoModal } from '#/features/organiser/questions/components/EditDynamicInfoModal';
import { CreateProductOfferTicketModal } from '#/features/organiser/spare/CreateProductOfferTicketModal';
import { ProductOfferTicketCard } from '#/features/shop/spare/ProductOfferTicketCard';
import { useTranslation } from '#/i18n';
import { useEvent } from '../useEvent';

/** An event's tickets side by side; its promoters add and change them here. Whoever shows the card asks for them. */
export function EventTicketsCard({ zelEventId }: { zelEventId: number }) {
  const { t } = useTranslation();
  const { push } = useAppNavigation();
  // A missing list is treated as an empty one, so until the ids are in the store the card says
  // that there are no tickets.
  const { productOfferTicketIds: ids = [], loggedInUserIsPromoter } = useEvent(zelEventId);
  /** The ticket whose questions to its buyers are being written, for the first time or anew. */
  const [asked, setAsked] = useState({ productOfferId: 0, form: '' });
  // Shared by both question modals, since `form` lets one be open at most. A press on offer 12
  // gives `{ productOfferId: 12, form: 'edit' }` if it has a `dynamicInfoId`, and `'create'` if it
  // has none; an empty `form` closes both.
  const questions = {
    productOfferId: asked.productOfferId,
    // Clears `form` but keeps the offer id, so a modal that is closing doesn't suddenly belong to
    // offer 0.
    closeModal: () => setAsked({ ...asked, form: '' }),
  };
  // For a promoter both question modals stay mounted and `modalVisible` opens them. They stand
  // outside the row, so one pair serves every ticket in it.
  return (
    <CardWithHeader
      text="zelTickets"
      icon={<MaterialIcons name="confirmation-number" size={30} color={color.monochrome} />}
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
              <ProductOfferTicketCard
                key={id}
                productOfferId={id}
                loggedInUserIsPromoter={loggedInUserIsPromoter}
                onBuyProductOffer={() => push('AddProductToOrder', { productOfferId: id, isModal: true })}
                onEditTicket={(productOfferId) => push('EditProductOfferTicket', { productOfferId })}
                onPressDynamicInfo={(productOfferId, dynamicInfoId) =>
                  setAsked({ productOfferId, form: dynamicInfoId ? 'edit' : 'create' })
                }
              />
            ))}
          </ScrollView>
        </CardBodyContainerFullWidth>
      )}
      {loggedInUserIsPromoter && (
        <View style={styles.create}>
          <CreateDynamicInfoModal {...questions} modalVisible={asked.form === 'create'} />
          <EditDynamicInfoModal {...questions} modalVisible={asked.form === 'edit'} />
          <CreateButton
            text={t('zelEvent.ticketInformation.create')}
            renderModal={(modal) => <CreateProductOfferTicketModal {...modal} zelEventId={zelEventId} />}
          />
        </View>
      )}
    </CardWithHeader>
  );
}

/**
 * A lone ticket gets 33 at its sides instead of 10: `single` comes after `strip` in the style
 * array, and the later value wins while `gap` stays.
 */
const styles = StyleSheet.create({
  strip: { gap: 10, paddingHorizontal: 10 },
  single: { paddingHorizontal: 33 },
  create: { paddingTop: 10 },
});
