import { View } from 'react-native';
import { formatDateTime } from '#/core/dateTimeUtils';
import { type Translate, useTranslation } from '#/i18n';
import type { OfferStatus } from '../offerStatus';
import type { ProductOfferDTO } from '../types';
import { OfferCondition } from './OfferCondition';

interface Props {
  offer: Partial<ProductOfferDTO>;
  status: OfferStatus;
  /** Shows where one can become a member. */
  onPressMemberships: () => void;
}

function salesPeriod(t: Translate, { productSalesFromDate, productSalesToDate }: Partial<ProductOfferDTO>) {
  const from = formatDateTime(productSalesFromDate, 'd MMM HH:mm');
  const to = formatDateTime(productSalesToDate, 'd MMM HH:mm');
  if (from && to) return t('zelProduct.salesPeriod', { from, to });
  if (from) return t('zelProduct.salesPeriodFrom', { from });
  return to ? t('zelProduct.salesPeriodTo', { to }) : t('zelProduct.salesPeriodUnlimited');
}

/** The terms on which an offer is sold, and which of them are not met. */
export function OfferConditions({ offer, status, onPressMemberships }: Props) {
  const { t } = useTranslation();
  const { maxProductsPerUser, loggedInUserProductsLeft = 0 } = offer;
  const error = (holds: boolean) => (holds ? 'error' : 'plain');
  const errorOrWarning = (isError: boolean, isWarning: boolean) =>
    isError ? 'error' : isWarning ? 'warning' : 'plain';
  return (
    <View>
      <OfferCondition icon="calendar-range" text={salesPeriod(t, offer)} tone={error(!status.productSalesOpen)} />
      {status.productsEmptyNow && (
        <OfferCondition
          icon="counter"
          text={t('zelProduct.productsLeft', { count: status.totalProductsLeft })}
          tone={errorOrWarning(status.productsEmptyPrev, true)}
        />
      )}
      {offer.hasRequiredProductOffers && offer.requiredProductOffers?.length !== 0 && (
        <OfferCondition
          icon="ticket-confirmation"
          text={t(
            status.hasRequiredProducts
              ? 'zelProduct.hasRequiredProductOffers'
              : 'zelProduct.missingRequiredProductOffers',
          )}
          tone={error(!status.hasRequiredProducts)}
        />
      )}
      {offer.hasOnlyForMembershipOffers && (
        <OfferCondition
          icon="card-account-details"
          text={t(
            status.hasRequiredMemberships
              ? 'zelProduct.hasRequiredMemberships'
              : 'zelProduct.missingRequiredMemberships',
          )}
          tone={error(!status.hasRequiredMemberships)}
          onPress={onPressMemberships}
        />
      )}
      {(maxProductsPerUser ?? null) !== null && (
        <OfferCondition
          icon="tag"
          text={t('zelProduct.productsLeftForUser', {
            bought: Number(maxProductsPerUser) - loggedInUserProductsLeft + status.totalProductsSelected,
            total: maxProductsPerUser,
          })}
          tone={errorOrWarning(status.maxProductsReachedPrev, status.maxProductsReachedNow)}
        />
      )}
      <OfferCondition icon="share" text={t(offer.shareAble ? 'zelProduct.isShareAble' : 'zelProduct.isNotShareAble')} />
    </View>
  );
}
