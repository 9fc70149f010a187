import { useRef } from 'react';
import { CustomButton } from '#/components/buttons/CustomButton';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { useAppDispatch } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { ask } from '#/core/requests/ask';
import type { RequestError } from '#/core/requests/RequestError';
import { tellFailure } from '#/core/requests/tellFailure';
import { useSteps } from '#/core/useSteps';
import { UserActions } from '#/features/profile/actions';
import { isSameBill } from '#/features/shop/orders/isSameBill';
import { t, useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { lookUpSubscription } from '../lookUpSubscription';
import { getUserSubscriptionStatus } from '../subscriptionStatus';
import { useSubscription } from '../useSubscription';
import { ActivateSubscriptionSlideUp } from './ActivateSubscriptionSlideUp';

interface Props {
  subscriptionId: number;
  onUpdatePaymentMethod?: () => void;
}

function tellRefusal(error: RequestError) {
  const refusals: Record<string, string> = {
    ACTIVE_SUBSCRIPTION: t('general.error.alreadyActiveSubscription', { count: 1 }),
    TRANSACTION_ERROR: t('general.error.paymentErrorEnsureFundsOrChangeMethod'),
  };
  const refusal = error.responseStatus === 409 ? refusals[String(error.responseCode)] : undefined;
  if (refusal) showAlert(t('general.text.error'), refusal);
  else tellFailure(error);
}

/** The one thing that a subscription needs next, or is good for now. */
export function SubscriptionAction({ subscriptionId, onUpdatePaymentMethod }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const services = useRef<SlideUpHandle>(null);
  const subscription = useSubscription(subscriptionId);
  const [renew, isRenewing] = useSteps(async () => {
    const now = await lookUpSubscription(subscriptionId);
    if (!now) tellFailure(new Error('The subscription can not be looked up'));
    else if (!isSameBill(subscription, now)) showAlert(t('general.text.info'), t('subscription.hasChanged'));
    else await ask(UserActions.onRenewUserSubscriptionRequest, { subscriptionId }).catch(tellRefusal);
  });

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
          loading={isRenewing}
          onPress={renew}
        />
      );
  }
}
