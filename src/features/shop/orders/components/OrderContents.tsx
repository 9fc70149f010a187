/*
 * Loads an order through useOrder and lists its items below a small, read-only OrderCard. Until
 * there is something to list, LoadStatus takes the whole place and offers load as the retry;
 * afterwards the same load serves pulling down to refresh. Each item leads on to its own page only
 * once the order is paid.
 */
import { FlatList, StyleSheet } from 'react-native';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppNavigation } from '#/core/navigation/routes';
import { isLost } from '#/core/useLoad';
import { isPaid } from '../productOrderSlice';
import { useOrder } from '../useOrder';
import { OrderCard } from './OrderCard';
import { OrderItemCard } from './OrderItemCard';

interface Props {
  orderId?: number;
  /** The seller, and what was bought, lead on to other pages. */
  allowNavigation: boolean;
}

const Heading = ({ children }: { children: string }) => (
  <CustomText bold size="large" color={color.slateDark} style={styles.heading}>
    {children}
  </CustomText>
);

/** A bought order and all that it holds. */
export function OrderContents({ orderId, allowNavigation }: Props) {
  const navigation = useAppNavigation();
  const { order, state, load } = useOrder(orderId);
  // Undefined both while there is no order and when the order came without items; the check below
  // tells the two apart by the state.
  const items = order?.orderItems;

  // Items already held stay on screen during a new load: with two items and state 'loading' the
  // list remains and its spinner turns, while without items the same state shows LoadStatus. A
  // lost order hides even items that are held. Once 'done', missing items give a list with nothing
  // but its header. Past this line orderId is a number, which the card and the navigation need.
  if (!orderId || isLost(state) || (!items && state !== 'done')) return <LoadStatus state={state} onRetry={load} />;
  return (
    <FlatList
      data={items}
      keyExtractor={({ orderItemId }) => String(orderItemId)}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
      refreshControl={<RefreshControl refreshing={state === 'loading'} onRefresh={load} />}
      ListHeaderComponent={
        <>
          <Heading>zelOrder</Heading>
          <OrderCard
            small
            orderId={orderId}
            isEditable={false}
            showCallToAction={false}
            allowNavigation={allowNavigation}
          />
          <Heading>zelProducts</Heading>
        </>
      }
      renderItem={({ item }) => (
        <OrderItemCard
          item={item}
          onShow={
            order && isPaid(order)
              ? () => navigation.push('ShowOrderItem', { orderId, orderItemId: item.orderItemId, allowNavigation })
              : undefined
          }
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: 10, paddingVertical: 10 },
  heading: { marginVertical: 8 },
});
