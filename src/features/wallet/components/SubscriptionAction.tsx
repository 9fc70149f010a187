import { useRef } from 'react';
import { CustomButton } from '#/components/buttons/CustomButton';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { useAppDispatch } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import type { RequestError } from '#/core/requests/RequestError';
import { useSend } from '#/core/useSend';
import { UserActions } from '#/features/profile/actions';
import { t, useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { getUserSubscriptionStatus } from '../subscriptionStatus';
import type { SubscriptionDTO } from '../types';
import { useSubscription } from '../useSubscription';
import { ActivateSubscriptionSlideUp } from './ActivateSubscriptionSlideUp';

interface Props {
  subscriptionId: number;
  onUpdatePaymentMethod?: () => void;
}

function tellRenewalFailure({ responseStatus, responseCode }: RequestError) {
  const refusals: Record<string, string> = {
    ACTIVE_SUBSCRIPTION: t('general.error.alreadyActiveSubscription', { count: 1 }),
    TRANSACTION_ERROR: t('general.error.paymentErrorEnsureFundsOrChangeMethod'),
  };
  const refusal = responseStatus === 409 ? refusals[String(responseCode)] : undefined;
  showAlert(t('general.text.error'), refusal ?? t('general.error.generalBackendError'));
}

/** The one thing that a subscription needs next, or is good for now. */
export function SubscriptionAction({ subscriptionId, onUpdatePaymentMethod }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const services = useRef<SlideUpHandle>(null);
  const subscription = useSubscription(subscriptionId);
  const [lookUp, isLooking] = useSend(UserActions.onGetUserSubscriptionRequest);
  const [renew, isRenewing] = useSend(UserActions.onRenewUserSubscriptionRequest);
  // It may have been renewed, and only the answer lost.
  const onFailed = (error: RequestError) => {
    tellRenewalFailure(error);
    dispatch(UserActions.onGetUserSubscriptionRequest({ subscriptionId }));
  };
  /** The price, or on another phone the card, may be another by now: nobody pays but what is on the screen. */
  const renewIfSame = (now: SubscriptionDTO | undefined) => {
    const isSame =
      now?.price === subscription.price && now?.savedCard?.savedCardId === subscription.savedCard?.savedCardId;
    if (isSame) renew({ subscriptionId }, { onFailed });
    else showAlert(t('general.text.info'), t('subscription.hasChanged'));
  };

  switch (getUserSubscriptionStatus(subscription).statusCode) {
    case 'UNKNOWN':
      return null;
    case 'NEW':
    case 'INITIATED':
      return (
        <CustomButton
          type="white"
          size="medium"
          text={t('general.actions.showInstructions')}
          onPress={() => navigation.push('ActivationInstructions', { subscriptionId })}
        />
      );
    case 'REGISTERED':
    case 'ERROR_NEW':
      return (
        <>
          <CustomButton
            type="blue"
            size="medium"
            text={t('general.actions.show')}
            onPress={() => {
              dispatch(UserActions.onGetUserSubscriptionAndSyncRequest({ subscriptionId }));
              services.current?.show();
            }}
          />
          <ActivateSubscriptionSlideUp slideUpRef={services} subscriptionId={subscriptionId} />
        </>
      );
    case 'ACTIVE_PAYMENT_ERROR':
      return (
        <CustomButton
          type="blue"
          size="medium"
          text={t('general.actions.updatePaymentMethod')}
          onPress={
            onUpdatePaymentMethod ??
            (() => navigation.push('HandleSubscription', { subscriptionId, name: subscription.title }))
          }
        />
      );
    default:
      return (
        <CustomButton
          type="blue"
          size="medium"
          text={t('general.actions.renew')}
          loading={isLooking || isRenewing}
          onPress={() => lookUp({ subscriptionId }, { onDone: renewIfSame })}
        />
      );
  }
}
