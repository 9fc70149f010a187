import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import type { RequestCallback } from '#/core/requests/actions';
import { useClock } from '#/core/useClock';
import { useLoad } from '#/core/useLoad';
import { ZelEventActions } from '#/features/events/actions';
import type { StoredEvent } from '#/features/events/types';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../actions';
import { EditModeButtons } from '../components/EditModeButtons';
import { isGated, MembersOnlyGate } from '../components/MembersOnlyGate';
import { ProductOfferTicket } from '../components/ProductOfferTicket';
import { bySale } from '../ticketSales';

const UNKNOWN: Partial<StoredEvent> = {};

/** The kinds of ticket to an event; its promoters look after them here. */
export function ProductOfferTicketsScreen({ route, navigation }: ScreenProps<'ProductOfferTickets'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const zelEventId = Number(route.params.zelEventId);
  const seller = { entityType: 'ZEL_EVENT', entityId: zelEventId };
  const event = useAppSelector(({ zelEvent }) => zelEvent.items[zelEventId]) ?? UNKNOWN;
  const offers = useAppSelector(({ productOffer }) => productOffer.items);
  const [isEdit, setEdit] = useState(false);

  /** All pages: what is on sale stands before what isn't, wherever the service has it. */
  const askTickets = (
    cb: RequestCallback<unknown>,
    page = 0,
  ): ReturnType<typeof ZelProductActions.onGetEntityProductOffersRequest> =>
    ZelProductActions.onGetEntityProductOffersRequest({ ...seller, productType: 'TICKET', page }, (error, answer) => {
      if (answer?.last === false) dispatch(askTickets(cb, page + 1));
      else cb(error);
    });
  const isShut = isGated(event, event.loggedInUserIsPromoter);
  // Whoever comes back from a club may be its member by now, which only the event tells.
  const { state, load } = useLoad(useIsFocused() ? String(zelEventId) : null, (cb) =>
    event.name && !isShut
      ? askTickets(cb)
      : ZelEventActions.onGetZelEventRequest({ zelEventId }, () => dispatch(askTickets(cb))),
  );
  const tickets = (event.productOfferTicketIds ?? []).flatMap((id) => offers[id] ?? []);
  const order = useClock(() =>
    bySale(tickets)
      .map(({ productOfferId }) => productOfferId)
      .join(),
  );
  const ids = order ? order.split(',').map(Number) : [];

  if (isShut) {
    return (
      <ScreenContainer paddingHorizontal={0}>
        <MembersOnlyGate sold={event} state={state} onRetry={load} />
      </ScreenContainer>
    );
  }
  const edit = (productOfferId: number) => {
    navigation.push('EditProductOfferTicket', { productOfferId });
    setEdit(false);
  };
  return (
    <ScreenContainer paddingHorizontal={0}>
      <FlatList
        data={ids}
        keyExtractor={String}
        renderItem={({ item }) => (
          <ProductOfferTicket allowEdit productOfferId={item} onEdit={isEdit ? () => edit(item) : undefined} />
        )}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <View style={styles.header}>
            <CustomText bold size="huge" accessibilityRole="header">
              {t('zelEvent.ticketTypes')}
            </CustomText>
            {event.loggedInUserIsPromoter && (
              <EditModeButtons
                isEdit={isEdit}
                setEdit={setEdit}
                onAdd={() => navigation.push('CreateProductOfferTicket', seller)}
              />
            )}
          </View>
        }
        ListEmptyComponent={state === 'done' ? null : <LoadStatus state={state} onRetry={load} />}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: 15, padding: 10 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 37 },
});
