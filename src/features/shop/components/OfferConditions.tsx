/*
 * Turns an offer and its computed status into rows of conditions, coloured where one is not met.
 * The offer supplies the terms, and the status says whether they hold with the current selection.
 * The short form leaves out limits that do not apply; the complete form states them as well. The
 * sales period and whether the offer can be shared are shown in both.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { formatDateTime } from '#/core/dateTimeUtils';
import { type TextKey, type Translate, type Translation, useTranslation } from '#/i18n';
import type { OfferStatus } from '../offerStatus';
import { clubsOfMemberships } from '../requiredMemberships';
import type { ProductOfferDTO } from '../types';
import { OfferCondition } from './OfferCondition';

interface Props {
  offer: Partial<ProductOfferDTO>;
  status: OfferStatus;
  /** Also says what is not limited and not required. */
  isComplete?: boolean;
  /** Shows where one can become a member. */
  onPressMemberships: () => void;
}

function salesPeriod(
  { t, language }: Translation,
  { productSalesFromDate, productSalesToDate }: Partial<ProductOfferDTO>,
) {
  // An empty result counts as no bound on that side, which gives four texts: both dates, only a
  // start, only an end, or unlimited.
  const from = formatDateTime(productSalesFromDate, 'd MMM HH:mm', language);
  const to = formatDateTime(productSalesToDate, 'd MMM HH:mm', language);
  if (from && to) return t('zelProduct.salesPeriod', { from, to });
  if (from) return t('zelProduct.salesPeriodFrom', { from });
  return to ? t('zelProduct.salesPeriodTo', { to }) : t('zelProduct.salesPeriodUnlimited');
}

/** The complete list names the club; elsewhere a press on the row does. */
function missingMembership(t: Translate, { onlyForMembershipOffers }: Partial<ProductOfferDTO>, isComplete: boolean) {
  const clubs = clubsOfMemberships(onlyForMembershipOffers);
  // The general text also serves a complete list for which no club could be found, so `clubs[0]`
  // below is read only when there is exactly one.
  if (!isComplete || clubs.length === 0) return t('zelProduct.missingRequiredMemberships');
  return clubs.length === 1
    ? t('zelProduct.membershipRequiredSingle', { name: clubs[0].zelClubName })
    : t('zelProduct.membershipRequiredMultiple', { count: clubs.length });
}

/** The terms on which an offer is sold, and which of them are not met. */
export function OfferConditions({ offer, status, isComplete = false, onPressMemberships }: Props) {
  const translation = useTranslation();
  const { t } = translation;
  // A missing remainder counts as 0, as if the limit were used up. With a limit of 5, 3 left and 1
  // selected, the row says 5 - 3 + 1 = 3 of 5.
  const { maxProductsPerUser, loggedInUserProductsLeft = 0 } = offer;
  const error = (holds: boolean) => (holds ? 'error' : 'plain');
  // The error is tested first and wins when both hold: stock that was already empty is an error,
  // stock emptied by the present selection a warning.
  const errorOrWarning = (isError: boolean, isWarning: boolean) =>
    isError ? 'error' : isWarning ? 'warning' : 'plain';
  // Gives false in the short form, which React renders as nothing.
  const free = (icon: ComponentProps<typeof OfferCondition>['icon'], text: TextKey) =>
    isComplete && <OfferCondition icon={icon} text={t(text)} />;
  // The stock row appears in the short form only once nothing is left; an infinite count falls
  // through to the unlimited text. Required offers get their row even if their list is absent, but
  // not if it is empty. For the limit per user only null and undefined mean none, so 0 is shown as
  // a limit.
  return (
    <View>
      <OfferCondition
        icon="calendar-range"
        text={salesPeriod(translation, offer)}
        tone={error(!status.productSalesOpen)}
      />
      {status.productsEmptyNow || (isComplete && Number.isFinite(status.totalProductsLeft)) ? (
        <OfferCondition
          icon="counter"
          text={t('zelProduct.productsLeft', { count: status.totalProductsLeft })}
          tone={errorOrWarning(status.productsEmptyPrev, status.productsEmptyNow)}
        />
      ) : (
        free('counter', 'zelProduct.unlimitedProducts')
      )}
      {offer.hasRequiredProductOffers && offer.requiredProductOffers?.length !== 0 ? (
        <OfferCondition
          icon="ticket-confirmation"
          text={t(
            status.hasRequiredProducts
              ? 'zelProduct.hasRequiredProductOffers'
              : 'zelProduct.missingRequiredProductOffers',
          )}
          tone={error(!status.hasRequiredProducts)}
        />
      ) : (
        free('ticket-confirmation', 'zelProduct.noRequiredProductOffers')
      )}
      {offer.hasOnlyForMembershipOffers ? (
        <OfferCondition
          icon="card-account-details"
          text={
            status.hasRequiredMemberships
              ? t('zelProduct.hasRequiredMemberships')
              : missingMembership(t, offer, isComplete)
          }
          tone={error(!status.hasRequiredMemberships)}
          onPress={onPressMemberships}
        />
      ) : (
        free('card-account-details', 'zelProduct.noMembershipsRequired')
      )}
      {(maxProductsPerUser ?? null) !== null ? (
        <OfferCondition
          icon="tag"
          text={t('zelProduct.productsLeftForUser', {
            bought: Number(maxProductsPerUser) - loggedInUserProductsLeft + status.totalProductsSelected,
            total: maxProductsPerUser,
          })}
          tone={errorOrWarning(status.maxProductsReachedPrev, status.maxProductsReachedNow)}
        />
      ) : (
        free('tag', 'zelProduct.noLimitPerUser')
      )}
      <OfferCondition icon="share" text={t(offer.shareAble ? 'zelProduct.isShareAble' : 'zelProduct.isNotShareAble')} />
    </View>
  );
}
