import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { PagedList } from '#/components/lists/PagedList';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { usePages } from '#/core/usePages';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../../actions';
import { OrderCard } from '../components/OrderCard';
import { isFrom, PAID_ORDERS } from '../productOrderSlice';

/** What the student has bought: all of it, or from one club or event. */
export function PaidOrdersScreen({ route }: ScreenProps<'PaidOrders'>) {
  const { t } = useTranslation();
  const { entityType, entityId } = route.params ?? {};
  const { paidOrderIds, items } = useAppSelector(({ productOrder }) => productOrder);
  const isShown = (id: number) => !entityType || !entityId || isFrom({ entityType, entityId }, items[id]);
  const pages = usePages(
    ZelProductActions.onGetOrdersRequest,
    { orderStatuses: PAID_ORDERS, entityType, entityId },
    ({ orderId }) => orderId,
  );

  return (
    <ScreenContainer>
      <PagedList
        pages={pages}
        items={paidOrderIds.filter(isShown).map((id) => items[id])}
        empty={t('zelProduct.noPaidOrders')}
        keyExtractor={({ orderId }) => String(orderId)}
        renderItem={({ item: { orderId } }) => <OrderCard small orderId={orderId} isEditable={false} />}
        contentContainerStyle={{ gap: 10, paddingVertical: 10 }}
      />
    </ScreenContainer>
  );
}
