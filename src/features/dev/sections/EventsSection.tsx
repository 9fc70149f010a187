import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { useAppDispatch } from '#/core/hooks';
import { ZelEventActions } from '#/features/events/actions';
import { EventListActionButton } from '#/features/events/components/EventListActionButton';
import { EventActionButton } from '#/features/events/spare/EventActionButton';
import { EventTicketsCard } from '#/features/events/spare/EventTicketsCard';
import type { ZelEventDTO } from '#/features/events/types';
import { AddAdminButton } from '#/features/organiser/spare/AddAdminButton';
import { ZelProductActions } from '#/features/shop/actions';
import { ProductsCard } from '#/features/shop/spare/ProductsCard';
import { Shelf } from './Shelf';

const onSale = { hasTickets: true, newestTicketDate: '2020-01-01 12:00:00', latestTicketDate: '2099-01-01 12:00:00' };

const STATES: Record<string, Partial<ZelEventDTO>> = {
  'not published': { visible: false },
  'promoted, with tickets': { ...onSale, loggedInUserIsPromoter: true },
  promoted: { loggedInUserIsPromoter: true },
  bought: { ...onSale, loggedInUserHasUserProducts: true },
  'sold out': { ...onSale, soldOut: true },
  closed: { ...onSale, latestTicketDate: '2020-02-01 12:00:00' },
  'on sale later': { ...onSale, newestTicketDate: '2098-01-01 12:00:00' },
  'on sale': onSale,
  'without tickets': {},
  followed: { loggedInUserFollows: true },
};

/** Numbers that no event has. */
const idOf = (index: number) => -1 - index;

/** What one can do about an event, in every state that it can have, and cards that no page shows yet. */
export function EventsSection() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    Object.values(STATES).forEach((state, index) => {
      const id = idOf(index);
      dispatch(ZelEventActions.onGetZelEventSuccess({ id, visible: true, ...state }, { zelEventId: id }));
    });
    const seller = { entityType: 'ZEL_EVENT', entityId: idOf(1) };
    const tickets = ['Student', 'Bara efterfesten'].map((label, index) => ({
      ...seller,
      productOfferId: idOf(index),
      label,
      price: 120 * index,
      productSalesFromDate: onSale.newestTicketDate,
      productsLeft: true,
    }));
    const answer = { content: tickets, number: 0, last: true };
    dispatch(ZelProductActions.onGetEntityProductOffersSuccess(answer, seller));
  }, [dispatch]);
  return (
    <>
      <Shelf title="In a row, on a tile, by itself">
        {Object.keys(STATES).map((name, index) => (
          <View key={name} style={styles.row}>
            <CustomText size="small" style={styles.name}>
              {name}
            </CustomText>
            <EventListActionButton zelEventId={idOf(index)} size="small" />
            <EventListActionButton zelEventId={idOf(index)} size="small" horizontal showGuestListButton={false} />
            <EventActionButton zelEventId={idOf(index)} size="small" />
          </View>
        ))}
      </Shelf>
      <Shelf title="AddAdminButton">
        <AddAdminButton zelEventId={idOf(0)} />
      </Shelf>
      <ProductsCard showAddButton zelEventId={idOf(0)} />
      <EventTicketsCard zelEventId={idOf(1)} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 5 },
  name: { width: '100%' },
});
