import type { Control } from 'react-hook-form';
import { FormSelectInput } from '#/components/inputs/FormSelectInput';
import { useAppSelector } from '#/core/hooks';
import { useLoad } from '#/core/useLoad';
import { ZelProductActions } from '#/features/shop/actions';
import { useTranslation } from '#/i18n';
import type { ProductOfferForm } from '../productOfferForm';

interface Props {
  control: Control<ProductOfferForm>;
  zelEventId: number;
}

const NONE: number[] = [];

/** The tickets of an event of which one is needed to buy something there. */
export function RequiredTicketsField({ control, zelEventId }: Props) {
  const { t } = useTranslation();
  const ids = useAppSelector(({ zelEvent }) => zelEvent.items[zelEventId]?.productOfferTicketIds) ?? NONE;
  const offers = useAppSelector(({ productOffer }) => productOffer.items);
  const placeholder = t('zelProduct.editRequiredProductOffersPlaceholder');
  // Whoever comes here by another way than the event's page has seen none of them yet.
  useLoad(
    String(zelEventId),
    (cb) =>
      ZelProductActions.onGetEntityProductOffersRequest(
        { entityType: 'ZEL_EVENT', entityId: zelEventId, productType: 'TICKET', size: 100 },
        cb,
      ),
    true,
  );
  return (
    <FormSelectInput
      control={control}
      name="requiredProductOffers"
      darkMode
      multiSelect
      header={t('zelProduct.editRequiredProductOffersHeader')}
      placeholder={placeholder}
      slideUpHeader={placeholder.replace('...', '')}
      data={ids.flatMap((id) => {
        const { webSales, label = '' } = offers[id] ?? {};
        return webSales ? [] : { id, label };
      })}
    />
  );
}
